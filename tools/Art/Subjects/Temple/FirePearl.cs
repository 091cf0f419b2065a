/*
 * Draws a glowing teal ball in front of three flames, with two white curls on its surface and a
 * sparkle at its upper left.
 */
namespace Art.Subjects.Temple;

sealed class FirePearl : ISubject
{
    /// <summary>
    /// Runs from pale yellow to red; both flame calls share it, so the flames keep the same
    /// colours.
    /// </summary>
    static readonly string[] s_fire = ["#FFF9C0", "#FFE06A", "#FF9A1F", "#F0402E"];

    public static Drawing Draw()
    {
        Drawing swirl = Line(Thread("90,134 100,108 124,110 130,130 116,138 108,126"), "#fff", 6.5, .7)
            + Line(Thread("146,104 150,124 138,142"), "#fff", 5.5, .55);
        // The middle flame has a call of its own after the other two, so that it lies over them.
        return Figure(
            Flames([(88, 106, 46, -24), (44, 104, 48, -20)], y: 120, start: 38, colours: s_fire),
            Flames([(0, 100, 48, 0)], y: 120, start: 38, colours: s_fire),
            Part(Disc(120, 120, 56), "teal", edge: 5, shade: 7, rim: 3, marks: swirl,
                fill: Radial((0, "#F4FFFD"), (.28, "#7CF6EA"), (.66, "#14A0D0"), (1, "#10308E")).In(cy: .66, r: .68),
                gloss: Fill(Shape("76,106* 90,82 120,71 150,82 164,106* 120,94"), Linear((0, "#F0FFFF", .95), (1, "#8CF4FF", .12)))),
            Sparkle(94, 86, 17));
    }
}
