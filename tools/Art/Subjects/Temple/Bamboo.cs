/*
 * Draws a bundle of three bamboo canes tied with a red band. Three leaves come before the canes
 * and three after, which gives depth, and the band goes over the canes near the foot. Cane builds
 * one stem from equal joints.
 */
namespace Art.Subjects.Temple;

sealed class Bamboo : ISubject
{
    public static Drawing Draw() => Figure(
        Leaf((84, 62), (22, 34), 26, "lime"), Leaf((160, 70), (226, 50), 28, "lime"), Leaf((66, 130), (8, 122), 24, "lime"),
        Cane(78, 42, 184, -9), Cane(162, 56, 170, 9), Cane(120, 10, 216, 0),
        Leaf((132, 58), (190, 16), 26, "emerald"), Leaf((108, 122), (48, 86), 26, "emerald"), Leaf((134, 150), (204, 132), 28, "emerald"),
        Part(Half("120,164 180,160 186,186 120,192"), "ruby", rim: 2, shade: 4), Part(Disc(120, 177, 17), shade: 4), Detail(Stone(120, 177, 10, "teal")),
        Sparkle(94, 34, 14));

    /// <summary>
    /// The cane leans about (x, 226), so top and length must add up to 226 for its foot to stay in
    /// place, as 42 + 184, 56 + 170 and 10 + 216 do.
    /// </summary>
    static Drawing Cane(double x, double top, double length, double lean)
    {
        double piece = length / 4;
        // One joint, 38 wide at its ends and 30 between them. Its rounded ends reach past the
        // joint, so each copy overlaps the one above and no gap shows.
        Outline cane = Shape((x - 19, top + 2), (x, top - 4), (x + 19, top + 2), (x + 15, top + piece * .3), (x + 15, top + piece * .75), (x + 19, top + piece),
            (x, top + piece + 5), (x - 19, top + piece), (x - 15, top + piece * .75), (x - 15, top + piece * .3));
        return Times(4, i => Part(cane.Moved(0, piece * i).Turned(lean, (x, 226)), "lime", fill: Across("#D8FF7A", "#7CDB1E", "#2F8A12"), edge: 2.6,
            shade: 4));
    }
}
