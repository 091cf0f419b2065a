using System.Numerics;
using Engine.Content;

namespace Engine.Widgets;

public enum Align { Left, Center, Right }

public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>
/// Text in a baked style. <see cref="Widget.Size"/> is the box it is wrapped to and aligned in; 0 leaves that direction free,
/// and the text then begins, is centred or ends at the node, as it is aligned.
/// </summary>
public sealed class Label : Widget
{
    readonly TextLayout m_layout = new();
    bool m_laidOut;
    string m_text = "", m_style = "Text";
    Font? m_font;
    Vector2 m_size;
    float m_textSize, m_lineSpacing, m_letterSpacing;
    Align m_align = Align.Center;
    bool m_wrap = true, m_shrink, m_markup = true;
    int m_maxLines;

    /// <summary>May colour parts: "[ffee00]gold[-]".</summary>
    public string Text { get => m_text; set => Change(ref m_text, value ?? ""); }

    /// <summary>Name of a text style.</summary>
    [Names(Named.Style)]
    public string Style
    {
        get => m_style;
        set
        {
            if (m_style == value)
                return;
            m_style = value;
            m_font = null;
            m_laidOut = false;
        }
    }

    /// <summary>The style itself; it needn't have a name.</summary>
    public Font? Font
    {
        get => m_font.OrNull() ?? (m_style.Length > 0 ? m_font = World.FindFont(m_style) : null);
        set => Change(ref m_font, value);
    }

    public override Vector2 Size { get => m_size; set => Change(ref m_size, value); }

    /// <summary>Height of the letters in layout pixels; 0 is the style's own.</summary>
    public float TextSize { get => m_textSize; set => Change(ref m_textSize, value); }

    public Align Align { get => m_align; set => Change(ref m_align, value); }
    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Breaks lines that are wider than the box.</summary>
    public bool Wrap { get => m_wrap; set => Change(ref m_wrap, value); }

    /// <summary>Makes the letters smaller until the text fits its box.</summary>
    public bool Shrink { get => m_shrink; set => Change(ref m_shrink, value); }

    /// <summary>Lines beyond are left out; 0 shows all.</summary>
    public int MaxLines { get => m_maxLines; set => Change(ref m_maxLines, value); }

    /// <summary>Added between lines, in layout pixels.</summary>
    public float LineSpacing { get => m_lineSpacing; set => Change(ref m_lineSpacing, value); }

    /// <summary>Added between letters, in layout pixels.</summary>
    public float LetterSpacing { get => m_letterSpacing; set => Change(ref m_letterSpacing, value); }

    /// <summary>Reads colour marks; off prints them.</summary>
    public bool Markup { get => m_markup; set => Change(ref m_markup, value); }

    /// <summary>How many characters show, for text that types itself; -1 is all.</summary>
    public int Typed { get; set; } = -1;

    /// <summary>Printed characters, without colour marks and line ends.</summary>
    public int CharacterCount => Layout.Letters.Length;

    /// <summary>Lines after wrapping; 0 for no text.</summary>
    public int LineCount => Layout.LineCount;

    /// <summary>Width and height of the text as it is printed.</summary>
    public Vector2 PrintedSize => Layout.Size;

    public override Area Box
    {
        get
        {
            Vector2 text = PrintedSize;
            float left = m_size.X > 0 ? -m_size.X * Pivot.X : -text.X * (int)m_align / 2;
            float top = m_size.Y > 0 ? m_size.Y * (1 - Pivot.Y) : text.Y * (int)VerticalAlign / 2;
            return new(left, top, left + (m_size.X > 0 ? m_size.X : text.X), top - (m_size.Y > 0 ? m_size.Y : text.Y));
        }
    }

    TextLayout Layout
    {
        get
        {
            if (!m_laidOut)
            {
                m_laidOut = true;
                m_layout.Arrange(this);
            }
            return m_layout;
        }
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        m_laidOut = false;
    }

    protected internal override void Draw(Brush brush)
    {
        if (m_text.Length == 0)
            return;
        if (!m_font.Exists())
            m_laidOut = false;      // the style went, or comes with a package that is still on its way
        TextLayout layout = Layout;
        Area box = Box;
        float top = box.Top - (box.Top - box.Bottom - layout.Size.Y) * (int)VerticalAlign / 2;
        ReadOnlySpan<Letter> letters = layout.Letters;
        if (Typed >= 0 && Typed < letters.Length)
            letters = letters[..Typed];
        foreach (ref readonly Letter letter in letters)
            Print(brush, letter, letter.Glyph, box.Left, top);
        foreach (ref readonly Letter letter in letters)
            Print(brush, letter, letter.Face, box.Left, top);
    }

    void Print(Brush brush, in Letter letter, in Glyph glyph, float left, float top)
    {
        if (glyph.Width == 0 || !letter.Font.Texture.Exists())
            return;
        left += letter.X + glyph.OffsetX * letter.Scale;
        top -= letter.Baseline + glyph.OffsetY * letter.Scale;
        brush.Add(letter.Font.Texture, new(left, top, left + glyph.Width * letter.Scale, top - glyph.Height * letter.Scale),
            new(glyph.X, glyph.Y, glyph.X + glyph.Width, glyph.Y + glyph.Height),
            letter.Marked ? letter.Color.WithAlpha(letter.Color.A * Color.A) : Color);
    }
}
