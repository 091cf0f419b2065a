/*
 * Draws a coral megaphone with a dark grip, a ruby mouth and a steel end piece.
 */
namespace Art.Subjects.Prizes;

sealed class Megaphone : ISubject
{
    /// <summary>
    /// The end piece turns about its own centre, (35, 132), by the mouth's -8 tilt.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("92,150 102,186 112,212", [24, 24, 22], 8), "onyx", shade: 4),
            Part(Shape("34,104* 92,84* 184,28* 206,176* 102,152 50,158*"), "coral", shade: 10, rim: 3,
            marks: Fill("M88 80L112 72L122 160L96 158Z", "#FFF0E0")),
        Part(Disc(194, 102, 20, 78, -8), "ruby", fill: Across("#8A0A2E", "#E0304E"), shade: 4),
            Part(Box(22, 106, 26, 52, 10).Turned(-8, (35, 132)), "steel", shade: 4), Sparkle(150, 64, 14));
}
