/*
 * Writes the SVG elements of a picture as Drawing values and repeats them. The shape methods hand
 * their tag and geometry to Shape, which adds the paints and lets Markup.Element write the text;
 * Words calls Markup.Element itself, because its element has content. A shape made here carries
 * neither Solids nor Bounds. The repeating methods end in Drawing.Sum, except Twice, which adds
 * two drawings, and Trails, which joins path text. What is drawn first lies lowest, so the order
 * of a sequence matters.
 */
using System.Security;

namespace Art.Vector;

/// <summary>The shapes of a drawing, and ways to repeat them.</summary>
public static class Elements
{
    /// <summary>
    /// Takes an Outline or a string for d, through the conversions of PathData. The width counts
    /// only together with a stroke.
    /// </summary>
    public static Drawing Fill(PathData d, Paint fill, Paint? stroke = null, double width = 0, double opacity = 1) =>
        Shape("path", fill, stroke, width, opacity, ("d", d.Text));

    /// <summary>A stroke without fill.</summary>
    public static Drawing Line(PathData d, Paint colour, double width, double opacity = 1, string? dashes = null) =>
        Shape("path", Paint.None, colour, width, opacity, ("d", d.Text), ("stroke-dasharray", dashes));

    /// <summary>
    /// The stroke width is called line here, as width is a side of the rectangle. A round of 0
    /// becomes null, so that no rx is written.
    /// </summary>
    public static Drawing Rect(double x, double y, double width, double height, double round, Paint fill, Paint? stroke = null,
        double line = 0, double opacity = 1) => Shape("rect", fill, stroke, line, opacity,
            ("x", x), ("y", y), ("width", width), ("height", height), ("rx", round == 0 ? null : round));

    public static Drawing Circle(double x, double y, double r, Paint fill, Paint? stroke = null, double width = 0, double opacity = 1) =>
        Shape("circle", fill, stroke, width, opacity, ("cx", x), ("cy", y), ("r", r));

    /// <summary>
    /// The opacity goes by name, because the next place in the longer overload is the stroke.
    /// </summary>
    public static Drawing Circle(Point at, double r, Paint fill, double opacity = 1) => Circle(at.X, at.Y, r, fill, opacity: opacity);

    /// <summary>
    /// Turns by degrees round the oval's own centre, so that it stays in place: 30 at (120, 80)
    /// gives rotate(30 120 80).
    /// </summary>
    public static Drawing Oval(double x, double y, double rx, double ry, Paint fill, double turn = 0, Paint? stroke = null,
        double width = 0, double opacity = 1) => Shape("ellipse", fill, stroke, width, opacity,
            ("cx", x), ("cy", y), ("rx", rx), ("ry", ry), ("transform", turn == 0 ? null : $"rotate({turn:0.#} {x:0.#} {y:0.#})"));

    /// <summary>Plain words in Inter; x is their middle unless the anchor says otherwise.</summary>
    public static Drawing Words(string words, double x, double y, double size, Paint fill, Paint? stroke = null, double width = 0,
        int weight = 700, double spacing = 0, string anchor = "middle") => new(Markup.Element("text", SecurityElement.Escape(words),
            ("x", x), ("y", y), ("text-anchor", anchor), ("font-family", "Inter"), ("font-weight", (double)weight), ("font-size", size),
            ("letter-spacing", spacing == 0 ? null : spacing), ("fill", fill), ("stroke", stroke), ("stroke-width", stroke is null ? null : width)));

    /// <summary>An outline that was defined before.</summary>
    internal static Drawing Use(string reference, Paint fill, Paint? stroke = null, double width = 0, double opacity = 1) =>
        Shape("use", fill, stroke, width, opacity, ("href", reference));

    /// <summary>Fades the paints, not the shape: the renderer forgets the opacity of a shape inside a filtered drawing.</summary>
    static Drawing Shape(string tag, Paint fill, Paint? stroke, double width, double opacity,
        params ReadOnlySpan<(string, object?)> place)
    {
        // Full opacity becomes null, which Markup.Element leaves out.
        object? faded = opacity == 1 ? null : opacity;
        // Without a stroke all three stroke attributes drop out, and a fill of none gets no
        // fill-opacity. Fill and stroke fade separately: at .5 the fill shows through the inner
        // half of the stroke.
        return new Drawing(Markup.Element(tag, "", [.. place, ("fill", fill), ("fill-opacity", fill.Visible ? faded : null),
            ("stroke", stroke), ("stroke-width", stroke is null ? null : width), ("stroke-opacity", stroke is null ? null : faded)]));
    }

    // ---- repetition

    public static Drawing Each<T>(IEnumerable<T> things, Func<T, Drawing> draw) => Drawing.Sum(things.Select(draw));

    /// <summary>
    /// Unpacks the row, so that draw can name its columns. The lambda has one parameter, which
    /// leads the call to the Each for single things and not back here.
    /// </summary>
    public static Drawing Each<A, B>(IEnumerable<(A, B)> rows, Func<A, B, Drawing> draw) =>
        Each(rows, (row) => draw(row.Item1, row.Item2));

    public static Drawing Each<A, B, C>(IEnumerable<(A, B, C)> rows, Func<A, B, C, Drawing> draw) =>
        Each(rows, (row) => draw(row.Item1, row.Item2, row.Item3));

    public static Drawing Each<A, B, C, D>(IEnumerable<(A, B, C, D)> rows, Func<A, B, C, D, Drawing> draw) =>
        Each(rows, (row) => draw(row.Item1, row.Item2, row.Item3, row.Item4));

    public static Drawing Each<A, B, C, D, E>(IEnumerable<(A, B, C, D, E)> rows, Func<A, B, C, D, E, Drawing> draw) =>
        Each(rows, (row) => draw(row.Item1, row.Item2, row.Item3, row.Item4, row.Item5));

    /// <summary>Draws for 0, 1, 2 ...</summary>
    public static Drawing Times(int count, Func<int, Drawing> draw) => Each(Enumerable.Range(0, count), draw);

    /// <summary>Draws at x and at its mirror image.</summary>
    public static Drawing Twice(double x, Func<double, Drawing> draw) => draw(x) + draw(2 * Outlines.Middle - x);

    /// <summary>Path data for 0, 1, 2 ...</summary>
    public static string Trails(int count, Func<int, string> write) => string.Concat(Enumerable.Range(0, count).Select(write));
}
