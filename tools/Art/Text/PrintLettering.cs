/*
 * Serves glyph outlines and advances through Skia, and kerning through HarfBuzz. Kerning is
 * measured once for each weight and pair and kept for all sizes.
 */
using System.Collections.Concurrent;
using Art.Rendering;
using HarfBuzzSharp;
using SkiaSharp;

namespace Art.Text;

/// <summary>The typeface of the game at a size.</summary>
sealed class PrintLettering : ILettering
{
    /// <summary>
    /// The size is not in the key, because the values are fractions of it.
    /// </summary>
    static readonly ConcurrentDictionary<(int Weight, char First, char Second), double> s_kerning = new();

    readonly int m_weight;
    readonly double m_size;
    readonly SKFont m_font;

    public PrintLettering(int weight, double size)
    {
        (m_weight, m_size) = (weight, size);
        m_font = new SKFont(Inter.Font.Weight(weight), (float)size) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
    }

    /// <summary>
    /// Skia counts the ascent upwards as negative, hence the sign.
    /// </summary>
    public (double Capitals, double Ascent, double Descent) Heights =>
        (m_font.Metrics.CapHeight, -m_font.Metrics.Ascent, m_font.Metrics.Descent);

    public (Outline Outline, double Advance)? Find(char character)
    {
        ushort glyph = m_font.GetGlyph(character);
        // Glyph 0 means that the typeface lacks the character.
        if (glyph == 0)
            return null;
        using SKPath path = m_font.GetGlyphPath(glyph);
        return (Trace(path?.ToSvgPathData() ?? ""), m_font.GetGlyphWidths([glyph])[0]);
    }

    /// <summary>
    /// The pair's width less both single widths, in thousandths of the size: -60 gives -.06, or
    /// -1.32 at size 22.
    /// </summary>
    public double Kern(char first, char second) => m_size * s_kerning.GetOrAdd((m_weight, first, second), _ =>
    {
        Font face = Inter.Font.Shaper(m_weight);
        // Threads may measure at once, so shaping on one face is done in turn.
        lock (face)
            return (Width(face, $"{first}{second}") - Width(face, $"{first}") - Width(face, $"{second}")) / 1000;
    });

    static double Width(Font shaper, string text)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        // Ligatures and contextual forms are off, as they would change the pair's width by more
        // than kerning.
        shaper.Shape(buffer, new Feature(Tag.Parse("calt"), 0), new Feature(Tag.Parse("liga"), 0));
        return buffer.GlyphPositions.Sum(glyph => glyph.XAdvance);
    }
}
