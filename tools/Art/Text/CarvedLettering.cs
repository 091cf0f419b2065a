/*
 * Serves letters from the game's own glyphs, scaled from 200 units to the wanted size. Lower case
 * becomes capitals, except x, which keeps its own glyph.
 */
namespace Art.Text;

/// <summary>The game's own heavy letters at a size: capitals, figures and a few signs.</summary>
sealed class CarvedLettering(string face, double size) : ILettering
{
    const double Gap = 18;

    /// <summary>The letters are drawn 200 high.</summary>
    readonly double m_scale = size / 200;

    public (double Capitals, double Ascent, double Descent) Heights => (size, size * 1.1, size * .25);

    public (Outline Outline, double Advance)? Find(char character)
    {
        if (character == ' ')
            return (new Outline(), 70 * m_scale);
        if (!Letters.Has(char.ToUpperInvariant(character)))
            return null;
        Glyph letter = Letters.Letter(character == 'x' ? character : char.ToUpperInvariant(character), face);
        // Half the gap goes on each side, and the shift by -200 sets the foot on the baseline. At
        // size 50 the gap adds 4.5 to the advance.
        return (letter.Outline.Moved(Gap / 2, -200).Scaled(m_scale, m_scale, (0, 0)), (letter.Width + Gap) * m_scale);
    }

    /// <summary>
    /// Figures keep their full advance, so pairs of them get no kerning.
    /// </summary>
    public double Kern(char first, char second) => char.IsDigit(first) && char.IsDigit(second) || Find(first) is null || Find(second) is null
        || first == ' ' || second == ' ' ? 0 : (Letters.Step(Of(first), Of(second)) - Of(first).Width) * m_scale;

    Letters.Glyph Of(char character) => Letters.Letter(character == 'x' ? character : char.ToUpperInvariant(character), face);
}
