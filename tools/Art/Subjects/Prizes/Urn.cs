/*
 * Draws a fired clay urn with two handles, dark bands and a zigzag.
 */
namespace Art.Subjects.Prizes;

sealed class Urn : ISubject
{
    /// <summary>
    /// The zigzag steps 14 across and swings between y 132 and 120, staying between the bands at
    /// 112 and 152. Dark lines behind the handles outline them.
    /// </summary>
    public static Drawing Draw() => Figure(
        Line(Pair(Thread("146,62 190,58 192,98 170,112")), "#3A0C04", 19),
            Part(Pair(Taper("146,62 188,60 190,96 168,110", [11, 11, 11, 11], 14)), "fire", rim: 1.8, shade: 2),
        Part(Half("120,40 148,44 142,72 178,104 184,146 156,192 142,204 120,206"), "fire", shade: 12, rim: 3,
            marks: Line("M50 112H190M46 152H194", "#3A0C04", 7)
                + Line("M52 132L66 120L80 132L94 120L108 132L122 120L136 132L150 120L164 132L178 120L192 132", "#FFE27A", 5)),
        Part(Box(84, 26, 72, 20, 9), "fire", shade: 3), Part(Box(82, 200, 76, 18, 6), "fire", shade: 3), Sparkle(80, 92, 15));
}
