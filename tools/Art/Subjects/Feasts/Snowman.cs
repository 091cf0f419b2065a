/*
 * Stacks a snowman from back to front: arms, body, head, face, scarf, buttons and hat.
 */
namespace Art.Subjects.Feasts;

sealed class Snowman : ISubject
{
    const string Ink = "#141A44";

    /// <summary>
    /// The two arms are written out as mirror images, x against 240 - x (164 and 76, 202 and 38,
    /// 226 and 14), so an edit to one needs the same edit to the other. They come first so that the
    /// body covers their inner ends. The hat brim comes last because it spans y 54 to 68 and hides
    /// the lower edges of the crown at 62 and the band at 57.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("164,138 202,118 226,90", [9, 8, 5], 6), "wood", rim: 1.2, shade: 0),
        Part(Taper("76,138 38,118 14,90", [9, 8, 5], 6), "wood", rim: 1.2, shade: 0),
        Part(Disc(120, 174, 62, 54), "pearl", fill: Radial((0, "#FFFFFF"), (.6, "#E0ECFF"), (1, "#9AB8F0")).In(.42, .3, .8), shade: 9),
        Part(Disc(120, 94, 46, 44), "pearl", fill: Radial((0, "#FFFFFF"), (.6, "#E0ECFF"), (1, "#9AB8F0")).In(.42, .3, .8), shade: 7),
        Twice(104, x => Circle(x, 86, 6, Ink) + Circle(x - 2, 84, 2, "#fff")),
        Part(Shape("116,94* 122,106* 168,112*"), "fire", edge: 2.4, rim: 1.4, shade: 2),
        Each([(98, 110), (106, 117), (118, 120), (130, 118)], (x, y) => Circle(x, y, 3, Ink)),
        Part(Shape("74,118* 120,138 166,118* 170,138 120,156 70,138*"), "ruby", shade: 4),
        Part(Shape("138,134* 164,130 172,180* 146,184*"), "ruby", shade: 4, marks: Line("M144 172L170 168", "#fff", 4, .8)),
        Each([164, 186], y => Circle(112, y, 6, Ink)),
        Part(Box(84, 16, 72, 46, 6), "onyx", shade: 5), Detail(Part(Box(84, 44, 72, 13, 0), "emerald", edge: 2, rim: 0, shade: 0)),
        Part(Box(62, 54, 116, 14, 7), "onyx", shade: 3));
}
