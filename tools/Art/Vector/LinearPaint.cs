/*
 * Shares a linearGradient element and gives the base its url as paint text. The plain paint spans
 * the box of each shape, while Between defines another gradient in the coordinates of the drawing.
 */
namespace Art.Vector;

public sealed class LinearPaint : Paint
{
    /// <summary>
    /// Kept for Between, as the base holds only the finished text.
    /// </summary>
    readonly IReadOnlyList<Stop> m_stops;

    internal LinearPaint(IReadOnlyList<Stop> stops, bool across)
        : base(Define(stops, ("x1", 0.0), ("y1", 0.0), ("x2", across ? 1.0 : 0.0), ("y2", across ? 0.0 : 1.0))) => m_stops = stops;

    /// <summary>Spreads the colours between two heights of the drawing, over more than one shape.</summary>
    public Paint Between(double top, double foot) => new(Define(m_stops, ("x1", 0.0), ("y1", top), ("x2", 0.0), ("y2", foot),
        ("gradientUnits", "userSpaceOnUse")));

    static string Define(IReadOnlyList<Stop> stops, params ReadOnlySpan<(string, object?)> attributes) =>
        $"url({Definitions.Share("linearGradient", Stop.Write(stops), attributes)})";
}
