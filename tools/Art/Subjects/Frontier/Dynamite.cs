/*
 * Draws three tied sticks of dynamite with a burning fuse, whose lower end the sticks cover.
 */
namespace Art.Subjects.Frontier;

sealed class Dynamite : ISubject
{
    /// <summary>
    /// The sticks are listed left, right, middle, so the middle one lies in front. Boxes, marks and
    /// lettering all take the same 14-degree turn; changing one alone would tilt it off the others.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("138,66 142,34 166,22 190,34", [8, 7], 12), "cream", edge: 2.4, rim: 0, shade: 0),
        Each([(44, 70), (140, 70), (92, 60)], (x, top) => Part(Box(x, top, 48, 160, 14).Turned(14), "ruby", fill: Pillar("ruby"), shade: 5,
            marks: Fill(Disc(x + 24, top + 9, 19, 8).Turned(14), "#FFDDB0") + Line(Thread((x + 12, top + 26), (x + 12, top + 146)).Turned(14), "#fff", 5, .5))),
        Part(Box(38, 120, 156, 58, 8).Turned(14), shade: 5, marks: Words("TNT", 116, 167, 50, "#4A1204").Turned(14, (120, 120))),
        Halo(196, 36, 50, "#FFB020"), Part(Star(196, 36, 9, 33, 15), "lemon", fill: Radial("#FFFFFF", "#FFE23A", "#FF7A14"), edge: 2, rim: 0, shade: 0),
        Sparkle(196, 36, 20));
}
