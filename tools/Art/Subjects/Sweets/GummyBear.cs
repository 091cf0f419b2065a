/*
 * Draws a gummy bear from overlapping pieces of one red jelly, with the head over ears and trunk
 * and the face last.
 */
namespace Art.Subjects.Sweets;

sealed class GummyBear : ISubject
{
    const string Ink = "#4A0A1E";

    public static Drawing Draw()
    {
        return Figure(Gel(Pair(Disc(158, 34, 20))), Gel(Pair(Disc(164, 206, 27, 24))), Gel(Half("120,88 164,100 180,146 170,190 140,212 120,214")),
            Gel(Pair(Taper("156,118 186,132 178,156", [32, 34, 32], 8, blunt: true))),
            Gel(Disc(120, 66, 52, 46)), RoundEyes(138, 60, 8.5, "#FFB0A0", "#A01030", Ink, 1),
            Detail(Part(Disc(120, 82, 17, 13), "coral", edge: 0, rim: 1.6, shade: 3)), Oval(120, 76, 6, 4.4, Ink),
            Line("M112 88Q120 95 128 88", Ink, 3), Sparkle(84, 40, 12), Sparkle(96, 130, 11));

        // Each piece gets its own gradient with the light placed low, at .7 of its height, so the
        // pieces stay distinct where they overlap though the colours are the same.
        static Drawing Gel(Outline shape) => Part(shape, "ruby", fill: Radial((0, "#FFC0B0"), (.45, "#FF5A6A"), (1, "#C8143E")).In(cy: .7, r: .75),
            shade: 6, rim: 3);
    }
}
