/*
 * Paints a winged fairy through Lady, with straight hair. Ears, leaves, flowers and sparkles form
 * the crown, so they lie over the hair, while the wings go in as the drawing behind it.
 */
namespace Art.Subjects.People;

sealed class Fairy : ISubject
{
    public static Drawing Draw() => new Lady(["#FFE8FA", "#FF8AD0", "#E0309A", "#7A0A60"], "lime", ["#D8FFE0", "#22C55A", "#045A3A"], "#8A1060").Draw(
        Part(Pair(Shape("158,116* 190,94* 178,124 160,138*")), "coral", fill: "#FFC9A8", edge: 2.2, rim: 0, shade: 2)
        + Leaf((120, 66), (66, 74), 20, "lime", veins: 0) + Leaf((120, 66), (174, 74), 20, "lime", veins: 0)
        + Each([(90, 60, 11), (150, 60, 11), (120, 54, 15)], (x, y, r) => Daisy(x, y, r)) + Sparkle(214, 34, 16) + Sparkle(26, 170, 13),
        Wing("150,150* 214,140 240,176 226,208 186,196") + Wing("150,140* 166,60 206,20 240,8* 244,66 220,122"), straight: true);

    /// <summary>
    /// The inner line is the same outline shrunk to .72 about (170, 136), a point within the right
    /// wing, so scaling must come before Pair.
    /// </summary>
    static Drawing Wing(string points) => Part(Pair(Shape(points)), "teal", fill: Linear("#FFFFFF", "#8CF0FF", "#B08AFF"), shade: 5,
        marks: Line(Pair(Shape(points).Scaled(.72, .72, (170, 136))), "#fff", 3, .8));

    /// <summary>
    /// For r = 15, six petals of radius 7.5 sit 12 from the middle; the centre of 6.75 covers the
    /// gap of 4.5 they leave.
    /// </summary>
    static Drawing Daisy(double x, double y, double r) =>
        Part(Outline.Sum(Enumerable.Range(0, 6).Select(i => Around(x, y, r * .8, 60 * i)).Select(at => Disc(at.X, at.Y, r * .5))), "pearl",
            edge: 2, rim: 0, shade: 0)
        + Circle(x, y, r * .45, "#FFC93C", "#8A3A00", 1.6);
}
