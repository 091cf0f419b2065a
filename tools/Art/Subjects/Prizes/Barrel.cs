/*
 * Draws a wooden barrel, then lays two steel hoops and an emerald boss over the staves.
 */
namespace Art.Subjects.Prizes;

sealed class Barrel : ISubject
{
    /// <summary>
    /// The stave lines are matched about x = 120, 92 with 148 and 64 with 176, to suit the halved
    /// outline.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,28 166,32 194,76 200,122 192,170 166,210 120,216"), "wood", shade: 12, rim: 3,
            marks: Line("M92 28Q78 120 92 216M148 28Q162 120 148 216M64 40Q44 120 64 206M176 40Q196 120 176 206", "#4A1A05", 3)),
        Detail(Part(Shape("48,66* 120,78 192,66* 196,88* 120,100 44,88*"), "steel", edge: 3, rim: 2, shade: 4),
            Part(Shape("44,154* 120,168 196,154* 192,178* 120,190 48,178*"), "steel", edge: 3, rim: 2, shade: 4)),
        Detail(Part(Disc(120, 128, 24), shade: 4), Stone(120, 128, 11, "emerald")), Sparkle(74, 52, 14));
}
