/*
 * Turns path text into an Outline. The text is split into letters and numbers; Read picks the
 * command, Take uses up its numbers, To appends a curve and moves the current point, and End packs
 * the collected curves into a contour.
 */
using System.Numerics;
using System.Text.RegularExpressions;

namespace Art.Vector;

/// <summary>Reads path data that uses the absolute commands M L H V C Q Z.</summary>
sealed partial class PathReader(string data)
{
    /// <summary>
    /// Commas, spaces and other signs between the words are skipped. A minus starts a new number,
    /// so 10-5 gives 10 and -5.
    /// </summary>
    readonly Match[] m_words = [.. Words().Matches(data).Cast<Match>()];
    readonly List<Contour> m_contours = [];
    readonly List<Curve> m_curves = [];
    int m_next;
    Complex m_start, m_at;

    public Outline Read()
    {
        char command = 'M';
        while (m_next < m_words.Length)
        {
            if (char.IsLetter(m_words[m_next].Value[0]))
                command = m_words[m_next++].Value[0];
            Take(command);
            // Numbers without a letter repeat the last command, but after M they draw lines: M0,0
            // 10,0 is a move and a line. After Z they have no meaning, and the blank makes Take
            // throw.
            command = command switch { 'M' => 'L', 'Z' => ' ', _ => command };
        }
        End(closed: false);
        return new Outline(m_contours);
    }

    void Take(char command)
    {
        switch (command)
        {
            case 'M':
                End(closed: false);
                m_start = m_at = Place();
                break;
            case 'L':
                To(Curve.Edge(m_at, Place()));
                break;
            case 'H':
                To(Curve.Edge(m_at, new Complex(Number(), m_at.Imaginary)));
                break;
            case 'V':
                To(Curve.Edge(m_at, new Complex(m_at.Real, Number())));
                break;
            case 'C':
                To(new Curve(m_at, Place(), Place(), Place()));
                break;
            case 'Q':
                var (bend, end) = (Place(), Place());
                // Raises the quadratic curve to a cubic one, with both handles two thirds of the
                // way to the bend: (0,0), (30,60), (60,0) gives the handles (20,40) and (40,40).
                To(new Curve(m_at, m_at + (bend - m_at) * 2 / 3, end + (bend - end) * 2 / 3, end));
                break;
            case 'Z':
                // A path that is already back at its start gets no edge of zero length.
                if (Complex.Abs(m_at - m_start) > .01)
                    To(Curve.Edge(m_at, m_start));
                End(closed: true);
                break;
            default:
                throw new FormatException($"path command {command} in {data}");
        }
    }

    void To(Curve curve)
    {
        m_curves.Add(curve);
        m_at = curve.D;
    }

    void End(bool closed)
    {
        // Moves without curves leave no contour. The curves are copied, because the list is
        // cleared for the next one.
        if (m_curves.Count > 0)
            m_contours.Add(new Contour([.. m_curves], closed));
        m_curves.Clear();
        m_at = m_start;
    }

    Complex Place() => new(Number(), Number());

    double Number() => double.Parse(m_words[m_next++].ValueSpan);

    [GeneratedRegex(@"[A-Za-z]|-?[\d.]+")]
    private static partial Regex Words();
}
