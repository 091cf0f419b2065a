/*
 * Turns a toadstool into a cottage with a chimney, door and lit windows. The chimney and stem are
 * listed before the cap, so the roof covers the chimney's foot and the top of the stem.
 */
namespace Art.Subjects.Magic;

/// <summary>Somebody lives in this toadstool.</summary>
sealed class MushroomHouse : ISubject
{
    /// <summary>
    /// Each window stacks a halo, a dark disc of radius 13 and a bright one of 10, which leaves a
    /// frame 3 wide; the cross bars span the frame's opening. They are centred at 72 and 168, on
    /// the stem's edges, so they bulge out at the sides. The door knob uses the same
    /// dark-then-bright layering.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Polygon("158,60 158,22 180,22 180,80"), "coral", rim: 1.6, shade: 3), Part(Box(152, 14, 34, 13, 4), "cream", rim: 1.4, shade: 2),
        Part(Half("120,112 164,112 166,160 182,206* 120,216"), "cream", shade: 9),
        Detail(Part(Half("120,130 138,136 144,156 144,212* 120,213"), "wood", edge: 4, shade: 5,
            marks: Line("M108 140V212M120 130V212M132 140V212", "#45200A", 2.4, .6)),
            Circle(136, 180, 4, "#4A1204"), Circle(136, 179, 3, "#FFE27A"),
            Each([72, 168], x => Halo(x, 156, 24, "#FFC93C", .9) + Circle(x, 156, 13, "#4A2010") + Circle(x, 156, 10, Radial("#FFFBD0", "#FFB02E"))
                + Line($"M{x} 146V166M{x - 10} 156H{x + 10}", "#4A2010", 2.6))),
        Part(Half("120,30 170,42 212,86 220,122* 172,134 120,130"), "ruby", shade: 12, rim: 2.8,
            marks: Each([(112, 58, 18, 14), (66, 80, 15, 13), (168, 78, 16, 14), (38, 112, 11, 8), (120, 106, 15, 10), (202, 112, 11, 8)],
                (x, y, rx, ry) => Oval(x, y, rx, ry, Linear("#fff", "#FFE0D0"))), gloss: Fill(Shape("44,98* 60,66 92,46* 74,70 60,100"), Gloss(.6, .1))),
        Leaf((70, 220), (20, 196), 24, "lime", veins: 0), Leaf((170, 220), (220, 196), 24, "lime", veins: 0), Sparkle(84, 44, 13));
}
