namespace Art.Vector;

/// <summary>A colour at a place from 0 to 1 of a gradient; without a place it is spread evenly with the others.</summary>
public readonly record struct Stop(double? Offset, string Colour, double? Opacity = null)
{
    public static implicit operator Stop(string colour) => new(null, colour);

    public static implicit operator Stop((double Offset, string Colour) stop) => new(stop.Offset, stop.Colour);

    public static implicit operator Stop((double Offset, string Colour, double Opacity) stop) => new(stop.Offset, stop.Colour, stop.Opacity);

    internal static string Write(IReadOnlyList<Stop> stops) => string.Concat(stops.Select((stop, i) => Markup.Element("stop", "",
        ("offset", stop.Offset ?? (double)i / Math.Max(stops.Count - 1, 1)), ("stop-color", (Paint)stop.Colour), ("stop-opacity", stop.Opacity))));
}
