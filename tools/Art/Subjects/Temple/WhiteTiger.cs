/*
 * Draws the tiger's face in white and blue with a ruby jewel, and hands over two clawed paws that
 * lie in front of it.
 */
namespace Art.Subjects.Temple;

sealed class WhiteTiger : ISubject
{
    public static Drawing Draw() => Tiger.Of("pearl", Linear("#FFFFFF", "#DCE2FF", "#A8B0E8"), Linear((0, "#fff", 0), (1, "#fff")), Aqua, "ruby",
        Part(Pair(Disc(194, 200, 38, 27)), "pearl", shade: 7, marks: Line(Pair(Thread("183,196 182,226") + Thread("205,196 206,226")), "#1C0712", 3.4))
        + Each([171, 194, 217], x => Part(Pair(Taper($"{x},208 {x + 1},226 {x - 6},246", [14, 11, 0], 8)), edge: 2.6, rim: 1.4, shade: 2)));
}
