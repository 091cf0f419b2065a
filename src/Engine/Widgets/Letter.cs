namespace Engine.Widgets;

/// <summary>A character in its place: layout pixels from the left of the box, and from the top of the text down to the baseline.</summary>
struct Letter
{
    public Font Font;
    public Glyph Glyph, Face;
    public float X, Baseline;

    /// <summary>Layout pixels for each texture pixel.</summary>
    public float Scale;

    /// <summary>Coloured by a mark in the text.</summary>
    public bool Marked;
    public Color Color;
}
