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
                if (parts[0] == "kern")
                    font.Kerning[(int.Parse(parts[1]), int.Parse(parts[2]))] = Number(parts[3]);
                else
                    font.Glyphs[int.Parse(parts[0])] = new(int.Parse(parts[1]), int.Parse(parts[2]), int.Parse(parts[3]), int.Parse(parts[4]),
                        Number(parts[5]), Number(parts[6]), Number(parts[7]));
            }
            return font;
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException)
        {
            throw new InvalidDataException(error.Message);
        }
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
