namespace Art.Scenery;

/// <summary>What stands round the reels: their strips, posts, a beam on top.</summary>
static class Frames
{
    public const int Cell = 184;

    /// <summary>What the frame needs around the reels.</summary>
    public const int Left = 92, Top = 62, Foot = 20;

    /// <summary>The strips behind the symbols.</summary>
    public static Drawing Reels(int columns, int rows, string colour = "#1D1463", string sheen = "#8F7BFF")
    {
        var (wide, tall) = (Cell * columns, Cell * rows);
        string dark = Mix(colour, "#03010F", .75);
        string half = Mix(colour, dark, .5);
        LinearPaint strip = Linear((0, dark, .96), (.22, half, .84), (.5, colour, .72), (.78, half, .84), (1, dark, .96));
        return Times(columns, i => Rect(Cell * i, 0, Cell, tall, 0, strip)
                + Rect(Cell * i + 6, 0, Cell - 12, tall, 0, Across((0, sheen, 0), (.5, sheen, .2), (1, sheen, 0)))
                + (i == 0 ? Drawing.None : Rect(Cell * i - 4, 0, 8, tall, 0, "#04021A")
                    + Rect(Cell * i - 2, 0, 4, tall, 0, Linear("#7A3A00", "#FFD35A", "#7A3A00"))))
            + Rect(0, 0, wide, 40, 0, Linear((0, "#03010F", .85), (1, "#03010F", 0)))
            + Rect(0, tall - 34, wide, 34, 0, Linear((0, "#03010F", 0), (1, "#03010F", .8)));
    }

    /// <summary>Two posts, a beam on top for title or jackpots, a rail below; the reels begin at (0, 0).</summary>
    /// <param name="crest">Stands round the middle of the beam.</param>
    /// <param name="bracket">Hangs below the beam's left end; its twin follows.</param>
    public static Drawing Frame(int columns, int rows, string post = "rope", string beam = "#C0244E", string gem = "teal", Drawing? crest = null,
        Drawing? bracket = null)
    {
        var (wide, tall) = (Cell * columns, Cell * rows);
        var (standing, band) = (Posts.Draw(post, tall + 24).Shared(), Collar(gem).Shared());
        Drawing hanging = bracket?.Shared() ?? Drawing.None;
        string dark = Mix(beam, "#14020A", .55);
        const double left = -84;
        return (bracket is null ? Drawing.None : hanging.At(-43, 2) + hanging.At(wide + 43, 2, flip: true))
            + Each([(-42, -7), (wide + 8, wide)], (x, edge) =>
                Rect(x - 3, -10, 40, tall + 24, 0, "#3A0A10") + standing.At(x, -10)
                + Rect(edge - 2, -6, 11, tall + 14, 5.5, "#4A1000") + Rect(edge, -4, 7, tall + 10, 3.5, Pillar())
                + Times(rows - 1, row => band.At(x + 17, Cell * (row + 1)))
                + Rect(x - 10, tall - 18, 54, 30, 7, "#4A1000") + Rect(x - 7.5, tall - 15.5, 49, 25, 5, Metal)
                + Rect(x - 2, tall - 9, 33, 11, 5.5, beam, "#6B2400", 2))
            + Rect(left, -46, wide + 168, 58, 20, "#02000F", opacity: .75).Blurred(5)
            + Rect(left - 3, -55, wide + 174, 60, 22, "#4A1000") + Rect(left, -52, wide + 168, 54, 19, Metal)
            + Rect(left + 5, -47, wide + 158, 44, 15, "#4A1000") + Rect(left + 7, -45, wide + 154, 40, 13, Linear(dark, beam, dark))
            + Beams.Face(post, wide + 154).Clipped(Rect(0, 0, wide + 154, 40, 13, "#000")).At(left + 7, -45)
            + Rect(left + 14, -43, wide + 140, 15, 7.5, Linear((0, "#fff", .3), (1, "#fff", .04))) + Beams.Trim(post, wide + 168).At(left, -45)
            + Rect(-50, tall, wide + 100, 13, 4, "#4A1000") + Rect(-48, tall + 2, wide + 96, 8, 3, Metal)
            + crest?.At(wide / 2.0, -6);
    }

    /// <summary>A strip across the screen with a fish-scale lattice and a gold edge on the side of the picture.</summary>
    public static Drawing Bar(int width, int height, string colour = "#24126E", bool goldBelow = false)
    {
        string scales = Trails(height / 13, row => Trails(width / 26 + 2, i => $"M{26 * i - 13 - 13 * (row % 2)} {13 * row}a13 13 0 0 0 26 0"));
        int edge = goldBelow ? height - 5 : 0;
        return Rect(0, 0, width, height, 0, Linear(Mix(colour, "#FFFFFF", .14), colour, Mix(colour, "#03010F", .6))) + Line(scales, "#fff", 2, .07)
            + Rect(0, edge - 2, width, 11, 0, "#4A1000") + Rect(0, edge, width, 7, 0, Metal);
    }

    /// <summary>A gold band with a stone, round the origin.</summary>
    static Drawing Collar(string material) => Rect(-25, -15, 50, 30, 10, "#4A1000") + Rect(-22.5, -12.5, 45, 25, 8, Metal)
        + Rect(-22.5, -1, 45, 2, 0, "#8E4400", opacity: .7) + Stone(0, 0, 9, material);
}
