/*
 * Draws a red paper lantern, lit from within, with a knot on its front and three tassels below.
 * Rib and Tassel build the repeated pieces.
 */
namespace Art.Subjects.Temple;

sealed class Lantern : ISubject
{
    public static Drawing Draw()
    {
        // One loop is turned in quarter turns about the knot's middle. The array is drawn twice,
        // every dark stroke before any gold one, so no loop's border cuts into its neighbour's
        // gold.
        Outline[] loops = new[] { 0, 90, 180, 270 }.Select(turn => Thread("120,117* 112,107 120,99 128,107 120,117*").Turned(turn, (120, 117))).ToArray();
        return Figure(
            Part(Disc(120, 27, 12) - Disc(120, 27, 5), rim: 1.6, shade: 3), Tassel(90, 30), Tassel(150, 30), Tassel(120, 44),
            Part(Half("120,46 168,50 210,82 220,114 210,146 168,178 120,182"), "ruby", shade: 10, rim: 2.8, marks: Each([26, 56, 82], Rib),
                fill: Radial((0, "#FFF0A0"), (.22, "#FFB03C"), (.55, "#FF3D3D"), (1, "#A00838")).In(cy: .52, r: .6),
                gloss: Fill(Shape("44,112* 52,84 80,60 100,56* 84,74 64,94 54,118"), Gloss(.8, .1))),
            Part(Box(74, 32, 92, 22, 8), rim: 2, shade: 4), Part(Box(74, 172, 92, 20, 8), rim: 2, shade: 4),
            Detail(Part(Disc(120, 117, 33), shade: 5), Part(Disc(120, 117, 25), "ruby", edge: 2, rim: 1.4, shade: 4)),
            Each(loops, loop => Line(loop, "#6A2400", 7)), Each(loops, loop => Line(loop, "#FFE07A", 4)));
    }

    static Drawing Rib(int x)
    {
        // The rib bulges with its distance from the axis: x = 82 gives 45.1 at the ends and 88.56
        // in the middle.
        Outline rib = Thread((120 + x * .55, 46), (120 + x, 80), (120 + x * 1.08, 118), (120 + x, 156), (120 + x * .55, 190));
        // The light line is shifted before it is mirrored, so it lies on the outer side of both
        // ribs.
        return Line(Pair(rib), "#7A0628", 3, .58) + Line(Pair(rib.Moved(2.5)), "#FFB89A", 1.6, .58);
    }

    static Drawing Tassel(double x, double length)
    {
        Drawing threads = Each([-6, 0, 6], d => Line($"M{x + d * .6:0.#} 200L{x + d} {198 + length}", "#6A0430", 1.9, .6));
        // The length counts from y = 196, and the ball at 197 covers the seam there.
        return Part(Polygon((x - 7, 196), (x + 7, 196), (x + 13, 196 + length), (x - 13, 196 + length)), "ruby",
                fill: Linear("#FF7A5A", "#F0244E", "#A00A48"), rim: 1.4, shade: 2, marks: threads)
            + Part(Disc(x, 197, 9), rim: 1.5, shade: 2);
    }
}
