using System.Text;
using Art.Rendering;
using Art.Sheets;
using SkiaSharp;

namespace Art.Themes;

/// <summary>The sheet of a machine, with or without the list of its places.</summary>
/// <param name="tint">Changes the colours of the scenery, for free spins.</param>
internal sealed class SheetJob(string id, Theme theme, Tint? tint = null) : Job
{
    private readonly Lazy<Dictionary<string, string>> pictures = new(() => Pictures(theme).ToDictionary(one => one.Name, one => one.Svg));

    public override string Id => id;

    protected override string Description => $"{id}|{tint}|{string.Join('\n', pictures.Value.Values)}";

    public override IReadOnlyList<Entry> Draw()
    {
        using var sheet = Renderer.Blank(Slot.SheetWidth, Slot.SheetHeight);
        var drawn = Slot.All.AsParallel().AsOrdered().Where(slot => pictures.Value.ContainsKey(slot.Name))
            .Select(slot => (slot, Renderer.Draw(pictures.Value[slot.Name], slot.Scale))).ToList();
        using var canvas = new SKCanvas(sheet);
        foreach (var (slot, picture) in drawn)
        {
            using var paint = new SKPaint { ColorFilter = slot.Name is "bg" or "reels" or "frame" or "bar-top" or "bar-foot" ? tint?.Filter : null };
            using var image = SKImage.FromBitmap(picture);
            // what fills its place is opaque to the edge and goes a little beyond, or smooth sampling would let the ground in
            if (slot.Name is "bg" or "reels" or "bar-top" or "bar-foot")
                canvas.DrawImage(image, SKRect.Create(slot.X - 1, slot.Y - 1, slot.PixelWidth + 2, slot.PixelHeight + 2), new SKSamplingOptions(SKFilterMode.Linear), paint);
            canvas.DrawImage(image, slot.X, slot.Y, new SKSamplingOptions(SKFilterMode.Nearest), paint);
            picture.Dispose();
        }
        var png = new Entry($"{id}.png", Png.Encode(sheet));
        return id.StartsWith("atlas/") ? [png, new Entry($"{id}.atlas", Encoding.UTF8.GetBytes(Places()))] : [png];
    }

    private static string Places() => $"atlas\t{Slot.SheetWidth}\t{Slot.SheetHeight}\t{Slot.SheetScale}\n"
        + string.Concat(Slot.All.Select(slot => $"{slot.Name}\t{slot.X}\t{slot.Y}\t{slot.PixelWidth}\t{slot.PixelHeight}\n"));

    private static IEnumerable<(string Name, string Svg)> Pictures(Theme theme)
    {
        foreach (var (name, drawing) in theme.Pictures())
            yield return (name, Document.Write(184, 184, drawing.At(0, 0, 184 / 240.0)));
        yield return ("bg", Document.Write(1290, 810, theme.Layers[0]()));
        yield return ("reels", Document.Write(920, 552, Scenery.Frames.Reels(theme.Columns, 3, theme.Reel).At(460 - 92 * theme.Columns, 0)));
        yield return ("frame", Document.Write(1104, 634, theme.Frame().At(92 + 92 * (5 - theme.Columns), 62)));
        yield return ("title", Document.Write(640, 150, theme.DrawTitle()));
        yield return ("tile", Document.Write(240, 240, theme.DrawTile()));
        yield return ("bar-top", Document.Write(1280, 44, Scenery.Frames.Bar(1280, 44, theme.Bar, goldBelow: true)));
        yield return ("bar-foot", Document.Write(1280, 70, Scenery.Frames.Bar(1280, 70, theme.Bar)));
    }
}
