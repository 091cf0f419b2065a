using System.Text;
using Art.Rendering;
using Art.Scenery;
using Art.Sheets;
using SkiaSharp;

namespace Art.Themes;

/// <summary>The sheet of a machine, with or without the list of its places.</summary>
/// <param name="cell">Height of a cell of the reels, in parts of the usual one: the symbols are as much smaller.</param>
internal sealed class SheetJob(string id, Theme theme, double cell = 1) : Job
{
    /// <summary>Texture pixels by which a symbol at full speed is smeared.</summary>
    private const float Smear = 7;

    private readonly Lazy<Dictionary<string, Sprite>> pictures = new(() => Pictures(theme, cell).ToDictionary(picture => picture.Name));

    public override string Id => id;

    protected override string Description => Places() + string.Join('\n', pictures.Value.Values.Select(picture => picture.Description));

    protected override IReadOnlyList<Entry> Make()
    {
        using var sheet = Renderer.Blank(Slot.SheetWidth, Slot.SheetHeight);
        using var canvas = new SKCanvas(sheet);
        foreach (var (slot, picture) in Slot.All.Where(slot => pictures.Value.ContainsKey(slot.Name)).AsParallel().AsOrdered()
            .Select(slot => (slot, Renderer.Draw(pictures.Value[slot.Name].Svg, slot.Scale, pictures.Value[slot.Name].Tint))))
        {
            using var image = SKImage.FromBitmap(picture);
            // what fills its place goes a little beyond, or smooth sampling would let the ground in
            if (slot.Filled)
                canvas.DrawImage(image, SKRect.Create(slot.X - 1, slot.Y - 1, slot.PixelWidth + 2, slot.PixelHeight + 2),
                    new SKSamplingOptions(SKFilterMode.Linear));
            using var smear = slot.Margin > 0 ? new SKPaint { ImageFilter = SKImageFilter.CreateBlur(0, Smear) } : null;
            canvas.Save();
            canvas.ClipRect(SKRect.Create(slot.X, slot.Y, slot.PixelWidth, slot.PixelHeight));
            canvas.DrawImage(image, slot.X, slot.Y, new SKSamplingOptions(SKFilterMode.Nearest), smear);
            canvas.Restore();
            picture.Dispose();
        }
        var png = new Entry($"{id}.png", Png.Encode(sheet));
        return id.StartsWith("atlas/") ? [png, new Entry($"{id}.atlas", Encoding.UTF8.GetBytes(Places()))] : [png];
    }

    private static string Places() => $"atlas\t{Slot.SheetWidth}\t{Slot.SheetHeight}\t{Slot.SheetScale}\n"
        + string.Concat(Slot.All.Select(Place));

    private static string Place(Slot slot) => $"{slot.Name}\t{slot.X}\t{slot.Y}\t{slot.PixelWidth}\t{slot.PixelHeight}"
        + (slot.Margin > 0 ? $"\tmargin=0,{slot.Margin * slot.Scale},0,{slot.Margin * slot.Scale}" : "")
        + (slot.Scale == Slot.SheetScale ? "\n" : $"\tscale={slot.Scale}\n");

    private static IEnumerable<Sprite> Pictures(Theme theme, double cell)
    {
        foreach (var (name, drawing) in theme.Pictures())
        {
            var symbol = drawing.At(92 * (1 - cell), 92 * (1 - cell), cell * 184 / 240);
            yield return new Sprite(name, 184, 184, symbol);
            if (Slot.All.SingleOrDefault(slot => slot.Name == name + Slot.Fast) is { } slot)
                yield return new Sprite(slot.Name, slot.Width, slot.Height, symbol.At(0, slot.Margin));
        }
        yield return new Sprite("bg", 1290, 810, theme.Layers[0]()) { Tint = theme.Mood };
        yield return new Sprite("reels", 920, 552, Frames.Reels(theme.Columns, 3, theme.Reel).At(460 - 92 * theme.Columns, 0));
        yield return new Sprite("frame", 1104, 634, theme.Frame().At(92 + 92 * (5 - theme.Columns), 62));
        yield return new Sprite("title", 640, 150, theme.DrawTitle());
        yield return new Sprite("tile", 240, 240, theme.DrawTile());
        yield return new Sprite("bar-top", 1280, 44, Frames.Bar(1280, 44, theme.Bar, goldBelow: true));
        yield return new Sprite("bar-foot", 1280, 70, Frames.Bar(1280, 70, theme.Bar));
    }
}
