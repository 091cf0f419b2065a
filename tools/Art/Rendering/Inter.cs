using System.Reflection;
using System.Text;
using SkiaSharp;
using Svg.Skia.TypefaceProviders;

namespace Art.Rendering;

/// <summary>The one typeface of the game, in its five weights.</summary>
internal sealed class Inter : ITypefaceProvider
{
    public static readonly Inter Font = new();

    private readonly List<SKTypeface> weights = [.. Read()];

    public SKTypeface Weight(int weight) => weights.MinBy(one => Math.Abs(one.FontWeight - weight))!;

    public SKTypeface? FromFamilyName(string family, SKFontStyleWeight weight, SKFontStyleWidth width, SKFontStyleSlant slant) =>
        Weight((int)weight);

    /// <summary>
    /// The font lies in the resource bundle of a library: the length of the index, the index (version, count, and for
    /// each file its name, offset and length), then the files.
    /// </summary>
    private static IEnumerable<SKTypeface> Read()
    {
        using var library = typeof(Inter).Assembly.GetManifestResourceStream("Inter")!;
        var image = new byte[library.Length];
        library.ReadExactly(image);
        using var bundle = new BinaryReader(Assembly.Load(image).GetManifestResourceStream("!AvaloniaResources")!, Encoding.UTF8);

        var start = bundle.ReadInt32() + sizeof(int);
        bundle.ReadInt32();
        var files = new (string Name, int Offset, int Length)[bundle.ReadInt32()];
        for (var i = 0; i < files.Length; i++)
            files[i] = (bundle.ReadString(), bundle.ReadInt32(), bundle.ReadInt32());

        foreach (var (_, offset, length) in files.Where(file => file.Name.EndsWith(".ttf", StringComparison.OrdinalIgnoreCase)))
        {
            bundle.BaseStream.Position = start + offset;
            yield return SKTypeface.FromData(SKData.CreateCopy(bundle.ReadBytes(length)));
        }
    }
}
