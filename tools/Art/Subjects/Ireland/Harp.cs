/*
 * Draws a harp whose dark backing and strings come before the three frame pieces, so the frame
 * hides the string ends. Studs and gems go on last.
 */
namespace Art.Subjects.Ireland;

sealed class Harp : ISubject
{
    public static Drawing Draw()
    {
        // Strings step 13 to the right while the top falls along a curve and the bottom rises in a
        // straight line. String 0 runs from y 58 to 196 at x 84, string 7 from 97.2 to 115.5 at x
        // 175.
        Drawing strings = Times(8, i => Line($"M{84 + 13 * i} {58 + 3.2 * i * i / 4:0.#}V{196 - 11.5 * i:0.#}", "#FFF9D0", 2.6));
        return Figure(
            Fill("M78 48L196 92L84 206Z", "#4A1204", opacity: .35), strings,
            Part(Taper("70,44 62,120 74,212", [26, 22, 26], 12), shade: 5,
                marks: Times(5, i => Line($"M52 {76 + 26 * i}L88 {68 + 26 * i}", "#B86000", 3, .6))),
            Part(Taper("84,208 138,172 190,108", [24, 24, 20], 12), shade: 5),
            Part(Taper("60,48 104,36 142,62 180,76 206,66 202,40 184,44", [22, 24, 20, 20, 18, 13, 8], 18, blunt: true), shade: 5),
            Part(Disc(76, 214, 17), shade: 4), Detail(Stone(76, 214, 7, "emerald"), Stone(70, 48, 9, "emerald"), Stone(190, 104, 6, "emerald")),
            Sparkle(148, 50, 16), Sparkle(60, 120, 11));
    }
}
