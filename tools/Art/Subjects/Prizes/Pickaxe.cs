/*
 * Draws a pickaxe with a wooden handle, a curved steel head and a jewelled collar.
 */
namespace Art.Subjects.Prizes;

sealed class Pickaxe : ISubject
{
    /// <summary>
    /// The collar comes after both because it covers the handle's upper end, at (178, 62), where it
    /// meets the head.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("178,62 120,132 56,214", [20, 22, 26], 10), "wood", shade: 5, marks: Line(Thread("172,74 116,138 62,206"), "#FFD8A0", 3, .5)),
        Part(Shape("20,96* 66,36 124,14 178,32 208,66 226,126 224,176* 196,128 170,98 142,76 104,64 62,72"), "steel", shade: 9, rim: 3,
            marks: Line(Thread("40,80 96,42 150,46 190,84 214,140"), "#fff", 4, .5)),
        Part(Polygon("132,52 160,30 198,66 176,94"), shade: 5), Detail(Stone(166, 62, 11)), Sparkle(94, 40, 16), Sparkle(214, 150, 12));
}
