using System.Text;
using Art.Rendering;
using Art.Scenery;
using Art.Sheets;
using SkiaSharp;

namespace Art.Themes;

/// <summary>
/// The symbols of a machine whose three middle reels turn together: the usual ones, and three that are 3 x 3 cells large, cut into
/// pieces with numbers in a row, reel by reel and from the bottom up.
/// </summary>
internal sealed class BlockSheetJob(string id, Theme theme) : Job
{
    private const int Cell = 184, Width = 2048, Height = 1120, BlocksAt = 564;

    /// <summary>The number of the first piece, and the symbol.</summary>
    private static readonly (int First, string Symbol)[] Blocks = [(65, "1"), (74, "5"), (83, "11")];

    private readonly Lazy<Sprite[]> pictures = new(() =>
        [.. theme.Pictures().Where(symbol => int.Parse(symbol.Name) <= 14).Select(symbol => new Sprite(symbol.Name, 240, 240, symbol.Drawing))]);

    public override string Id => id;

    protected override string Description => $"{Places()}{string.Join('\n', pictures.Value.Select(picture => picture.Description))}";

    protected override IReadOnlyList<Entry> Make()
    {
        using var sheet = Renderer.Blank(Width, Height);
        using var canvas = new SKCanvas(sheet);
        foreach (var slot in Symbols)
            if (pictures.Value.FirstOrDefault(picture => picture.Name == slot.Name) is { } symbol)
                canvas.DrawImage(SymbolPicture.Of(symbol.Svg), slot.X, slot.Y, default(SKSamplingOptions));
        for (var block = 0; block < Blocks.Length; block++)
        {
            using var large = Renderer.Draw(pictures.Value.Single(picture => picture.Name == Blocks[block].Symbol).Svg, 3 * Cell / 240.0);
            using var image = SKImage.FromBitmap(large);
            canvas.DrawImage(image, LeftOf(block), BlocksAt, default(SKSamplingOptions));
        }
        var picture = new Entry($"{id}.png", Png.Encode(sheet));
        return id.StartsWith("atlas/") ? [picture, new Entry($"{id}.atlas", Encoding.UTF8.GetBytes(Places()))] : [picture];
    }

    private static IEnumerable<Slot> Symbols => Slot.All.Take(14);

    private static int LeftOf(int block) => 2 + block * (3 * Cell + 4);

    private static string Places()
    {
        var places = new StringBuilder($"atlas\t{Width}\t{Height}\t{Slot.SheetScale}\n");
        foreach (var slot in Symbols)
            places.Append($"{slot.Name}\t{slot.X}\t{slot.Y}\t{slot.PixelWidth}\t{slot.PixelHeight}\n");
        for (var block = 0; block < Blocks.Length; block++)
            for (var piece = 0; piece < 9; piece++)
            {
                var (x, y) = (LeftOf(block) + piece / 3 * Cell, BlocksAt + (2 - piece % 3) * Cell);
                places.Append($"{Blocks[block].First + piece}\t{x}\t{y}\t{Cell}\t{Cell}\tscale=1\n");
            }
        return places.ToString();
    }
}
