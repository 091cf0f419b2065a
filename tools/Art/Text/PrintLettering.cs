using System.Collections.Concurrent;
using Art.Rendering;
using HarfBuzzSharp;
using SkiaSharp;

namespace Art.Text;

/// <summary>The typeface of the game at a size.</summary>
internal sealed class PrintLettering : ILettering
{
    private static readonly ConcurrentDictionary<(int Weight, char First, char Second), double> Kerning = new();

    private readonly int weight;
    private readonly double size;
    private readonly SKFont font;

    public PrintLettering(int weight, double size)
    {
        (this.weight, this.size) = (weight, size);
        font = new SKFont(Inter.Font.Weight(weight), (float)size) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
    }

    public (double Capitals, double Ascent, double Descent) Heights =>
        (font.Metrics.CapHeight, -font.Metrics.Ascent, font.Metrics.Descent);

    public (Outline Outline, double Advance)? Find(char character)
    {
        var glyph = font.GetGlyph(character);
        if (glyph == 0)
            return null;
        using var path = font.GetGlyphPath(glyph);
        return (Trace(path?.ToSvgPathData() ?? ""), font.GetGlyphWidths([glyph])[0]);
    }

    public double Kern(char first, char second) => size * Kerning.GetOrAdd((weight, first, second), _ =>
    {
        var face = Inter.Font.Shaper(weight);
        lock (face)
            return (Width(face, $"{first}{second}") - Width(face, $"{first}") - Width(face, $"{second}")) / 1000;
    });

    private static double Width(Font shaper, string text)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, new Feature(Tag.Parse("calt"), 0), new Feature(Tag.Parse("liga"), 0));
        return buffer.GlyphPositions.Sum(glyph => glyph.XAdvance);
    }
}
