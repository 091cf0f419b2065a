using System.Text;
using Art.Rendering;
using Art.Scenery;
using Art.Sheets;
using SkiaSharp;

namespace Art.Themes;

/// <summary>The sheet of a machine and its variants, which share most pictures. An atlas also has the list of its places.</summary>
/// <param name="cell">Height of a cell of the reels, in parts of the usual one: the symbols are as much smaller.</param>
sealed class SheetJob(double cell, params (string Id, Theme Theme)[] sheets) : Job
{
    /// <summary>Texture pixels by which a symbol at full speed is smeared.</summary>
    const float Smear = 7;

    /// <summary>What flies past needs few shades, and takes half the room with them.</summary>
    static readonly SKColorFilter s_fewShades = SKColorFilter.CreateTable([.. Enumerable.Range(0, 256).Select(shade => (byte)(shade / 8 * 255 / 31))]);

    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    readonly Lazy<Dictionary<string, Sprite>[]> m_pictures =
        new(() => [.. sheets.Select(sheet => Pictures(sheet.Theme).ToDictionary(picture => picture.Name))]);

    public override string Id => sheets[0].Id;

    protected internal override string Description => $"{cell}{Places()}{string.Join('\n', Distinct.Select(picture => picture.Description))}";

    IEnumerable<Sprite> Distinct => m_pictures.Value.SelectMany(sheet => sheet.Values).Distinct();

    protected override IReadOnlyList<Entry> Make()
    {
        Dictionary<Sprite, SKImage> images = Distinct.AsParallel().ToDictionary(picture => picture, Draw);
        List<Entry> entries =
            [.. sheets.Zip(m_pictures.Value).AsParallel().AsOrdered().Select(sheet => new Entry($"{sheet.First.Id}.png", Draw(sheet.Second, images)))];
        foreach (var (picture, image) in images.Where(drawn => !IsSymbol(drawn.Key)))
            image.Dispose();
        return Id.StartsWith("atlas/") ? [.. entries, new Entry($"{Id}.atlas", Encoding.UTF8.GetBytes(Places()))] : entries;
    }

    SKImage Draw(Sprite picture)
    {
        if (IsSymbol(picture))
            return SymbolPicture.Of(picture.Svg, cell);
        using SKBitmap bitmap = Renderer.Draw(picture.Svg, Slot.All.Single(slot => slot.Name == picture.Name).Scale, picture.Tint);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    static byte[] Draw(Dictionary<string, Sprite> pictures, Dictionary<Sprite, SKImage> images)
    {
        using SKBitmap sheet = Renderer.Blank(Slot.SheetWidth, Slot.SheetHeight);
        using var canvas = new SKCanvas(sheet);
        foreach (Slot slot in Slot.All.Where(slot => pictures.ContainsKey(slot.Picture)))
        {
            SKImage image = images[pictures[slot.Picture]];
            // what fills its place goes a little beyond, or smooth sampling would let the ground in
            if (slot.Filled)
                canvas.DrawImage(image, SKRect.Create(slot.X - 1, slot.Y - 1, slot.PixelWidth + 2, slot.PixelHeight + 2), s_smooth);
            canvas.Save();
            canvas.ClipRect(SKRect.Create(slot.X, slot.Y, slot.PixelWidth, slot.PixelHeight));
            if (slot.Margin > 0)
            {
                using var smear = new SKPaint { ImageFilter = SKImageFilter.CreateColorFilter(s_fewShades, SKImageFilter.CreateBlur(0, Smear)) };
                var scale = (float)(slot.Scale / Slot.SheetScale);
                var (width, height) = (image.Width * scale, image.Height * scale);
                canvas.DrawImage(image,
                    SKRect.Create(slot.X + (slot.PixelWidth - width) / 2, slot.Y + (slot.PixelHeight - height) / 2, width, height), s_smooth, smear);
            }
            else
                canvas.DrawImage(image, slot.X + (slot.PixelWidth - image.Width) / 2, slot.Y + (slot.PixelHeight - image.Height) / 2,
                    default(SKSamplingOptions));
            canvas.Restore();
        }
        return Png.Encode(sheet);
    }

    static bool IsSymbol(Sprite picture) => char.IsAsciiDigit(picture.Name[0]);

    static string Places() => $"atlas\t{Slot.SheetWidth}\t{Slot.SheetHeight}\t{Slot.SheetScale}\n"
        + string.Concat(Slot.All.Select(Place));

    static string Place(Slot slot) => $"{slot.Name}\t{slot.X}\t{slot.Y}\t{slot.PixelWidth}\t{slot.PixelHeight}"
        + (slot.Margin > 0 ? $"\tmargin=0,{slot.Margin * slot.Scale},0,{slot.Margin * slot.Scale}" : "")
        + (slot.Scale == Slot.SheetScale ? "\n" : $"\tscale={slot.Scale}\n");

    static IEnumerable<Sprite> Pictures(Theme theme) =>
    [
        .. theme.Pictures().Select(symbol => new Sprite(symbol.Name, 240, 240, symbol.Drawing)),
        new("bg", 1290, 810, theme.Layers[0]()) { Tint = theme.Mood },
        new("reels", 920, 552, Frames.Reels(theme.Columns, 3, theme.Reel).At(460 - 92 * theme.Columns, 0)),
        new("frame", 1104, 634, theme.Frame().At(92 + 92 * (5 - theme.Columns), 62)),
        new("title", 640, 150, theme.DrawTitle()),
        new("tile", 240, 240, theme.DrawTile()),
        new("bar-top", 1280, 44, Frames.Bar(1280, 44, theme.Bar, goldBelow: true)),
        new("bar-foot", 1280, 70, Frames.Bar(1280, 70, theme.Bar)),
    ];
}
