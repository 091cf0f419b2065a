/*
 * Draws a puffer fish in a party hat. Fins and spines come before the round body, which covers
 * their inner parts; eyes, mouth, hat and pearl follow.
 */
namespace Art.Subjects.Sea;

sealed class Puffer : ISubject
{
    public static Drawing Draw()
    {
        // One triangle is turned in 18 steps of 20 degrees to go full circle. The extra 10 leaves
        // a gap at the top instead of a spine.
        var spines = Outline.Sum(Enumerable.Range(0, 18).Select(i => Polygon("112,58 120,34 128,58").Turned(20 * i + 10)));
        Drawing ribs = Line(Pair(Thread("170,128 214,106")), "#A83200", 2, .5) + Line(Pair(Thread("170,128 214,138")), "#A83200", 2, .5);
        // The belly's last stop is the same colour at opacity 0, so it fades without an edge. Each
        // scale is a small V: (-20, 160) runs 96, 100, 104 across and dips 7.
        Drawing spots = Oval(120, 170, 54, 36, Radial((0, "#FFFBEA"), (.7, "#FFFBEA", .9), (1, "#FFFBEA", 0)))
            + Each([(162, 102, 6), (150, 86, 5), (132, 78, 4), (170, 120, 4)],
                (right, y, r) => Twice(right, x => Oval(x, y, r, r * .8, "#E07A00", opacity: .6)))
            + Each([(-20, 160), (0, 168), (20, 160), (-36, 148), (36, 148)],
                (x, y) => Line($"M{116 + x} {y}L{120 + x} {y + 7}L{124 + x} {y}", "#D8B070", 2.4));
        return Figure(
            Part(Pair(Centred("M50 -2C78 -26 94 -16 90 2C96 14 86 30 52 18Z")), "fire", fill: Linear("#FFB347", "#FF7A1F", "#D0440A"), shade: 4,
                marks: ribs),
            Part(spines, "amber", fill: "#FFD65A", rim: 1.6, shade: 0),
            Part(Disc(120, 126, 62, 58), "amber", marks: spots,
                fill: Radial((0, "#FFF9B0"), (.4, "#FFDF3A"), (.85, "#FFAA14"), (1, "#E07800")).In(cx: .42, cy: .25, r: .8)),
            RoundEyes(145, 114, 18, "#6FF0FF", "#0A7AD0", "#2A1000"),
            Oval(120, 142, 13, 10, "#7A1A10"), Oval(120, 142, 12, 9, Linear("#FF9A7A", "#E8503A")),
            Oval(120, 142, 6.5, 4.5, "#5A0A10"), Oval(117, 136.5, 5, 2, "#fff", opacity: .7),
            Part(Shape("100,76* 124,26* 144,74* 122,82"), "ruby", shade: 4, marks: Line("M90 74L154 60M90 58L154 44M90 42L154 28", "#FFE27A", 6)),
            Pearl(124, 26, 9));
    }
}
