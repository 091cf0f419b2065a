using System.Globalization;

namespace Engine;

/// <summary>A colour. Its parts go from 0 to 1; above 1 they make light. Alpha isn't multiplied into the others.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Clear => new(1, 1, 1, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Mix(Color a, Color b, float part) =>
        new(a.R + (b.R - a.R) * part, a.G + (b.G - a.G) * part, a.B + (b.B - a.B) * part, a.A + (b.A - a.A) * part);

    /// <summary>"ffee00", "#ffee00" or with alpha "ffee0080".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        text = text.TrimStart('#');
        bool good = uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value) && text.Length is 6 or 8;
        if (text.Length == 6)
            value = value << 8 | 0xff;
        color = new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return good;
    }
}
