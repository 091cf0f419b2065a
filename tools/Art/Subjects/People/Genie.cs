/*
 * Paints a blue genie: robe, vest and earrings, then the shared ManFace with its own skin and
 * beard, and a turban on top.
 */
namespace Art.Subjects.People;

sealed class Genie : ISubject
{
    /// <summary>
    /// Each earring is a disc of 14 less one of 8. It comes before ManFace, whose ear reaches y =
    /// 134 and overlaps the ring's top at 132.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,160 150,176 200,186 218,226* 120,230"), "sapphire", shade: 8),
        Part(Pair(Shape("152,176* 190,180* 198,228* 144,230* 154,204")), "magenta", shade: 5),
        Part(Pair(Disc(176, 146, 14) - Disc(176, 146, 8)), edge: 2.4, rim: 1.4, shade: 2),
        ManFace.Draw(["#C8F0FF", "#5AB4FF", "#2A62E0"], "onyx", Part(Taper("120,170 120,194 130,212 144,208", [30, 24, 12, 0], 12), "onyx", shade: 3)),
        Part(Half("120,14 162,22 190,54 186,86 168,98* 146,82 120,76"), "pearl", shade: 8,
            marks: Line(Pair(Thread("120,72 150,48 176,38") + Thread("130,76 162,66 190,64") + Thread("120,56 134,32 150,20")), "#8A86D0", 3.4, .8)),
        Part(Taper("120,54 118,20 132,-4 152,-6", [10, 26, 18, 0], 12), "magenta", shade: 4), ForeheadJewel(58, 11), Sparkle(70, 44, 14));
}
