/*
 * Keeps a shape as contours of curves whose points are complex numbers, x real and y imaginary.
 * Moving, scaling, turning and mirroring go through Bent, which maps the curves into a new
 * Outline; + and Sum join the contours, and - adds the hole reversed. No method here alters an
 * existing outline, so path text and reference are made on first use and kept.
 */
using System.Numerics;
using System.Text;

namespace Art.Vector;

/// <summary>A shape made of smooth contours, which can be moved, turned, mirrored and put together.</summary>
public sealed class Outline
{
    string? m_data;
    string? m_reference;

    internal Outline(params IEnumerable<Contour> contours) => Contours = [.. contours];

    internal Contour[] Contours { get; }

    /// <summary>The outline as SVG path data.</summary>
    public string Data => m_data ??= Write();

    /// <summary>Refers to the outline from a <c>use</c> element.</summary>
    internal string Reference => m_reference ??= Definitions.Share("path", "", ("d", Data));

    public Bounds Bounds
    {
        get
        {
            // Min and Max throw when there are no points, so an outline without contours has no
            // bounds.
            List<Complex> points = Contours.SelectMany(contour => contour.Points(6)).ToList();
            return new Bounds(points.Min(p => p.Real), points.Min(p => p.Imaginary), points.Max(p => p.Real), points.Max(p => p.Imaginary));
        }
    }

    public static Outline operator +(Outline a, Outline b) => new([.. a.Contours, .. b.Contours]);

    /// <summary>Cuts a hole.</summary>
    public static Outline operator -(Outline a, Outline hole) => a + hole.Reversed();

    public static Outline Sum(params IEnumerable<Outline> outlines) => new(outlines.SelectMany(one => one.Contours));

    public Outline Moved(double x, double y = 0) => Bent(z => z + new Complex(x, y));

    public Outline Scaled(double size) => Scaled(size, size, (Middle, Middle));

    public Outline Scaled(double x, double y, Point centre) =>
        Bent(z => new Complex(centre.X + (z.Real - centre.X) * x, centre.Y + (z.Imaginary - centre.Y) * y));

    public Outline Turned(double degrees) => Turned(degrees, (Middle, Middle));

    public Outline Turned(double degrees, Point centre)
    {
        // As y grows downwards, positive degrees turn clockwise: 90 round (120, 120) takes (130,
        // 120) to (120, 130).
        var turn = Complex.FromPolarCoordinates(1, double.DegreesToRadians(degrees));
        return Bent(z => centre.Complex + (z - centre.Complex) * turn);
    }

    /// <summary>
    /// Mirroring flips the direction of a contour, and Reversed restores it. Otherwise the halves
    /// of a pair would cancel where they overlap, under SVG's default fill rule.
    /// </summary>
    public Outline Mirrored() => Bent(z => new Complex(2 * Middle - z.Real, z.Imaginary)).Reversed();

    /// <summary>The outline with every point z moved to change(z).</summary>
    internal Outline Bent(Func<Complex, Complex> change) =>
        new(Contours.Select(contour => contour with { Curves = [.. contour.Curves.Select(curve => curve.Bent(change))] }));

    /// <summary>
    /// Reverses the order of the curves and each curve too, so that one still starts where the one
    /// before it ends.
    /// </summary>
    Outline Reversed() =>
        new(Contours.Select(contour => contour with { Curves = [.. contour.Curves.Reverse().Select(curve => curve.Reversed)] }));

    string Write()
    {
        var text = new StringBuilder();
        foreach (var (curves, closed) in Contours)
        {
            // Only the first start is written, as each command goes on from the last end. A
            // contour therefore needs at least one curve.
            text.Append($"M{Place(curves[0].A)}");
            foreach (Curve curve in curves)
                text.Append(curve.Straight ? $"L{Place(curve.D)}" : $"C{Place(curve.B)} {Place(curve.C)} {Place(curve.D)}");
            if (closed)
                text.Append('Z');
        }
        return text.ToString();

        static string Place(Complex z) => $"{z.Real:0.#} {z.Imaginary:0.#}";
    }
}
