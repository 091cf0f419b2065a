using System.Numerics;
using System.Text;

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

/// <summary>Puts the characters of a label in lines. Its memory is used again for the next text.</summary>
sealed class TextLayout
{
    const float SmallestShrink = 0.25f;

    readonly List<Color> m_marks = [];
    Letter[] m_letters = new Letter[16];
    int m_count, m_lineStart;
    float m_width, m_first, m_line, m_letterHeight;

    float Baseline => m_first + (LineCount - 1) * m_line;
    float Height => (LineCount - 1) * m_line + m_letterHeight;

    public ReadOnlySpan<Letter> Letters => m_letters.AsSpan(0, m_count);
    public int LineCount { get; private set; }
    public Vector2 Size { get; private set; }

    public void Arrange(Label label)
    {
        m_count = LineCount = 0;
        Size = Vector2.Zero;
        if (label.Text.Length == 0 || label.Font is not { } font)
            return;
        float factor = label.TextSize > 0 ? label.TextSize / font.Size : 1, least = factor * SmallestShrink;
        Print(label, font, factor);
        while (label.Shrink && factor > least && !Fits(label))
        {
            // one line that is too wide shrinks to measure; wrapped text has to try
            float missing = label.Wrap || Size.X <= label.Size.X ? 0.94f : label.Size.X / Size.X * 0.999f;
            factor = MathF.Max(least, factor * MathF.Min(missing, 0.98f));
            Print(label, font, factor);
        }
        Align(label);
    }

    bool Fits(Label label) =>
        (label.Size.X <= 0 || Size.X <= label.Size.X) && (label.Size.Y <= 0 || Size.Y <= label.Size.Y)
        && (label.MaxLines <= 0 || LineCount <= label.MaxLines);

    void Print(Label label, Font font, float factor)
    {
        m_count = m_lineStart = 0;
        LineCount = 1;
        m_width = 0;
        m_marks.Clear();
        float room = label.Wrap && label.Size.X > 0 ? label.Size.X : float.MaxValue;
        m_first = font.Ascent * factor;
        m_line = font.Line * factor + label.LineSpacing;
        m_letterHeight = (font.Ascent + font.Descent) * factor;
        float pen = 0;
        int before = -1;        // code point, for kerning
        int gap = -1;           // the last place in this line where it may break

        ReadOnlySpan<char> text = label.Text;
        for (int i = 0; i < text.Length;)
        {
            if (label.Markup && text[i] == '[' && ReadMark(text[i..]) is > 0 and int length)
            {
                i += length;
                continue;
            }
            Rune.DecodeFromUtf16(text[i..], out Rune rune, out int used);
            i += used;
            if (rune.Value is '\r')
                continue;
            if (rune.Value is '\n')
            {
                EndLine(m_count);
                (pen, before, gap) = (0, -1, -1);
                continue;
            }
            if (Find(font, rune.Value) is not var (source, glyph))
                continue;

            float scale = factor * font.Size / source.Size / source.Scale;
            if (before >= 0 && source.Kerning.TryGetValue((before, rune.Value), out float kerning))
                pen += kerning * scale;
            before = rune.Value;
            bool space = rune.Value is ' ' or '\t';
            float end = pen + glyph.Advance * scale;
            if (end > room + 0.01f && !space && m_count > m_lineStart)
            {
                int first = gap > m_lineStart ? gap : m_count;      // a word longer than the line breaks anywhere
                float moved = first < m_count ? m_letters[first].X : pen;
                EndLine(first);
                for (int k = first; k < m_count; k++)
                {
                    m_letters[k].X -= moved;
                    m_letters[k].Baseline = Baseline;
                }
                pen -= moved;
                end -= moved;
                gap = -1;
            }
            Add(new() { Font = source, Glyph = glyph, Face = source.Faces.GetValueOrDefault(rune.Value), X = pen, Baseline = Baseline, Scale = scale, Marked = m_marks.Count > 0, Color = m_marks.Count > 0 ? m_marks[^1] : default });
            if (space)
                gap = m_count;
            pen = end + label.LetterSpacing;
        }
        EndLine(m_count);
        LineCount--;
        Size = new(m_width, Height);
    }

    void EndLine(int end)
    {
        m_width = MathF.Max(m_width, LineWidth(m_lineStart, end));
        m_lineStart = end;
        LineCount++;
    }

    /// <summary>Spaces at the end don't count.</summary>
    float LineWidth(int start, int end)
    {
        while (end > start && m_letters[end - 1].Glyph.Width == 0)
            end--;
        return end == start ? 0 : m_letters[end - 1].X + m_letters[end - 1].Glyph.Advance * m_letters[end - 1].Scale;
    }

    void Align(Label label)
    {
        if (label.MaxLines > 0 && LineCount > label.MaxLines)
            CutLines(label.MaxLines);
        float width = label.Size.X > 0 ? label.Size.X : Size.X;
        for (int start = 0, end; start < m_count; start = end)
        {
            for (end = start + 1; end < m_count && m_letters[end].Baseline == m_letters[start].Baseline;)
                end++;
            float shift = (width - LineWidth(start, end)) * (int)label.Align / 2;
            foreach (ref Letter letter in m_letters.AsSpan(start, end - start))
                letter.X += shift;
        }
    }

    void CutLines(int most)
    {
        LineCount = most;
        while (m_count > 0 && m_letters[m_count - 1].Baseline > m_first + (most - 0.5f) * m_line)
            m_count--;
        Size = new(m_width, Height);
    }

    void Add(in Letter letter)
    {
        if (m_count == m_letters.Length)
            Array.Resize(ref m_letters, m_count * 2);
        m_letters[m_count++] = letter;
    }

    static (Font, Glyph)? Find(Font font, int character)
    {
        for (Font? source = font; source != null; source = source.Fallback)
            if (source.Glyphs.TryGetValue(character, out Glyph glyph))
                return (source, glyph);
        return null;
    }

    /// <summary>"[ffee00]" colours what follows, "[-]" ends that. The length of the mark, 0 when it is plain text.</summary>
    int ReadMark(ReadOnlySpan<char> text)
    {
        if (text.StartsWith("[-]"))
        {
            if (m_marks.Count > 0)
                m_marks.RemoveAt(m_marks.Count - 1);
            return 3;
        }
        int end = text.IndexOf(']');
        if (end is not (7 or 9) || !Color.TryParse(text[1..end], out Color color))
            return 0;
        m_marks.Add(color);
        return end + 1;
    }
}
