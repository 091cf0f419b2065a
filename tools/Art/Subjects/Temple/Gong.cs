/*
 * Draws a golden gong hanging from a red frame on two short cords, with a mallet leaning across
 * its lower right.
 */
namespace Art.Subjects.Temple;

sealed class Gong : ISubject
{
    /// <summary>
    /// Cords, ring and studs are each drawn twice, dark and then light. The cords' strokes of 7 and
    /// 3.6 leave a border of 1.7; the twelve studs stand 30 degrees apart.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Box(196, 40, 20, 178, 6)), "ruby", rim: 2, shade: 4), Part(Pair(Box(180, 210, 50, 18, 6)), shade: 4),
        Part(Half("120,22 190,26 236,10* 230,44 120,48"), "ruby", shade: 6), Line("M84 46V72M156 46V72", "#4A1204", 7),
            Line("M84 46V72M156 46V72", "#FFC93C", 3.6),
        Part(Disc(120, 132, 78), fill: Radial((0, "#FFF3B0"), (.5, "#FFC02E"), (1, "#C86A08")).In(.4, .3, .8), shade: 10, rim: 3.4,
            marks: Circle(120, 132, 60, Paint.None, "#8A3A00", 5, .7) + Circle(120, 134, 60, Paint.None, "#FFFBE0", 2.4, .8)),
        Detail(Part(Disc(120, 132, 28), shade: 5, rim: 3),
            Times(12, i => Circle(Around(120, 132, 46, 30 * i), 5, "#A85206") + Circle(Around(120, 131, 46, 30 * i), 3.4, "#FFF3B0"))),
        Part(Taper("206,226 172,172", [11, 10], 4), "wood", rim: 1.6, shade: 2), Part(Disc(164, 160, 21), "ruby", shade: 5), Sparkle(78, 92, 18));
}
