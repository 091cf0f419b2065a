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
sealed class BlockSheetJob(string id, Theme theme) : Job
{
    const int Cell = 184, Width = 2048, Height = 1120, BlocksAt = 564;

    /// <summary>The number of the first piece, and the symbol.</summary>
    static readonly (int First, string Symbol)[] s_blocks = [(65, "1"), (74, "5"), (83, "11")];

    readonly Lazy<Sprite[]> m_pictures = new(() =>
        [.. theme.Pictures().Where(symbol => int.Parse(symbol.Name) <= 14).Select(symbol => new Sprite(symbol.Name, 240, 240, symbol.Drawing))]);

    public override string Id => id;

    protected internal override string Description => $"{Places()}{string.Join('\n', m_pictures.Value.Select(picture => picture.Description))}";

    protected override IReadOnlyList<Entry> Make()
    {
        using SKBitmap sheet = Renderer.Blank(Width, Height);
        using var canvas = new SKCanvas(sheet);
        foreach (Slot slot in Symbols)
            if (m_pictures.Value.FirstOrDefault(picture => picture.Name == slot.Name) is { } symbol)
                canvas.DrawImage(SymbolPicture.Of(symbol.Svg), slot.X, slot.Y, default(SKSamplingOptions));
        for (int block = 0; block < s_blocks.Length; block++)
        {
            using SKBitmap large = Renderer.Draw(m_pictures.Value.Single(picture => picture.Name == s_blocks[block].Symbol).Svg, 3 * Cell / 240.0);
            using var image = SKImage.FromBitmap(large);
            canvas.DrawImage(image, LeftOf(block), BlocksAt, default(SKSamplingOptions));
        }
        var picture = new Entry($"{id}.png", Png.Encode(sheet));
        return id.StartsWith("atlas/") ? [picture, new Entry($"{id}.atlas", Encoding.UTF8.GetBytes(Places()))] : [picture];
    }

    static IEnumerable<Slot> Symbols => Slot.All.Take(14);

    static int LeftOf(int block) => 2 + block * (3 * Cell + 4);

    static string Places()
    {
        var places = new StringBuilder($"atlas\t{Width}\t{Height}\t{Slot.SheetScale}\n");
        foreach (Slot slot in Symbols)
            places.Append($"{slot.Name}\t{slot.X}\t{slot.Y}\t{slot.PixelWidth}\t{slot.PixelHeight}\n");
        for (int block = 0; block < s_blocks.Length; block++)
            for (int piece = 0; piece < 9; piece++)
            {
                var (x, y) = (LeftOf(block) + piece / 3 * Cell, BlocksAt + (2 - piece % 3) * Cell);
                places.Append($"{s_blocks[block].First + piece}\t{x}\t{y}\t{Cell}\t{Cell}\tscale=1\n");
            }
        return places.ToString();
    }
}
