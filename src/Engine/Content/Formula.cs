/*
 * Works out a sum by recursive descent: Sum splits at plus and minus, Product at times and divide,
 * and Factor reads a number, a parameter, a sign or a bracket, which leads back to Sum. They share
 * m_at, which only moves forward, so a Formula solves its text once.
 */
using System.Globalization;

namespace Engine.Content;

/// <summary>Small sums in templates: <c>w/2 - 22</c>. Names are the template's parameters.</summary>
ref struct Formula(ReadOnlySpan<char> text, Func<string, string?> parameter)
{
    readonly ReadOnlySpan<char> m_text = text;
    int m_at;

    /// <exception cref="FormatException">It can't be worked out; the message says why.</exception>
    public static float Solve(ReadOnlySpan<char> text, Func<string, string?> parameter)
    {
        var formula = new Formula(text, parameter);
        float result = formula.Sum();
        // Whatever is left over is an error: "2 3" stops at the 3.
        return formula.Next == '\0' ? result : throw new FormatException($"unexpected '{formula.Next}' in {{{text}}}");
    }

    /// <summary>
    /// Looks without taking: it moves m_at past spaces only, and gives '\0' at the end.
    /// </summary>
    char Next
    {
        get
        {
            while (m_at < m_text.Length && m_text[m_at] == ' ')
                m_at++;
            return m_at < m_text.Length ? m_text[m_at] : '\0';
        }
    }

    float Sum()
    {
        float sum = Product();
        // Next has left m_at on the operator, so m_text[m_at++] takes it. Looping works from the
        // left: 10 - 4 - 3 is 3, not 9.
        while (Next is '+' or '-')
            sum += m_text[m_at++] == '+' ? Product() : -Product();
        return sum;
    }

    float Product()
    {
        float product = Factor();
        // Also from the left, 8 / 4 / 2 is 1. Dividing by zero gives infinity or NaN, no
        // exception.
        while (Next is '*' or '/')
            product = m_text[m_at++] == '*' ? product * Factor() : product / Factor();
        return product;
    }

    float Factor()
    {
        char next = Next;
        if (next == '-')
        {
            m_at++;
            return -Factor();
        }
        if (next == '(')
        {
            m_at++;
            float inside = Sum();
            if (Next != ')')
                throw new FormatException($"')' is missing in {{{m_text}}}");
            m_at++;
            return inside;
        }
        int start = m_at;
        while (m_at < m_text.Length && (char.IsLetterOrDigit(m_text[m_at]) || m_text[m_at] is '.' or '_'))
            m_at++;
        string word = m_text[start..m_at].ToString();
        // A word that starts with a digit is itself the number; others are parameters, whose value
        // must be a plain number, not another sum. An empty word, as after "3 +", fails to parse.
        string? value = word.Length > 0 && !char.IsDigit(word[0]) ? parameter(word) : word;
        return float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number
            : throw new FormatException(value is null ? $"no parameter {word}" : $"'{value}' isn't a number in {{{m_text}}}");
    }
}
