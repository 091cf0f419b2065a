using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;
using Svg.Skia.TypefaceProviders;

namespace Art.Rendering;

/// <summary>The one typeface of the game, in its five weights.</summary>
sealed class Inter : ITypefaceProvider
{
    public static readonly Inter Font = new();

    readonly List<(SKTypeface Typeface, Lazy<HarfBuzzSharp.Font> Shaper)> m_weights =
        [.. Read().Select(file => (SKTypeface.FromData(SKData.CreateCopy(file)), new Lazy<HarfBuzzSharp.Font>(() => Shaper(file))))];

    public SKTypeface Weight(int weight) => Nearest(weight).Typeface;

    /// <summary>Knows the distances between letters, in thousandths of the size. Lock it to use it.</summary>
    public HarfBuzzSharp.Font Shaper(int weight) => Nearest(weight).Shaper.Value;

    public SKTypeface? FromFamilyName(string family, SKFontStyleWeight weight, SKFontStyleWidth width, SKFontStyleSlant slant) =>
        Weight((int)weight);

    (SKTypeface Typeface, Lazy<HarfBuzzSharp.Font> Shaper) Nearest(int weight) =>
        m_weights.MinBy(one => Math.Abs(one.Typeface.FontWeight - weight));

    static HarfBuzzSharp.Font Shaper(byte[] file)
    {
        // it reads the file where it lies, as long as the program runs
        nint place = GCHandle.Alloc(file, GCHandleType.Pinned).AddrOfPinnedObject();
        using var blob = new HarfBuzzSharp.Blob(place, file.Length, HarfBuzzSharp.MemoryMode.ReadOnly);
        var font = new HarfBuzzSharp.Font(new HarfBuzzSharp.Face(blob, 0));
        font.SetScale(1000, 1000);
        return font;
    }

    /// <summary>
    /// The font lies in the resource bundle of a library: the length of the index, the index (version, count, and for
    /// each file its name, offset and length), then the files.
    /// </summary>
    static IEnumerable<byte[]> Read()
    {
        using Stream library = typeof(Inter).Assembly.GetManifestResourceStream("Inter")!;
        var image = new byte[library.Length];
        library.ReadExactly(image);
        using var bundle = new BinaryReader(Assembly.Load(image).GetManifestResourceStream("!AvaloniaResources")!, Encoding.UTF8);

        int start = bundle.ReadInt32() + sizeof(int);
        bundle.ReadInt32();
        var files = new (string Name, int Offset, int Length)[bundle.ReadInt32()];
        for (int i = 0; i < files.Length; i++)
            files[i] = (bundle.ReadString(), bundle.ReadInt32(), bundle.ReadInt32());

        foreach (var (_, offset, length) in files.Where(file => file.Name.EndsWith(".ttf", StringComparison.OrdinalIgnoreCase)))
        {
            bundle.BaseStream.Position = start + offset;
            yield return bundle.ReadBytes(length);
        }
    }
}
