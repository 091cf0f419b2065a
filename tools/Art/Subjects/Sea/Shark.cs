/*
 * Draws a shark from the front: fins, then the body over them, then the mouth and eyes. Skin gives
 * fins and body the same look, and Tooth makes a single triangle for either jaw.
 */
namespace Art.Subjects.Sea;

sealed class Shark : ISubject
{
    const string Ink = "#061A33";

    public static Drawing Draw()
    {
        Outline jaw = Centred("M-46 16C-26 4 26 4 46 16C44 46 22 60 0 60C-22 60 -44 46 -46 16Z");
        // The upper teeth hang from a parabola that follows the top of the jaw: the first starts
        // near y = 133.9, the fourth near 127.6. The lower ones have a negative length and so
        // point up, the middle three shorter, which leaves more of the tongue showing.
        Drawing teeth = Times(8, i => Tooth(72 + 12 * i, 134.5 - 7 * (1 - Math.Pow((12 * i - 42) / 44.0, 2)), 16, "#fff"))
            + Times(7, i => Tooth(78 + 12 * i, 184, i is 2 or 3 or 4 ? -14 : -26, "#E8F4FF"));
        Drawing belly = Oval(120, 172, 52, 44, Radial((0, "#E8F6FF"), (.8, "#E8F6FF", .9), (1, "#E8F6FF", 0)));
        // The jaw serves twice, as the dark mouth and as the clip that keeps tongue and teeth
        // inside it.
        return Figure(
            Skin(Centred("M-6 -50C-2 -84 14 -98 30 -98C24 -82 24 -64 26 -46Z")),
            Skin(Pair(Centred("M50 14C80 22 96 44 98 66C76 58 58 56 40 48Z"))),
            Skin(Centred("M0 -66C30 -64 54 -36 60 0C66 36 44 72 0 74C-44 72 -66 36 -60 0C-54 -36 -30 -64 0 -66Z"), belly),
            Fill(jaw, "#4A0618", Ink, 3.4), (Oval(120, 172, 22, 10, "#FF5A7A") + teeth).Clipped(Fill(jaw, "#000")),
            FierceEyes(148, 110, 17, 11, -24, ink: Ink, slit: false), Twice(111, x => Oval(x, 84, 3, 2, Ink)));
    }

    /// <summary>
    /// The base is 12 wide with x at its left end, and the tip lies under or over its middle by the
    /// sign of the length.
    /// </summary>
    static Drawing Tooth(double x, double y, double length, string colour) =>
        Fill($"M{x:0.#} {y:0.#}L{x + 6:0.#} {y + length:0.#}L{x + 12:0.#} {y:0.#}Z", colour);

    static Drawing Skin(Outline outline, Drawing? marks = null) =>
        Part(outline, "sapphire", fill: Linear("#A8E0F8", "#4A8CC4", "#2A5A9A"), shade: 6, marks: marks);
}
