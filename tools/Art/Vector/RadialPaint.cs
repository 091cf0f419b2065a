namespace Art.Vector;

public sealed class RadialPaint : Paint
{
    readonly IReadOnlyList<Stop> m_stops;

    internal RadialPaint(IReadOnlyList<Stop> stops, double cx = .5, double cy = .5, double r = .5, double? fx = null, double? fy = null)
        : base(Define(stops, ("cx", $"{cx:0.##}"), ("cy", $"{cy:0.##}"), ("r", $"{r:0.##}"),
            ("fx", fx is null ? null : $"{fx:0.##}"), ("fy", fy is null ? null : $"{fy:0.##}"))) => m_stops = stops;

    /// <summary>Places the middle, the reach and the brightest spot in parts of the shape's box.</summary>
    public Paint In(double cx = .5, double cy = .5, double r = .5, double? fx = null, double? fy = null) =>
        new RadialPaint(m_stops, cx, cy, r, fx, fy);

    /// <summary>Lays the colours round a point of the drawing, over more than one shape.</summary>
    public Paint Round(double x, double y, double r) =>
        new(Define(m_stops, ("cx", x), ("cy", y), ("r", r), ("gradientUnits", "userSpaceOnUse")));

    static string Define(IReadOnlyList<Stop> stops, params ReadOnlySpan<(string, object?)> attributes) =>
        $"url({Definitions.Share("radialGradient", Stop.Write(stops), attributes)})";
}
