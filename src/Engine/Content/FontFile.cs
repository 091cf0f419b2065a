/*
 * Parses tab-separated text into a Font: the head line gives the measures, and each later line
 * adds a kerning pair, a face or a glyph, told apart by its first field. Glyph and Number convert
 * the fields. Text that doesn't parse leaves Read as InvalidDataException, as does empty text.
 */
using System.Globalization;
using Engine.Widgets;

namespace Engine.Content;

/// <summary>The list of a text style's characters, as the content build writes it: one a line, parts separated by tabs.</summary>
static class FontFile
{
    /// <exception cref="InvalidDataException">It isn't such a list.</exception>
    public static Font Read(string name, string text, Texture? texture)
    {
        string[] lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        try
        {
            string[] head = lines[0].Split('\t');
            if (head[0] != "font")
                throw new FormatException("not a text style");
            // The head needs at least eight fields; a shorter one fails by its index and is caught
            // below.
            var font = new Font(name, texture, Number(head[3]))
            {
                Size = Number(head[4]),
                Ascent = Number(head[5]),
                Descent = Number(head[6]),
                Line = Number(head[7]),
            };
            foreach (string line in lines.Skip(1))
            {
                string[] parts = line.Split('\t');
                // A line of kern, 65, 86, -1.5 sets Kerning[(65, 86)] to -1.5. A line that begins
                // with neither word must begin with a whole number, the key of its glyph.
                if (parts[0] == "kern")
                    font.Kerning[(int.Parse(parts[1]), int.Parse(parts[2]))] = Number(parts[3]);
                else if (parts[0] == "face")
                    font.Faces[int.Parse(parts[1])] = Glyph(parts.AsSpan(2));
                else
                    font.Glyphs[int.Parse(parts[0])] = Glyph(parts.AsSpan(1));
            }
            return font;
        }
        catch (Exception error) when (error is FormatException or OverflowException or IndexOutOfRangeException)
        {
            throw new InvalidDataException(error.Message);
        }
    }

    /// <summary>
    /// Expects the key already cut off: four whole numbers, then three that may have fractions.
    /// Further fields are ignored.
    /// </summary>
    static Glyph Glyph(ReadOnlySpan<string> parts) => new(int.Parse(parts[0]), int.Parse(parts[1]), int.Parse(parts[2]), int.Parse(parts[3]),
        Number(parts[4]), Number(parts[5]), Number(parts[6]));

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
