/*
 * Parses tab-separated text into an Atlas: the head line is checked and gives the scale-like
 * number in its fourth field, and ReadSprite turns each later line into a sprite. Fractions go
 * through Number, which reads a point whatever the machine's culture. Parse failures leave Read as
 * InvalidDataException, also for empty text, which has no head line.
 */
using System.Globalization;

namespace Engine.Content;

/// <summary>The list of an atlas's sprites, as the content build writes it: one a line, parts separated by tabs.</summary>
static class AtlasFile
{
    /// <exception cref="InvalidDataException">It isn't such a list.</exception>
    public static Atlas Read(string name, string text, Texture? texture)
    {
        string[] lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        try
        {
            string[] head = lines[0].Split('\t');
            if (head[0] != "atlas")
                throw new FormatException("not an atlas");
            // The spread runs ReadSprite for all lines here, inside the try, so that a bad line is
            // caught, too.
            return new Atlas(name, [.. lines.Skip(1).Select(ReadSprite)], Number(head[3]), texture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or IndexOutOfRangeException or ArgumentException)
        {
            throw new InvalidDataException(error.Message);
        }
    }

    static AtlasSprite ReadSprite(string line)
    {
        string[] parts = line.Split('\t');
        int width = int.Parse(parts[3]), height = int.Parse(parts[4]);
        var sprite = new AtlasSprite(parts[0], int.Parse(parts[1]), int.Parse(parts[2]), width, height, default, default, (width, height), default);
        foreach (string part in parts.Skip(5))
        {
            string[] pair = part.Split('=');
            // The values are parsed before the key is looked at: trim=40,30,4,2 makes Full (40,
            // 30) and Offset (4, 2), while an unknown key changes nothing but still needs numbers.
            float[] n = [.. pair[1].Split(',').Select(Number)];
            sprite = pair[0] switch
            {
                "slice" => sprite with { Slice = new(n[0], n[1], n[2], n[3]) },
                "margin" => sprite with { Margin = new(n[0], n[1], n[2], n[3]) },
                "trim" => sprite with { Full = ((int)n[0], (int)n[1]), Offset = ((int)n[2], (int)n[3]) },
                "scale" => sprite with { Scale = n[0] },
                _ => sprite,
            };
        }
        return sprite;
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
