using Art.Rendering;
using SkiaSharp;

namespace Art.Sheets;

/// <summary>A drawn sprite, cut to the part that shows anything.</summary>
sealed class Raster : IDisposable
{
    readonly SKBitmap m_whole;

    public Raster(Sprite sprite, double scale)
    {
        Sprite = sprite;
        try
        {
            m_whole = Renderer.Draw(sprite.Svg, scale * sprite.Zoom, sprite.Tint);
        }
        catch (Exception error) when (sprite.File is { } file)
        {
            throw ArtFault.Of(error, file);
        }
        // a stretched picture keeps its borders where its slices say
        Kept = sprite.Slice.None ? Visible(m_whole) : SKRectI.Create(m_whole.Width, m_whole.Height);
    }

    public Sprite Sprite { get; }

    public SKRectI Kept { get; }

    public SKSizeI Full => new(m_whole.Width, m_whole.Height);

    public bool Trimmed => Kept.Width != m_whole.Width || Kept.Height != m_whole.Height;

    public ReadOnlySpan<uint> Row(int y) =>
        System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(m_whole.GetPixelSpan())
            .Slice((Kept.Top + y) * m_whole.Width + Kept.Left, Kept.Width);

    public void Dispose() => m_whole.Dispose();

    /// <summary>The part of a picture that shows anything.</summary>
    public static SKRectI Visible(SKBitmap bitmap)
    {
        Span<uint> pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = bitmap.Width, top = bitmap.Height, right = 0, foot = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            Span<uint> row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            foot = y + 1;
        }
        return foot == 0 ? SKRectI.Create(1, 1) : new SKRectI(left, top, right, foot);
    }
}
