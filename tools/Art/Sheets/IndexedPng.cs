using System.Runtime.InteropServices;
using SkiaSharp;

namespace Art.Sheets;

/// <summary>PNG files with 256 colours: a third of the size, for pictures that are never still.</summary>
static class IndexedPng
{
    /// <summary>Scatters the rounding of opacity, so that soft light shows no steps.</summary>
    static readonly int[] s_grain = [-7, 1, -5, 3, 5, -3, 7, -1, -4, 4, -6, 2, 8, 0, 6, -2];

    public static byte[] Encode(SKBitmap bitmap)
    {
        using SKBitmap plain = Png.Plain(bitmap);
        Span<uint> pixels = MemoryMarshal.Cast<byte, uint>(plain.GetPixelSpan());
        var palette = new Palette(pixels);
        var (width, height) = (plain.Width, plain.Height);
        var rows = new byte[height * (width + 1)];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                rows[y * (width + 1) + x + 1] = palette.Find(Grained(pixels[y * width + x], s_grain[y % 4 * 4 + x % 4]));

        return PngFile.Write(width, height, 3, rows,
            ("PLTE", [.. palette.Colours.SelectMany(colour => new[] { colour.R, colour.G, colour.B })]),
            ("tRNS", [.. palette.Colours.Select(colour => colour.A)]));
    }

    static uint Grained(uint pixel, int grain) =>
        pixel >> 24 is 0 or 255 ? pixel : pixel & 0xFFFFFF | (uint)Math.Clamp((int)(pixel >> 24) + grain, 1, 255) << 24;
}
