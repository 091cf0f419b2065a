using Art.Sheets;

namespace Art.Kit;

/// <summary>What all pieces of the interface are built with. Their origin is their top left corner.</summary>
static class Parts
{
    /// <summary>The dark edge of everything that is framed in gold.</summary>
    public const string Edge = "#3A0A0C";

    public const string Dark = "#05061F";

    public static readonly Paint GoldText = Linear((0, "#FFFBE0"), (.45, "#FFE27A"), (.55, "#FFC93C"), (1, "#FF9F1A"));

    public static readonly Paint Silver = Linear((0, "#F4F5FC"), (.42, "#B9BDD2"), (.7, "#6D7192"), (.9, "#A9AEC8"), (1, "#DDE0EE"));

    public static Paint Rim(string tone = "") => tone == "grey" ? Silver : Metal;

    /// <summary>A picture with room for its shadow and glow round the box that the layout counts.</summary>
    public static Sprite Piece(string name, double width, double height, Drawing drawing, Sides slice = default, Sides margin = default) =>
        new(name, Document.Write(-margin.Left, -margin.Top, margin.Left + width + margin.Right, margin.Top + height + margin.Foot, drawing))
        {
            Slice = slice,
            Margin = margin,
        };

    /// <summary>A picture whose drawing has its origin in the middle.</summary>
    public static Sprite Sign(string name, double width, double height, Drawing drawing, Sides slice = default) =>
        new(name, Document.Write(-width / 2, -height / 2, width, height, drawing)) { Slice = slice };

    public static Drawing Shadow(double width, double height, double round, double drop = 7, double strength = .6) =>
        Rect(3, drop, width - 6, height - 2, round, "#03021A", opacity: strength).Blurred(3);

    /// <summary>White letters in a dark outline, centred on (x, y); they are drawn twice and so stand out.</summary>
    public static Drawing Label(string words, double x, double y, double size, string dark = "#4A1020", Paint? fill = null, double? outline = null) =>
        Words(words, x, y + size * .414, size, dark, dark, outline ?? Math.Max(4, size * .24), spacing: size * .035)
        + Words(words, x, y + size * .364, size, fill ?? "#fff", fill ?? "#fff", Math.Max(.6, size * .035), spacing: size * .035);

    /// <summary>
    /// A gradient from 0 to 3 over the height; 1 and 2 are the slice lines, so stretching shows no seam.
    /// </summary>
    public static Paint Upright(double height, double slice, params (double At, string Colour)[] stops) =>
        Linear([.. stops.Select(stop => (Stop)(stop.At <= 1 ? stop.At * slice / height : 1 - (3 - stop.At) * slice / height, stop.Colour))])
            .Between(0, height);
}
