/*
 * Draws a panda's face with bamboo leaves behind it and a string of beads under its chin. The
 * beads' places are worked out first, then the figure is put together from back to front.
 */
namespace Art.Subjects.Temple;

sealed class Panda : ISubject
{
    const string Ink = "#0E0A24";

    /// <summary>
    /// The beads sit on the lower half of an ellipse in steps of about 18 degrees. Each pair is a
    /// point on the unit circle, stretched by 84 and 78 around 120, 140: (0, 1) becomes 120, 218.
    /// </summary>
    public static Drawing Draw()
    {
        (double X, double Y)[] beads = [.. new[] { (.95, .31), (.81, .59), (.59, .81), (.31, .95), (0, 1), (-.31, .95), (-.59, .81), (-.81, .59),
            (-.95, .31) }
            .Select(at => (120 + 84 * at.Item1, 140 + 78 * at.Item2))];
        // Odd places take four small beads and even places five large emerald ones, so the string
        // has a large bead at both ends and in the middle.
        return Figure(
            Bamboo(160, 190, 232, 150), Bamboo(160, 196, 236, 186), Bamboo(150, 200, 214, 222),
            Each(beads.Where((_, i) => i % 2 == 1), (x, y) => Part(Disc(x, y, 7.5), rim: 1.4, shade: 2.5)),
            Each(beads.Where((_, i) => i % 2 == 0),
                (x, y) => Part(Disc(x, y, 13), "emerald", rim: 1.8, shade: 4, gloss: Oval(x - 2, y - 5, 5, 3, "#fff", opacity: .8))),
            Twice(54, x => Part(Disc(x, 60, 31), "onyx", shade: 6, marks: Circle(x, 65, 16, "#7A68E0", opacity: .5))),
            Part(Half("120,36 160,42 194,70 207,102 226,120* 213,134 222,156* 200,166 176,192 146,204 120,206"), "pearl", shade: 10, rim: 2.4,
                fill: Linear((0, "#fff"), (.55, "#F8F8FF"), (1, "#C4C0F4"))),
            Detail(Part(Pair(Shape("137,112 146,92 168,85 190,98 201,124 193,146 172,148 149,132")), "onyx", fill: Linear("#3E3486", "#1A1446"),
                edge: 0, rim: 1.4, shade: 3)),
            FierceEyes(164, 114, 19, 13, -14, ink: Ink, slit: false, lid: 4),
            Detail(Part(Half("120,138 144,136 160,152 156,174 138,186 120,188"), "pearl", edge: 0, rim: 0, shade: 6)),
            Line(Pair(Thread("120,160 120,170 134,178 148,170")), Ink, 4),
            Detail(Part(Half("120,138 138,138 142,146 130,158 120,162"), "onyx", edge: 2, rim: 2, shade: 3,
                gloss: Oval(120, 143, 10, 3.4, "#fff", opacity: .75))),
            ForeheadJewel(68, 11, "emerald"));
    }

    /// <summary>
    /// The second leaf mirrors root and tip: Bamboo(160, 190, 232, 150) also draws one from 80, 190
    /// to 8, 150.
    /// </summary>
    static Drawing Bamboo(double x, double y, double tipX, double tipY) =>
        Leaf((x, y), (tipX, tipY), 26, bend: .06, veins: 0) + Leaf((240 - x, y), (240 - tipX, tipY), 26, bend: .06, veins: 0);
}
