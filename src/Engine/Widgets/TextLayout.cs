using System.Numerics;
using System.Text;

namespace Engine.Widgets;

/// <summary>Puts the characters of a label in lines. Its memory is used again for the next text.</summary>
sealed class TextLayout
{
    const float SmallestShrink = 0.25f;

    /// <summary>Parts of the widest line.</summary>
    const float ShortEnd = 0.4f, Narrowest = 0.5f;

    readonly List<Color> m_marks = [];
    Letter[] m_letters = new Letter[16];
    int m_count;
    int m_lineStart, m_gap;     // first letter of the line, and the last one that may begin the next
    int m_wrapped;              // first letter of the last line that didn't begin by itself
    int m_before;               // character before the pen, for kerning
    float m_pen, m_room, m_width, m_first, m_line, m_letterHeight;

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
        Balance(label, font, factor);
        if (label.MaxLines > 0 && LineCount > label.MaxLines)
            CutLines(label.MaxLines);
        Align(label);
    }

    bool Fits(Label label) =>
        (label.Size.X <= 0 || Size.X <= label.Size.X) && (label.Size.Y <= 0 || Size.Y <= label.Size.Y)
        && (label.MaxLines <= 0 || LineCount <= label.MaxLines);

    /// <summary>No word stays alone on the last line, if those before can keep it company.</summary>
    void Balance(Label label, Font font, float factor)
    {
        if (m_gap > m_lineStart)
            return;     // several words
        int lines = LineCount;
        for (float share = 0.95f; m_wrapped == m_lineStart && LineWidth(m_lineStart, m_count) < m_width * ShortEnd; share -= 0.05f)
        {
            Print(label, font, factor, share);
            if (share > Narrowest && LineCount == lines && m_width <= label.Size.X)
                continue;
            Print(label, font, factor);
            return;
        }
    }

    /// <param name="share">Part of the label's width that may be used.</param>
    void Print(Label label, Font font, float factor, float share = 1)
    {
        m_first = font.Ascent * factor;
        m_line = font.Line * factor + label.LineSpacing;
        m_letterHeight = (font.Ascent + font.Descent) * factor;
        m_room = label.Wrap && label.Size.X > 0 ? label.Size.X * share + 0.01f : float.MaxValue;
        m_width = m_count = LineCount = 0;
        m_wrapped = -1;
        m_marks.Clear();
        StartLine(0);

        ReadOnlySpan<char> text = label.Text;
        for (int i = 0, length; i < text.Length; i += length)
        {
            if (label.Markup && text[i] == '[' && (length = ReadMark(text[i..])) > 0)
                continue;
            Rune.DecodeFromUtf16(text[i..], out Rune character, out length);
            if (character.Value == '\n')
            {
                EndLine(m_count);
                StartLine(m_count);
            }
            else if (character.Value == '\r')
                continue;       // belongs to the line break
            else if (font.Find(character.Value) is var (source, glyph))
                Put(character.Value, source, glyph, factor * font.Size / source.Size / source.Scale, label);
            else
                World.Miss($"sign {(Rune.IsControl(character) ? $"U+{character.Value:X4}" : character)} in style {font.Name}");
        }
        EndLine(m_count);
        Size = new(m_width, Height);
    }

    void StartLine(int first)
    {
        m_lineStart = m_gap = first;
        m_pen = 0;
        m_before = -1;
        LineCount++;
    }

    void EndLine(int end) => m_width = MathF.Max(m_width, LineWidth(m_lineStart, end));

    void Put(int character, Font font, in Glyph glyph, float scale, Label label)
    {
        if (font.Kerning.TryGetValue((m_before, character), out float kerning))
            m_pen += kerning * scale;
        bool space = character is ' ' or '\t';
        // a word longer than the line breaks anywhere, unless the text can become smaller or the line has more room
        if (m_pen + glyph.Advance * scale > m_room && !space && m_count > m_lineStart
            && (m_gap > m_lineStart || !label.Shrink && m_room >= label.Size.X))
            Break(m_gap > m_lineStart ? m_gap : m_count);
        Add(new()
        {
            Font = font,
            Glyph = glyph,
            Face = font.Faces.GetValueOrDefault(character),
            X = m_pen,
            Baseline = Baseline,
            Scale = scale,
            Marked = m_marks.Count > 0,
            Color = m_marks.Count > 0 ? m_marks[^1] : default,
        });
        m_pen += glyph.Advance * scale + label.LetterSpacing;
        m_before = character;
        if (space)
            m_gap = m_count;
    }

    /// <summary>Ends the line before a letter and takes what was printed from there on to the next line.</summary>
    void Break(int first)
    {
        float start = first < m_count ? m_letters[first].X : m_pen, pen = m_pen - start;
        EndLine(first);
        StartLine(first);
        m_wrapped = first;
        m_pen = pen;
        foreach (ref Letter letter in m_letters.AsSpan(first, m_count - first))
        {
            letter.X -= start;
            letter.Baseline = Baseline;
        }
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
