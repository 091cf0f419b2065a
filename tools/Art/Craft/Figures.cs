namespace Art.Craft;

/// <summary>
/// Picture symbols in layers: one shadow, one dark outline around everything, then the parts from back to front. A
/// figure is drawn on a canvas of 240 x 240 with its axis at x = 120 and is then fitted into the middle 212.
/// </summary>
public static class Figures
{
    /// <summary>One solid thing: dark edge, body, shade along the foot, markings, light along the top, gloss.</summary>
    /// <param name="marks">Lie under the light.</param>
    /// <param name="gloss">Lies over everything.</param>
    /// <param name="carved">A depth here casts the part in metal, in place of shade and rim.</param>
    public static Drawing Part(Outline outline, string material = "gold", Paint? fill = null, double edge = 3.2, double shade = 9,
        double rim = 2.6, Drawing? marks = null, Drawing? gloss = null, double carved = 0, string tint = "warm")
    {
        var (m, me) = (Material.Of(material), outline.Reference);
        Drawing around = edge > 0 ? Use(me, m.Ink, m.Ink, 2 * edge) : Drawing.None;
        Drawing inside = Use(me, fill ?? Body(material));
        if (carved > 0)
            inside = inside.Filtered(Volume(carved, tint));
        else if (shade > 0)
            inside += Band(m.Dark, shade, -.8 * shade, .55, blur: shade >= 5 ? 4 : 0);
        inside += marks;
        if (carved == 0 && rim > 0)
            inside += Band(m.Glint, rim, rim, .9);
        return Solid(outline, around + (inside + gloss).Clipped(Use(me, "#000")));

        Drawing Band(string colour, double width, double lift, double strength, double blur = 0)
        {
            Drawing band = Use(me, Paint.None, colour, 2 * width, strength);
            return (blur > 0 ? band.Blurred(blur) : band).At(0, lift);
        }
    }

    /// <summary>A part that is drawn by hand.</summary>
    public static Drawing Solid(Outline outline, Drawing drawing) =>
        new(drawing.Markup) { Solids = [outline.Reference], Bounds = outline.Bounds };

    /// <summary>Parts that lie inside the others and add nothing to the outline.</summary>
    public static Drawing Detail(params IEnumerable<Drawing> parts) => new(Drawing.Sum(parts).Markup);

    /// <summary>Fits parts and plain drawings into the middle of the cell.</summary>
    public static Drawing Figure(params IEnumerable<Drawing> pieces) => Figure(edge: 7, pieces);

    public static Drawing Figure(double edge, params IEnumerable<Drawing> pieces) => Figure(edge, size: 212, pieces);

    /// <param name="edge">Width of the dark outline.</param>
    /// <param name="size">What to fit the figure into; null keeps it as drawn.</param>
    public static Drawing Figure(double edge, double? size, params IEnumerable<Drawing> pieces)
    {
        var all = Drawing.Sum(pieces);
        Bounds box = all.Bounds!.Value.Grown(edge);
        var silhouette = new Drawing(string.Concat(all.Solids.Select(solid => Markup.Element("use", "", ("href", solid)))));
        Drawing shadow = Stroke(Night).Blurred(6).Faded(.6).At(0, 9);

        double scale = size is { } fitted ? Math.Min(fitted / Math.Max(box.Width, box.Height), 1.25) : 1;
        var (x, y) = (Middle - scale * box.Middle.X, Middle - 2 - scale * box.Middle.Y);
        return new Drawing((shadow + Stroke(Ink) + all).At(x, y, scale).Markup)
        {
            Bounds = new Bounds(x + scale * box.Left, y + scale * box.Top, x + scale * box.Right, y + scale * box.Foot),
        };

        Drawing Stroke(string colour) => silhouette.Group(("fill", colour), ("stroke", colour), ("stroke-width", 2 * edge));
    }
}
