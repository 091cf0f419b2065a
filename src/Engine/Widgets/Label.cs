using System.Numerics;

namespace Engine.Widgets;

public enum Align { Left, Center, Right }

public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>
/// Text in a baked style. <see cref="Widget.Size"/> is the box it is wrapped to and aligned in; 0 leaves that direction free,
/// and the text then begins, is centred or ends at the node, as it is aligned.
/// </summary>
public sealed class Label : Widget
{
    public Label() => Size = Vector2.Zero;

    /// <summary>May colour parts: "[ffee00]gold[-]".</summary>
    public string Text { get; set; } = "";

    /// <summary>Name of a text style.</summary>
    public string Style { get; set; } = "";

    /// <summary>The style itself, when it doesn't come by name.</summary>
    public Font? Font { get; set; }

    /// <summary>Height of the letters in layout pixels; 0 is the style's own.</summary>
    public float TextSize { get; set; }

    public Align Align { get; set; } = Align.Center;
    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Breaks lines that are wider than the box.</summary>
    public bool Wrap { get; set; } = true;

    /// <summary>Makes the letters smaller until the text fits its box.</summary>
    public bool Shrink { get; set; }

    /// <summary>Lines beyond are left out; 0 shows all.</summary>
    public int MaxLines { get; set; }

    /// <summary>Added between lines and between letters, in layout pixels.</summary>
    public float LineSpacing { get; set; }
    public float LetterSpacing { get; set; }

    /// <summary>Reads colour marks; off prints them.</summary>
    public bool Markup { get; set; } = true;

    /// <summary>How many characters show, for text that types itself; -1 is all.</summary>
    public int Typed { get; set; } = -1;

    /// <summary>Characters without colour marks and line ends.</summary>
    public int CharacterCount => 0;

    /// <summary>Lines after wrapping.</summary>
    public int LineCount => 0;

    /// <summary>Width and height of the laid out text.</summary>
    public Vector2 PrintedSize => Vector2.Zero;
}
