/*
 * Draws a steel safe with a blue door, a dial, a handle and four corner rivets.
 */
namespace Art.Subjects.Prizes;

sealed class Safe : ISubject
{
    /// <summary>
    /// Dial ticks are 45 degrees apart, between radii 29 and 36. Each rivet's gold circle sits 1
    /// above its dark one, leaving a thicker shadow below.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Box(148, 196, 34, 22, 4)), "onyx", rim: 1.4, shade: 2), Part(Box(30, 34, 180, 168, 16), "steel", shade: 10, rim: 3),
        Detail(Part(Box(48, 52, 144, 132, 10), "sapphire", fill: Linear("#7AA8E8", "#3A5AB0", "#1E2E7A"), edge: 4, shade: 8)),
        Part(Disc(110, 118, 40), shade: 6), Detail(Part(Disc(110, 118, 26), "onyx", edge: 2, rim: 1.6, shade: 4)),
        Times(8, i => Line(Spoke(110, 118, 29, 36, 45 * i), "#8A3A00", 3)), Line("M110 118V98", "#FFE27A", 5),
        Part(Box(162, 96, 14, 46, 7), rim: 1.6, shade: 3), Each([(62, 66), (178, 66), (62, 170), (178, 170)],
            (x, y) => Circle(x, y, 5, "#14183A") + Circle(x, y - 1, 3.4, "#FFD65A")),
        Sparkle(70, 60, 15));
}
