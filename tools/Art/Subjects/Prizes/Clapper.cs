/*
 * Draws a film clapperboard with a green play button and a coin.
 */
namespace Art.Subjects.Prizes;

/// <summary>Pays for a video that somebody watches.</summary>
sealed class Clapper : ISubject
{
    /// <summary>
    /// Each stripe moves 46 right and 12 up from the last, close to the stick's own slope of 48 in
    /// 180, so the stripes keep level with it.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(28, 92, 184, 122, 12), "onyx", shade: 9, rim: 3), Part(Polygon("24,74 204,26 214,62 34,110"), "pearl", shade: 4,
            marks: Each([0, 1, 2, 3],
                i => Fill($"M{42 + 46 * i} {70 - 12 * i}L{64 + 46 * i} {64 - 12 * i}L{52 + 46 * i} {106 - 12 * i}L{30 + 46 * i} {112 - 12 * i}Z", "#2A1C60"))),
        Part(Disc(120, 156, 42), "emerald", shade: 6), Detail(Part(Shape("106,134* 144,156* 106,178*"), "pearl", edge: 2.4, rim: 0, shade: 2)),
            Coin(186, 196, 27), Sparkle(56, 118, 13));
}
