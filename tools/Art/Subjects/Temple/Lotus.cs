/*
 * Draws an open lotus on two leaves. All petals turn about one root at 120, 176 and are listed
 * from the back ring to the front, with a glow between the rings.
 */
namespace Art.Subjects.Temple;

sealed class Lotus : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("121,188* 170,176 226,186* 200,206 150,212 121,210*")), "emerald", rim: 2.2, shade: 5),
        Petals(78, 104, 52, "#FF8AC8", "#D81A80"), Petals(52, 122, 58, "#FF9AD0", "#E8288E"), Petals(24, 134, 58, "#FFB0DA", "#F0389A"),
        Petal(0, 138, 56, "#FFC4E4", "#F848A4"),
        Oval(120, 134, 44, 34, Radial((0, "#FFF9B0", .95), (.4, "#FFC93C", .6), (1, "#FFC93C", 0))),
        Petals(62, 84, 50, "#FFC8E6", "#FF4AA6"), Petals(32, 86, 54, "#FFDCEF", "#FF5CB0"), Petal(0, 82, 56, "#FFFFFF", "#FF6ABA"),
        Sparkle(120, 50, 16), Sparkle(196, 98, 10));

    /// <summary>
    /// Draws a petal and its mirror image. A turn of 0 would lay two petals on each other, so
    /// upright ones call Petal directly.
    /// </summary>
    static Drawing Petals(double turn, double length, double width, string tip, string foot) =>
        Petal(turn, length, width, tip, foot) + Petal(-turn, length, width, tip, foot);

    static Drawing Petal(double turn, double length, double width, string tip, string foot)
    {
        // The leaf is built upright and turned later; a length of 138 puts its tip at y = 38.
        Outline leaf = Half(new(120, 176 - length, true), (120 + width * .44, 176 - length * .66), (120 + width * .46, 176 - length * .36),
            new(120, 176, true));
        // Veins take the same turn about the same root as the leaf, or they would slide off it.
        Drawing veins = Each([-width * .2, 0, width * .2], d => Line(Thread((120 + d * .3, 176 - length * .2), (120 + d, 176 - length * .45),
            (120 + d * .5, 176 - length * .78)).Turned(turn, (120, 176)), "#fff", 1.8, .45));
        return Part(leaf.Turned(turn, (120, 176)), "rose", rim: 2.4, shade: 6, marks: veins,
            fill: Linear((0, tip), (.25, Mix(tip, foot, .25)), (1, foot)));
    }
}
