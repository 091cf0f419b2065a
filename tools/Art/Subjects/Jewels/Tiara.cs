/*
 * Cuts openings out of a mirrored steel crown, then sets pearls and gems on it.
 */
namespace Art.Subjects.Jewels;

sealed class Tiara : ISubject
{
    /// <summary>
    /// The pearl at x 120 is drawn once, because mirroring it would put a second on the same spot.
    /// In the bottom row d * d / 400.0 bends the line: offset 30 drops 2.25 and 60 drops 9, where
    /// integer division would lose the fraction.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,40* 132,92 150,120 164,72* 178,118 196,138 210,104* 222,176 214,196* 166,176 120,172")
            - Pair(Shape("132,150* 150,136 168,146 152,162*") + Shape("176,158* 190,148 204,162 194,174*")), "steel",
            fill: Linear("#FFFFFF", "#C8D4FF", "#7A88C8"), shade: 7, rim: 3),
        Each([(120, 42, 13), (164, 72, 10), (210, 104, 8)], (x, y, r) => x == 120 ? Pearl(x, y, r) : Twice(x, left => Pearl(left, y, r))),
        Part(Disc(120, 118, 25, 31), "steel", shade: 3), Detail(Gem(120, 118, 22, "sapphire")), Twice(164, x => Stone(x, 118, 9, 12, "sapphire")),
        Detail(Twice(206, x => Stone(x, 146, 7, "sapphire")), Each([-60, -30, 0, 30, 60], d => Stone(120 + d, 170 + d * d / 400.0, 6, "teal"))),
        Sparkle(142, 84, 16), Sparkle(60, 128, 13));
}
