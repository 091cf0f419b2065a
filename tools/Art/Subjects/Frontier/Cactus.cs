/*
 * Draws a flowering cactus: Limb makes the two arms, the trunk then covers their inner ends, and
 * thorns, Blossom flowers and a sand mound go on top.
 */
namespace Art.Subjects.Frontier;

sealed class Cactus : ISubject
{
    public static Drawing Draw()
    {
        // Grooves converge upwards by halving their distance from x 120: 104 ends at 112 and 136
        // at 128. The :0 format writes whole numbers, so no culture-dependent decimal separator
        // enters the path text.
        Drawing grooves = Each([(104, -6), (120, 0), (136, 6)], (x, bend) =>
            Line($"M{x} 212Q{x + bend} 110 {120 + (x - 120) * .5:0} 26", "#055A38", 3, .55));
        // Thorns form a layer of their own instead of trunk marks because the last four sit on the
        // arms.
        Drawing thorns = Each([(108, 70), (132, 88), (108, 110), (132, 132), (108, 154), (132, 174), (46, 96), (194, 82), (58, 124), (184, 112)],
            (x, y) => Line($"M{x - 5} {y - 3}L{x} {y}L{x + 5} {y - 3}", "#F4FFD0", 2.6));
        return Figure(
            Limb("118,156 70,152 50,134 48,84", "104,156 62,146 50,124 48,90"),
            Limb("122,140 170,138 192,120 194,66", "136,140 180,132 193,108 194,74"),
            Part(Taper("120,212 120,150 120,90 120,44", [54, 58, 56, 46], 10, blunt: true), "emerald",
                fill: Across("#0A7A4A", "#7CF08A", "#2FBE52", "#06603C"), shade: 5, marks: grooves),
            thorns, Blossom(120, 30, 1.15), Blossom(48, 76, .8),
            Part(Shape("34,214* 52,198 90,202 120,192 156,202 190,198 208,214* 120,222"), "amber", fill: Linear("#FFE9A0", "#F5A94A", "#C8661E"),
                shade: 4));
    }

    /// <summary>
    /// The rib is a separate point list, so moving an arm means moving its rib as well.
    /// </summary>
    static Drawing Limb(string points, string rib) => Part(Taper(points, [30, 32, 32, 28], 12, blunt: true), "emerald", shade: 7,
        fill: Linear("#B6FF8A", "#2FBE52", "#0A7A4A"), marks: Line(Thread(rib), "#055A38", 3, .55));

    /// <summary>
    /// Outer petals come first and the upright one last, so the middle overlaps its neighbours.
    /// Size scales the discs but not edge or rim: at .8 a petal measures 6 by 10.4 with the same
    /// line width, so small flowers look bolder.
    /// </summary>
    static Drawing Blossom(double x, double y, double size) =>
        Each([-72, 72, -36, 36, 0], turn =>
            Part(Disc(x, y - 12 * size, 7.5 * size, 13 * size).Turned(turn, (x, y)), "rose", edge: 2.4, rim: 1.6, shade: 2))
        + Part(Disc(x, y - 2, 6 * size), edge: 2, rim: 1, shade: 0);
}
