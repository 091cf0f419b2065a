/*
 * Draws a drum on a field whose upright axis is x = 120, from the body through its bands and cream
 * head to the sticks.
 */
namespace Art.Subjects.Temple;

sealed class Drum : ISubject
{
    /// <summary>
    /// The sticks are written out twice, mirrored by x to 240 - x (24, 62, 100 against 216, 178,
    /// 140), so change both together.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,70 196,84* 214,136 194,196* 120,218"), "ruby", shade: 12, rim: 3),
        Detail(Part(Shape("42,184* 120,204 198,184* 192,200* 120,220 48,200*"), edge: 2.6, shade: 4),
            Part(Shape("42,86* 120,110 198,86* 205,104* 120,130 35,104*"), edge: 2.6, shade: 4)),
        Part(Disc(120, 82, 78, 32), "cream", shade: 6),
        Detail(Part(Disc(120, 165, 25), shade: 4), Stone(120, 165, 12, "emerald"), Part(Disc(62, 150, 9), shade: 2), Part(Disc(178, 150, 9), shade: 2)),
        Part(Taper("24,22 62,46 100,72", [9, 10, 11], 6, true), "wood", shade: 3), Part(Disc(100, 72, 13), "ruby", shade: 4),
        Part(Taper("216,22 178,46 140,72", [9, 10, 11], 6, true), "wood", shade: 3), Part(Disc(140, 72, 13), "ruby", shade: 4),
        Sparkle(52, 124, 13));
}
