namespace Engine.Widgets;

/// <summary>One character on a font's texture, all in texture pixels.</summary>
/// <param name="OffsetX">From the pen to the left edge.</param>
/// <param name="OffsetY">From the baseline down to the top edge; negative for most characters.</param>
public readonly record struct Glyph(int X, int Y, int Width, int Height, float OffsetX, float OffsetY, float Advance);

/// <summary>A text style: its characters on a texture, with face, outline and shadow baked in.</summary>
public sealed class Font(string name, Texture? texture, float scale) : Living
{
    public string Name { get; } = name;

    /// <summary>Null or destroyed: texts in this style show nothing.</summary>
    public Texture? Texture { get; set; } = texture;

    /// <summary>Texture pixels for each pixel of the layout, at the style's own size.</summary>
    public float Scale { get; } = scale;

    /// <summary>The size the style was drawn for, in layout pixels, like the three below.</summary>
    public float Size { get; init; } = 32;

    public float Ascent { get; init; } = 31;
    public float Descent { get; init; } = 8;

    /// <summary>The way from one baseline to the next.</summary>
    public float Line { get; init; } = 39;

    /// <summary>The font's letters by their code point.</summary>
    public Dictionary<int, Glyph> Glyphs { get; init; } = [];

    /// <summary>Faces without their outline. Drawn after all letters of a text, they cover the outlines of their neighbours.</summary>
    public Dictionary<int, Glyph> Faces { get; init; } = [];

    /// <summary>What to add to the advance between two code points, in texture pixels.</summary>
    public Dictionary<(int First, int Second), float> Kerning { get; init; } = [];

    /// <summary>Where characters are looked for that this style lacks.</summary>
    public Font? Fallback { get; set; }

    /// <summary>A character, and the style that has it.</summary>
    internal (Font Font, Glyph Glyph)? Find(int character)
    {
        for (Font? source = this; source != null; source = source.Fallback)
            if (source.Glyphs.TryGetValue(character, out Glyph glyph))
                return (source, glyph);
        return null;
    }

    public void Destroy() => IsDestroyed = true;
}
