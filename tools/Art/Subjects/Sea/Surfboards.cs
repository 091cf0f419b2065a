/*
 * Draws three surfboards standing in a wave before a round sun. The two outer boards come first,
 * so the upright one covers where they cross. The wave and its foam follow and hide the tails.
 */
namespace Art.Subjects.Sea;

sealed class Surfboards : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 110, 84), "amber", fill: Linear("#FFF68A", "#FF9A1F"), shade: 0), Board(-27, "teal", "#FFFFFF"), Board(27, "magenta", "#FFE23A"),
        Board(0, "ruby", "#FFFFFF"),
        Part(Half("120,192 146,180 172,188 200,172 226,158* 220,196 186,224 120,232"), "sapphire", shade: 8,
            marks: Line(Pair(Thread("130,212 160,208 196,200")), "#E4F4FF", 4, .7)),
        Each([(120, 192, 12), (142, 183, 13), (166, 186, 11), (188, 178, 12), (210, 166, 10)],
            (right, y, r) => Twice(right, x => Part(Disc(x, y, r), "pearl", edge: 1.6, rim: 0, shade: 3))),
        Sparkle(106, 44, 15), Sparkle(200, 64, 11));

    /// <summary>
    /// The board is laid out upright and then turned about (120, 222), near its tail, so boards
    /// with different turns fan out from one spot. Outline, stripes and star must all take the same
    /// turn and pivot, or the markings would slide off the board.
    /// </summary>
    static Drawing Board(double turn, string material, string stripe) =>
        Part(Half("120,4* 144,50 151,120 140,210* 120,212").Turned(turn, (120, 222)), material, shade: 6,
        marks: Fill(Pair(Box(125, 0, 7, 220)).Turned(turn, (120, 222)), stripe, opacity: .9)
            + Fill(Star(120, 94, 5, 23, 11).Turned(turn, (120, 222)), "#FFE23A", "#4A1204", 2.4));
}
