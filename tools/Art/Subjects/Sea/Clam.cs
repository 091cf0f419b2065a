/*
 * Draws an open clam full of coins, stones and a pearl. The lower shell comes last but for a
 * sparkle, so it covers the treasure's bottom edge.
 */
namespace Art.Subjects.Sea;

sealed class Clam : ISubject
{
    public static Drawing Draw()
    {
        Outline lower = Centred("M-72 14C-58 26 -44 16 -36 24C-26 32 -12 20 0 28C12 20 26 32 36 24C44 16 58 26 72 14C74 44 40 64 0 64C-40 64 -74 44 -72 14Z");
        // Ribs converge downward: x = 54 runs from 174 through control 163 to 132.
        Drawing ribs = Each([-54, -36, -18, 0, 18, 36, 54],
            x => Line($"M{120 + x} 130Q{120 + x * .8:0} 164 {120 + x * .22:0} 190", "#8A1F6A", 3, .75));
        // The remainder varies coin tilt from place to place: x = 76 gives 532 % 24 - 12 = -8.
        return Figure(
            Shell(120, 150, 102, 9, 190), Halo(120, 112, 60, "#FFF0D0"),
            Each([(76, 126), (164, 126), (92, 116), (148, 116), (66, 136), (174, 136), (90, 138), (150, 138)],
                (x, y) => Coin(x, y, 15, x * 7 % 24 - 12, .6)),
            Pearl(120, 112, 26),
            Each([104, 136], x => Coin(x, 142, 14, x / 9.0 - 13, .6)),
            Stone(80, 138, 7), Stone(160, 138, 7, "teal"),
            Part(lower, "magenta", edge: 6, shade: 7, rim: 3, fill: Linear("#FFD0E0", "#FF7FA6", "#A02A8A"), marks: ribs),
            Sparkle(140, 92, 14));
    }
}
