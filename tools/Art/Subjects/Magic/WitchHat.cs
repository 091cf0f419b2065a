/*
 * Paints a pointed hat from back to front: bent cone with stars, ruby band, brim, then the buckle,
 * which has to follow band and brim to lie on top of them.
 */
namespace Art.Subjects.Magic;

sealed class WitchHat : ISubject
{
    /// <summary>
    /// The buckle is a 46 by 44 box less a 24 by 22 one, which leaves a frame 11 wide; both are
    /// turned by 3, or the frame would be uneven.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("72,168* 88,122 108,76 136,34 172,22 186,40* 166,44 156,64 166,118 174,168* 120,184"), "amethyst", shade: 12, rim: 2.8,
            marks: Each([(112, 120, 9), (146, 96, 6), (138, 60, 7), (100, 150, 5)], (x, y, r) => Fill(Star(x, y, 5, r, r * .46), "#FFE27A"))
                + Line(Thread("118,66 140,74 160,66"), "#35107A", 4, .6),
                gloss: Fill(Shape("84,146* 98,112 120,80* 106,118 98,152"), Gloss(.5, .06))),
        Part(Shape("70,146* 120,162 172,146* 178,174* 120,190 64,174*"), "ruby", shade: 4),
        Part(Shape("10,180 44,166* 120,190 196,166* 230,180 200,208 120,220 40,208"), "amethyst", shade: 8),
        Part(Box(98, 144, 46, 44, 6).Turned(3) - Box(109, 155, 24, 22, 3).Turned(3), shade: 3, rim: 2.2),
        Sparkle(178, 34, 18), Sparkle(70, 120, 12));
}
