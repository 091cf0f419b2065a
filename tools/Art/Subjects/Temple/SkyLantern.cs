/*
 * Draws three paper lanterns floating in a glow, two small and distant ones first and the large
 * one in front, all by the same method.
 */
namespace Art.Subjects.Temple;

sealed class SkyLantern : ISubject
{
    public static Drawing Draw() => Figure(Halo(120, 130, 116, "#FFB020", .7), Paper(30, 60, .36, -10), Paper(210, 168, .34, 10), Paper(120, 120, 1, 5),
        Sparkle(208, 50, 15), Sparkle(34, 176, 12));

    static Drawing Paper(double x, double y, double size, double turn)
    {
        // Placing an outline does not scale its strokes, so their widths are multiplied by size
        // here: a rim of 2.6 becomes .936 at .36.
        return Part(Place(Half("120,14 166,24 192,62 184,130 162,204* 120,212")), "fire", shade: 0, rim: 2.6 * size,
                fill: Radial((0, "#FFFFE0"), (.3, "#FFE06A"), (.65, "#FF9A1F"), (1, "#E8303C")).In(cy: .85, r: .9),
                marks: Line(Place(Pair(Thread("124,14 158,62 146,206"))), "#C8400A", 3 * size, .5)
                    + Fill(Place(Star(120, 96, 5, 32, 15)), "#D81840", opacity: .85))
            + Part(Place(Disc(120, 206, 44, 13)), "ruby", fill: "#8A2404", shade: 0, rim: 2 * size)
            + Fill(Place(Half("120,164* 134,194 131,208 120,213")), Linear("#FFFFFF", "#FFE23A"), "#FF7A14", 2.4 * size);

        // Moving comes last, so the shift is neither scaled nor turned.
        Outline Place(Outline outline) => outline.Scaled(size).Turned(turn).Moved(x - 120, y - 120);
    }
}
