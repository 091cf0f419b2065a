/*
 * Draws a red chili that narrows to width 0 at its lower left, then lays the green cap and stem
 * over its broad top.
 */
namespace Art.Subjects.Feasts;

sealed class Chili : ISubject
{
    /// <summary>
    /// The gloss is a slimmer taper along a similar curve, shifted 22 left and 4 down.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("150,58 178,100 166,158 110,196 40,212", [58, 66, 58, 40, 0], 18), "ruby", shade: 10, rim: 3,
            gloss: Fill(Taper("160,70 180,104 166,146 134,172", [0, 12, 12, 0], 10).Moved(-22, 4), "#fff", opacity: .7)),
        Part(Shape("116,52 126,36 150,32 174,42 184,62* 168,60 160,76 146,62 132,78 126,60 110,66*"), "emerald", shade: 5),
        Part(Taper("148,40 146,20 162,4", [16, 12, 13], 8), "emerald", shade: 3), Sparkle(96, 172, 13));
}
