/*
 * Draws a paw print with four claws, placing claws before toes so each toe hides its claw's base.
 */
namespace Art.Subjects.Jungle;

sealed class Claw : ISubject
{
    /// <summary>
    /// Lean moves only the claw's tip, so the first toe's tip lands at x 28 and the claws spread
    /// outwards.
    /// </summary>
    static readonly (double X, double Y, double Lean)[] s_toes = [(44, 116, -16), (92, 76, -5), (148, 76, 5), (196, 116, 16)];

    public static Drawing Draw() => Figure(
        Each(s_toes, toe =>
            Part(Shape(FormattableString.Invariant($"{toe.X - 13},{toe.Y - 14}* {toe.X + toe.Lean},{toe.Y - 64}* {toe.X + 13},{toe.Y - 14}*")), "cream")),
        Each(s_toes, toe => Part(Disc(toe.X, toe.Y, 27), "fire")),
        Part(Half("120,112 152,126 170,158 190,190 166,216 120,206"), "fire"),
        Sparkle(100, 144, 16));
}
