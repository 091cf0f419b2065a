using System.Text;
using Art.Rendering;
using SkiaSharp;

namespace Art.Sheets;

/// <summary>Many pictures on one sheet, and the list of their places.</summary>
sealed class AtlasJob(string name, double scale, IReadOnlyList<Sprite> sprites) : Job
{
    /// <summary>Texture pixels for each layout pixel, where nothing asks for more.</summary>
    public const double UsualScale = 1.5;

    const int Gap = 2;

    public override string Id => $"atlas/{name}";

    protected internal override string Description =>
        $"{scale}\n{string.Join('\n', sprites.Select(sprite => sprite.Description))}";

    protected override IReadOnlyList<Entry> Make()
    {
        List<Raster> rasters = sprites.AsParallel().AsOrdered().Select(sprite => new Raster(sprite, scale)).ToList();
        var (places, size) = Packer.Pack([.. rasters.Select(one => new SKSizeI(one.Kept.Width + 2 * Gap, one.Kept.Height + 2 * Gap))]);

        using SKBitmap sheet = Renderer.Blank(size.Width, size.Height);
        var list = new StringBuilder($"atlas\t{size.Width}\t{size.Height}\t{scale}\n");
        foreach (var (raster, place) in rasters.Zip(places))
        {
            Copy(raster, sheet, place.X + Gap, place.Y + Gap);
            list.Append(Line(raster, place.X + Gap, place.Y + Gap));
            raster.Dispose();
        }
        return [new Entry($"{Id}.png", Png.Encode(sheet)), new Entry($"{Id}.atlas", Encoding.UTF8.GetBytes(list.ToString()))];
    }

    /// <summary>Repeats the outermost pixels into the gap, so that smooth sampling never meets a neighbour.</summary>
    static void Copy(Raster raster, SKBitmap sheet, int left, int top)
    {
        Span<uint> pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        var (wide, tall) = (raster.Kept.Width, raster.Kept.Height);
        for (int y = -Gap; y < tall + Gap; y++)
        {
            ReadOnlySpan<uint> from = raster.Row(Math.Clamp(y, 0, tall - 1));
            Span<uint> to = pixels.Slice((top + y) * sheet.Width + left - Gap, wide + 2 * Gap);
            to[..Gap].Fill(from[0]);
            from.CopyTo(to[Gap..]);
            to[^Gap..].Fill(from[^1]);
        }
    }

    string Line(Raster raster, int x, int y)
    {
        var (sprite, kept) = (raster.Sprite, raster.Kept);
        double density = scale * sprite.Zoom;
        string line = $"{sprite.Name}\t{x}\t{y}\t{kept.Width}\t{kept.Height}";
        if (!sprite.Slice.None)
            line += $"\tslice={sprite.Slice.Times(density)}";
        if (!sprite.Margin.None)
            line += $"\tmargin={sprite.Margin.Times(density)}";
        if (raster.Trimmed)
            line += $"\ttrim={raster.Full.Width},{raster.Full.Height},{kept.Left},{kept.Top}";
        return line + "\n";
    }
}
