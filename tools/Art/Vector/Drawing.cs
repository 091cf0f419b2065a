namespace Art.Vector;

/// <summary>A finished piece of a picture. Drawings are put together with +, the first lowest.</summary>
/// <param name="Markup">SVG elements.</param>
public sealed record Drawing(string Markup)
{
    public static readonly Drawing None = new("");

    /// <summary>References to the outlines of the solid parts, which a figure surrounds with one dark edge.</summary>
    internal string[] Solids { get; init; } = [];

    /// <summary>What the solid parts cover.</summary>
    public Bounds? Bounds { get; init; }

    public static Drawing operator +(Drawing? a, Drawing? b) => a is null ? b ?? None : b is null ? a
        : new Drawing(a.Markup + b.Markup) { Solids = [.. a.Solids, .. b.Solids], Bounds = a.Bounds | b.Bounds };

    public static Drawing Sum(params IEnumerable<Drawing> drawings)
    {
        List<Drawing> all = drawings.ToList();
        return new Drawing(string.Concat(all.Select(one => one.Markup)))
        {
            Solids = [.. all.SelectMany(one => one.Solids)],
            Bounds = all.Aggregate((Bounds?)null, (sum, one) => sum | one.Bounds),
        };
    }

    /// <summary>Moves the origin to (x, y), after turning and sizing.</summary>
    public Drawing At(double x, double y, double scale = 1, double turn = 0, bool flip = false)
    {
        string change = x != 0 || y != 0 ? $"translate({x:0.#} {y:0.#})" : "";
        if (turn != 0)
            change += $"rotate({turn:0.#})";
        if (scale != 1 || flip)
            change += $"scale({(flip ? -scale : scale):0.###} {scale:0.###})";
        return change == "" ? this : Group(("transform", change));
    }

    public Drawing Turned(double degrees, Point centre) => Group(("transform", $"rotate({degrees:0.#} {centre.X:0.#} {centre.Y:0.#})"));

    /// <summary>Put clips round filters, never inside: the renderer forgets those.</summary>
    public Drawing Clipped(Drawing shape) => Group(("clip-path", $"url({Definitions.Share("clipPath", shape.Markup)})"));

    public Drawing Filtered(Filter filter) => Group(("filter", $"url({filter.Reference})"));

    public Drawing Blurred(double size, double margin = 30) => Filtered(Filter.Blur(size, margin));

    /// <summary>Fades the whole; the renderer forgets it inside a filtered drawing, where the shapes must be faded.</summary>
    public Drawing Faded(double opacity) => Group(("opacity", opacity));

    /// <summary>The drawing under a name: repeated places then cost little.</summary>
    public Drawing Shared() => new(Vector.Markup.Element("use", "", ("href", Definitions.Share("g", Markup))));

    internal Drawing Group(params ReadOnlySpan<(string, object?)> attributes) => new(Vector.Markup.Element("g", Markup, attributes));
}
