using System.Numerics;
using System.Text.RegularExpressions;

namespace Art.Vector;

/// <summary>Reads path data that uses the absolute commands M L H V C Q Z.</summary>
internal sealed partial class PathReader(string data)
{
    private readonly Match[] words = [.. Words().Matches(data).Cast<Match>()];
    private readonly List<Contour> contours = [];
    private readonly List<Curve> curves = [];
    private int next;
    private Complex start, at;

    public Outline Read()
    {
        var command = 'M';
        while (next < words.Length)
        {
            if (char.IsLetter(words[next].Value[0]))
                command = words[next++].Value[0];
            Take(command);
            command = command switch { 'M' => 'L', 'Z' => ' ', _ => command };
        }
        End(closed: false);
        return new Outline(contours);
    }

    private void Take(char command)
    {
        switch (command)
        {
            case 'M':
                End(closed: false);
                start = at = Place();
                break;
            case 'L':
                To(Curve.Edge(at, Place()));
                break;
            case 'H':
                To(Curve.Edge(at, new Complex(Number(), at.Imaginary)));
                break;
            case 'V':
                To(Curve.Edge(at, new Complex(at.Real, Number())));
                break;
            case 'C':
                To(new Curve(at, Place(), Place(), Place()));
                break;
            case 'Q':
                var (bend, end) = (Place(), Place());
                To(new Curve(at, at + (bend - at) * 2 / 3, end + (bend - end) * 2 / 3, end));
                break;
            case 'Z':
                if (Complex.Abs(at - start) > .01)
                    To(Curve.Edge(at, start));
                End(closed: true);
                break;
            default:
                throw new FormatException($"path command {command} in {data}");
        }
    }

    private void To(Curve curve)
    {
        curves.Add(curve);
        at = curve.D;
    }

    private void End(bool closed)
    {
        if (curves.Count > 0)
            contours.Add(new Contour([.. curves], closed));
        curves.Clear();
        at = start;
    }

    private Complex Place() => new(Number(), Number());

    private double Number() => double.Parse(words[next++].ValueSpan);

    [GeneratedRegex(@"[A-Za-z]|-?[\d.]+")]
    private static partial Regex Words();
}
