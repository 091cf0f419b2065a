/*
 * Draws a robot's head and shoulders, with the antenna and ears first so that the head covers
 * their inner ends.
 */
namespace Art.Subjects.Space;

sealed class Robot : ISubject
{
    /// <summary>
    /// The antenna is an 11 wide dark line under a 5 wide pale one, which leaves a dark edge of 3
    /// on either side. The eyes are stacked from glow to pupil, so their order must stay. The
    /// mouth's four bars are 9 wide and 16 apart, with dark gaps of 7.
    /// </summary>
    public static Drawing Draw() => Figure(
        Line("M120 20V58", "#14183A", 11), Line("M120 20V58", "#C8D4FF", 5), Part(Disc(120, 16, 13), "fire", rim: 2, shade: 3),
        Part(Pair(Box(192, 96, 30, 56, 10)), "fire", shade: 5), Part(Half("120,52 186,56 200,84 200,160 184,186 120,190"), "steel", shade: 10, rim: 3.4,
            gloss: Fill(Shape("56,100* 60,72 96,64* 76,80 68,104"), "#fff", opacity: .8)),
        Detail(Part(Box(58, 82, 124, 58, 22), "onyx", fill: Linear("#0A1A5A", "#1A3A9A"), edge: 4, rim: 0, shade: 5),
            Twice(148, x => Halo(x, 111, 26, "#5AF0FF", .9) + Circle(x, 111, 14, Radial("#FFFFFF", "#5AF0FF")) + Circle(x, 111, 5, "#0A2A6A")),
            Part(Box(84, 152, 72, 20, 8), "onyx", edge: 3, rim: 0, shade: 0), Each([96, 112, 128, 144], x => Rect(x - 5, 156, 9, 12, 2, "#8AFFF0"))),
        Part(Half("120,194 168,196 190,214 186,236 120,238"), "sapphire", shade: 6), Detail(Stone(120, 216, 11, "amber")), Sparkle(178, 70, 15));
}
