/*
 * Stacks a green hat from crown to band to brim, each overlapping the one before, then adds a
 * buckle and a clover whose outline comes from the Classic subjects.
 */
using Art.Subjects.Classic;

namespace Art.Subjects.Ireland;

sealed class LuckyHat : ISubject
{
    /// <summary>
    /// The buckle is one box minus a smaller one, leaving a frame 11 wide on all four sides. The
    /// hole shows the band behind it, so the band must be listed earlier.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,34 164,38 180,46* 172,100 178,158* 120,170"), "emerald", shade: 12, fill: Linear("#7AF08A", "#1FA84A", "#06603A"),
            gloss: Fill(Shape("72,56* 86,46 98,46* 88,90 90,130* 78,100"), Gloss(.5, .08))),
        Part(Shape("62,120* 120,134 178,120* 180,160* 120,174 60,160*"), "onyx", shade: 4, rim: 1.4),
        Part(Shape("14,158 34,148* 120,174 206,148* 226,158 204,190 120,208 36,190"), "emerald", shade: 8,
            fill: Linear("#7AF08A", "#1FA84A", "#06603A")),
        Part(Box(96, 122, 48, 46, 6) - Box(107, 133, 26, 24, 3), shade: 3, rim: 2.4), Part(Clover.Leaf(172, 74, .36), "lime", rim: 2, shade: 3),
        Sparkle(72, 58, 15), Sparkle(150, 118, 10));
}
