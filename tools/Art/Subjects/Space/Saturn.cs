/*
 * Draws a ringed planet by placing the ring both before and after the ball.
 */
namespace Art.Subjects.Space;

sealed class Saturn : ISubject
{
    public static Drawing Draw()
    {
        Drawing belts = Oval(120, 92, 90, 9, "#FFE0B0", opacity: .6) + Oval(120, 120, 92, 8, "#B8406A", opacity: .5)
            + Oval(120, 146, 88, 10, "#FFD0A0", opacity: .5);
        // The ring is one ellipse cut out of another; the line along it, 99 by 27, runs exactly
        // midway between 112 by 34 and 86 by 20.
        Outline ring = Disc(120, 124, 112, 34) - Disc(120, 124, 86, 20);
        Drawing front = Part(ring.Turned(-16, (120, 124)), shade: 4, rim: 2.4,
            marks: Line(Disc(120, 124, 99, 27).Turned(-16, (120, 124)), "#B86000", 3, .6));
        // The second copy of the ring is clipped to what lies below a slanting line, close to the
        // ring's own tilt, so its near side crosses in front of the planet.
        return Figure(front, Part(Disc(120, 120, 70), "coral",
            fill: Radial((0, "#FFF0C8"), (.4, "#FFAA6A"), (.75, "#E0507A"), (1, "#5A145A")).In(.38, .32, .8), shade: 9, rim: 2.8, marks: belts),
            Detail(front).Clipped(Fill("M0 128L240 62V240H0Z", "#000")), Sparkle(84, 66, 17), Sparkle(200, 60, 12), Sparkle(44, 176, 11));
    }
}
