/*
 * Lays cubic curves through points so that direction and bend pass evenly from one to the next.
 * Between cuts a line at its corners and sends each run to Through, while Ring sends the whole
 * closed line. Through gets the angle at every point from Leans, which sets up linear equations
 * for Solve, and Reach then gives the length of the handles. Angles are in radians, measured from
 * the straight step between two points.
 */
using System.Numerics;

namespace Art.Vector;

/// <summary>Curves through points, as round as their distances allow (Hobby's rule).</summary>
static class SmoothLine
{
    /// <summary>A closed line without corners.</summary>
    public static Curve[] Ring(IReadOnlyList<Complex> points) => Through([.. points, points[0]], closed: true);

    /// <summary>A line that is smooth between its corners; both ends are corners.</summary>
    public static Curve[] Between(IReadOnlyList<Point> points)
    {
        var curves = new List<Curve>();
        int start = 0;
        for (int i = 1; i < points.Count; i++)
            if (points[i].Corner || i == points.Count - 1)
            {
                // The run includes the corner at both ends, and the next run starts from it again.
                // With a corner at 2 among points 0 to 4, the runs are 0 to 2 and 2 to 4.
                curves.AddRange(Through([.. points.Skip(start).Take(i - start + 1).Select(point => point.Complex)], closed: false));
                start = i;
            }
        return [.. curves];
    }

    /// <summary>
    /// A closed line must repeat its first point at the end, as Ring does, so that the last step
    /// leads back.
    /// </summary>
    static Curve[] Through(Complex[] points, bool closed)
    {
        Complex[] steps = points.Zip(points.Skip(1), (a, b) => b - a).ToArray();
        if (steps.Length == 1)
            return [Curve.Edge(points[0], points[1])];

        double[] lean = Leans(steps, closed, out double[]? turn);
        return [.. steps.Select((step, k) =>
        {
            // Wraps round to the first point only on a closed line, as an open one has one more
            // turn than steps.
            int after = (k + 1) % turn.Length;
            var (a, b) = (lean[k], -turn[after] - lean[after]);
            return new Curve(points[k], points[k] + step * Complex.FromPolarCoordinates(Reach(a, b), a),
                points[k + 1] - step * Complex.FromPolarCoordinates(Reach(b, a), -b), points[k + 1]);
        })];
    }

    /// <summary>How far the curve leans away from the straight line at every point, so that its bend never jumps.</summary>
    static double[] Leans(Complex[] steps, bool closed, out double[] turn)
    {
        double[] size = steps.Select(Complex.Abs).ToArray();
        int count = closed ? steps.Length : steps.Length + 1;
        turn = new double[count];
        // The phase of the quotient is the signed angle between two steps. On a closed line the
        // first step follows the last.
        for (int k = closed ? 0 : 1; k < steps.Length; k++)
            turn[k] = (steps[k] / steps[k == 0 ? ^1 : k - 1]).Phase;

        var rows = new double[count][];
        for (int k = 0; k < count; k++)
        {
            double[] row = rows[k] = new double[count + 1];
            var (before, after) = ((k + count - 1) % count, (k + 1) % count);
            if (!closed && (k == 0 || k == count - 1))
            {
                row[k] = 1;
                row[after] = k == 0 ? 1 : 0;
                row[count] = k == 0 ? -turn[1] : 0;
                continue;
            }
            var (last, next) = (size[(k + size.Length - 1) % size.Length], size[k]);
            // Adds instead of setting, because on a closed line of two steps before and after are
            // the same column. For a square, every turn is 90 degrees and every lean comes out as
            // -45, which gives nearly a circle.
            row[before] += 1 / last;
            row[k] += 2 / last + 2 / next;
            row[after] += 1 / next;
            row[count] = -2 * turn[k] / last - turn[after] / next;
        }
        return Solve(rows);
    }

    /// <summary>Gauss, for the few equations of one line.</summary>
    static double[] Solve(double[][] rows)
    {
        int count = rows.Length;
        for (int i = 0; i < count; i++)
        {
            // The largest value left in the column becomes the pivot, which avoids dividing by
            // zero or by something tiny.
            int pivot = Enumerable.Range(i, count - i).MaxBy(r => Math.Abs(rows[r][i]));
            (rows[i], rows[pivot]) = (rows[pivot], rows[i]);
            for (int r = 0; r < count; r++)
            {
                // Clears the column in the rows above as well as below, so that one division per
                // row gives the result.
                double part = rows[r][i] / rows[i][i];
                if (r != i && part != 0)
                    for (int c = i; c <= count; c++)
                        rows[r][c] -= part * rows[i][c];
            }
        }
        return [.. rows.Select((row, i) => row[count] / row[i])];
    }

    /// <summary>
    /// The handle length as a part of the step, for the angle a at its own end and b at the other.
    /// Two angles of 0 give 2 / (3 * 2), a third, which is a straight line.
    /// </summary>
    static double Reach(double a, double b)
    {
        var ((sinA, cosA), (sinB, cosB)) = (Math.SinCos(a), Math.SinCos(b));
        double root = Math.Sqrt(5);
        return (2 + Math.Sqrt(2) * (sinA - sinB / 16) * (sinB - sinA / 16) * (cosA - cosB))
            / (3 * (1 + .5 * (root - 1) * cosA + .5 * (3 - root) * cosB));
    }
}
