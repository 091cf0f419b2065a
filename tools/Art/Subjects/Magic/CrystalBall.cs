/*
 * Sets a glowing ball on a jewelled stand. The stand is listed first, and the ball, reaching down
 * to y 186, covers the collar's upper edge so that it looks seated.
 */
namespace Art.Subjects.Magic;

sealed class CrystalBall : ISubject
{
    public static Drawing Draw()
    {
        // The wisps and stars are marks of the ball, so they belong to it and not to the layers
        // above.
        Drawing mist = Line(Thread("80,118 96,84 130,82 148,106 132,126 112,116"), "#fff", 8, .55)
            + Line(Thread("158,80 170,112 150,142 118,148"), "#FFB0F8", 7, .55) + Fill(Star(104, 128, 5, 11, 5), "#FFF9B0")
            + Fill(Star(150, 70, 5, 8, 3.6), "#FFF9B0");
        // The ball's gradient is centred low, at .66, which puts the glow beneath the mist, while
        // the gloss fades from .9 to .08 across the top.
        return Figure(
            Part(Half("120,170 170,168* 190,196 202,218* 120,224"), shade: 7),
            Part(Shape("56,164* 120,186 184,164* 178,186 120,202 62,186"), "amethyst", shade: 4),
            Part(Disc(120, 104, 82), "amethyst", edge: 4, shade: 9, rim: 3, marks: mist,
                fill: Radial((0, "#FFE8FF"), (.3, "#E088FF"), (.66, "#8A34E0"), (1, "#2A0A7A")).In(cy: .66, r: .7),
                gloss: Fill(Shape("56,86* 76,46 120,30 164,46 184,86* 120,62"), Linear((0, "#fff", .9), (1, "#fff", .08)))),
            Detail(Stone(120, 206, 9, "teal"), Twice(84, x => Stone(x, 204, 6))), Sparkle(72, 54, 20), Sparkle(176, 134, 12));
    }
}
