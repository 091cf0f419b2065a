/*
 * Draws a ruby tree bauble with a hanging ring, a starred gold band and a ribbed cap.
 */
namespace Art.Subjects.Prizes;

sealed class Bauble : ISubject
{
    /// <summary>
    /// Stars follow the sagging band: at x = 64 y is 152 - 5.6 = 146.4, at x = 120 it is 152.
    /// </summary>
    public static Drawing Draw() => Figure(
        Solid(Disc(120, 22, 14), Line(Disc(120, 22, 13), "#4A1204", 9) + Line(Disc(120, 22, 13), "#FFD65A", 5)),
            Part(Disc(120, 136, 84), "ruby", shade: 12, rim: 3,
            marks: Fill("M30 116Q120 150 210 116V152Q120 186 30 152Z", "#FFC93C")
                + Each([64, 92, 120, 148, 176], x => Fill(Star(x, 152 - Math.Abs(x - 120) * .1, 5, 10, 5), "#B8123A"))),
        Part(Box(98, 34, 44, 24, 6), rim: 2, shade: 3, marks: Line("M108 34V58M120 34V58M132 34V58", "#8A3A00", 2.4)),
            Oval(84, 92, 20, 12, Gloss(.95, .2), -36),
        Sparkle(168, 78, 15));
}
