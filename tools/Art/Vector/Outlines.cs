using System.Numerics;

namespace Art.Vector;

/// <summary>
/// Outlines on the 240 x 240 canvas of a symbol. Points are written <c>120,34 186,62 226,106* 212,128</c>; a star
/// behind a point makes it a corner.
/// </summary>
public static class Outlines
{
    /// <summary>The axis of symmetry, and the middle of the canvas in both directions.</summary>
    public const double Middle = 120;

    /// <summary>A closed outline through the points.</summary>
    public static Outline Shape(string points) => Shape(Point.Read(points));

    public static Outline Shape(params IReadOnlyList<Point> points)
    {
        int corner = 0;
        while (corner < points.Count && !points[corner].Corner)
            corner++;
        return new Outline(new Contour(corner == points.Count
            ? SmoothLine.Ring([.. points.Select(point => point.Complex)])
            : SmoothLine.Between([.. points.Skip(corner), .. points.Take(corner + 1)]), true));
    }

    /// <summary>An open line through the points.</summary>
    public static Outline Thread(string points) => Thread(Point.Read(points));

    public static Outline Thread(params IReadOnlyList<Point> points) => new(new Contour(SmoothLine.Between(points), false));

    /// <summary>A symmetrical outline from its right half, top to bottom.</summary>
    public static Outline Half(string points) => Half(Point.Read(points));

    public static Outline Half(params IReadOnlyList<Point> right) => Shape([.. right, .. right.Reverse()
        .Where(point => Math.Abs(point.X - Middle) > .01).Select(point => point with { X = 2 * Middle - point.X })]);

    /// <summary>The outline and its mirror image in one: ears, horns, wings.</summary>
    public static Outline Pair(Outline outline) => outline + outline.Mirrored();

    public static Outline Polygon(string points) => Polygon(Point.Read(points));

    public static Outline Polygon(params IReadOnlyList<Point> points) => new(new Contour([.. points.Select((point, i) =>
        Curve.Edge(point.Complex, points[(i + 1) % points.Count].Complex))], true));

    public static Outline Disc(double x, double y, double r) => Disc(x, y, r, r);

    public static Outline Disc(double x, double y, double rx, double ry, double turn = 0)
    {
        const double k = .5523;
        Complex[] ring = [new(1, 0), new(1, k), new(k, 1), new(0, 1), new(-k, 1), new(-1, k), new(-1, 0), new(-1, -k),
            new(-k, -1), new(0, -1), new(k, -1), new(1, -k), new(1, 0)];
        var turned = Complex.FromPolarCoordinates(1, double.DegreesToRadians(turn));
        Complex[] z = ring.Select(p => new Complex(x, y) + new Complex(p.Real * rx, p.Imaginary * ry) * turned).ToArray();
        return new Outline(new Contour([.. Enumerable.Range(0, 4).Select(i => new Curve(z[3 * i], z[3 * i + 1], z[3 * i + 2], z[3 * i + 3]))], true));
    }

    /// <summary>A rectangle with round corners.</summary>
    public static Outline Box(double x, double y, double width, double height, double round = 0)
    {
        var (r, right, foot) = (round, x + width, y + height);
        if (r == 0)
            return Polygon((x, y), (right, y), (right, foot), (x, foot));
        double k = r * .4477;
        Curve[] corners = [
            new(new(right - r, y), new(right - k, y), new(right, y + k), new(right, y + r)),
            new(new(right, foot - r), new(right, foot - k), new(right - k, foot), new(right - r, foot)),
            new(new(x + r, foot), new(x + k, foot), new(x, foot - k), new(x, foot - r)),
            new(new(x, y + r), new(x, y + k), new(x + k, y), new(x + r, y))];
        return new Outline(new Contour([.. corners.SelectMany((corner, i) =>
            new[] { corner, Curve.Edge(corner.D, corners[(i + 1) % 4].A) }).Where(curve => curve.A != curve.D)], true));
    }

    /// <summary>The ribs of a scallop that open from the hinge (x, y), one outline each.</summary>
    public static Outline[] Fan(double x, double y, double r, int ribs, double spread = 150, double turn = 0)
    {
        double half = spread / ribs / 2;
        return [.. Enumerable.Range(0, ribs).Select(i =>
        {
            double a = turn - spread / 2 + half * (2 * i + 1);
            double size = r * (1 - .1 * Math.Abs(a - turn) / spread * 2);
            return Shape(Around(x, y, r * .08, a) with { Corner = true }, Edge(.86, -.95) with { Corner = true },
                Edge(.97, -.6), Edge(1, 0), Edge(.97, .6), Edge(.86, .95) with { Corner = true });

            Point Edge(double far, double side) => Around(x, y, size * far, a + half * side);
        })];
    }

    public static Outline Star(double x, double y, int points, double outer, double inner, double turn = 0) =>
        Polygon([.. Enumerable.Range(0, 2 * points).Select(i => Around(x, y, i % 2 == 0 ? outer : inner, i * 180.0 / points + turn))]);

    /// <summary>The point at distance r, clockwise from the top.</summary>
    public static Point Around(double x, double y, double r, double degrees)
    {
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
        return (x + r * sin, y - r * cos);
    }

    /// <summary>A straight line away from the centre (x, y).</summary>
    public static Outline Spoke(double x, double y, double inner, double outer, double degrees) =>
        Thread(Around(x, y, inner, degrees), Around(x, y, outer, degrees));

    /// <summary>A limb along a line, its widths spread evenly from start to end; blunt rounds a thick end.</summary>
    public static Outline Taper(string points, double[] widths, int pieces = 10, bool blunt = false) =>
        Taper(Point.Read(points), widths, pieces, blunt);

    public static Outline Taper(IReadOnlyList<Point> points, double[] widths, int pieces = 10, bool blunt = false)
    {
        Curve[] curves = Thread(points).Contours[0].Curves;
        List<Complex> left = [], right = [];
        for (int i = 0; i <= pieces; i++)
        {
            double along = (double)i / pieces;
            int k = Math.Min((int)(along * curves.Length), curves.Length - 1);
            double t = along * curves.Length - k;
            double place = along * (widths.Length - 1);
            int w = Math.Min((int)place, widths.Length - 2);
            double width = widths[w] + (widths[w + 1] - widths[w]) * (place - w);
            var (middle, side) = (curves[k].At(t), curves[k].Ahead(t) * Complex.ImaginaryOne * width / 2);
            left.Add(middle + side);
            right.Add(middle - side);
        }
        if (blunt)
            left.Add(curves[^1].D + curves[^1].Ahead(1) * widths[^1] / 2);

        bool pointed = Complex.Abs(left[^1] - right[^1]) < .3;
        List<Complex> back = Enumerable.Reverse(right).Skip(pointed ? 1 : 0).ToList();
        return Shape([
            .. left.Select((z, i) => Point.At(z, i == 0 || i == left.Count - 1 && (pointed || !blunt))),
            .. back.Select((z, i) => Point.At(z, i == back.Count - 1 || i == 0 && !pointed && !blunt))]);
    }

    /// <summary>Path data drawn round (0, 0), put on the middle of the canvas.</summary>
    public static Outline Centred(string data) => Trace(data).Moved(Middle, Middle);

    /// <summary>Reads path data (absolute M L H V C Q Z).</summary>
    public static Outline Trace(string data) => new PathReader(data).Read();
}
