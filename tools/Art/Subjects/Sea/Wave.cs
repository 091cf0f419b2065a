/*
 * Draws a breaking wave with foam along its crest and foot. Draw lays down the blue water first,
 * then two runs of foam, loose drops and a sparkle. Foam merges its discs into a single outline,
 * then shades each bubble again on top, so the run has one edge but still looks round in its
 * parts.
 */
namespace Art.Subjects.Sea;

sealed class Wave : ISubject
{
    /// <summary>
    /// Bubbles within a run must overlap to merge: the first two, at (204, 72) and (188, 58), are
    /// about 21 apart while their radii come to 20, so they are joined only through the later ones
    /// or by the width of the edge. Later bubbles are shaded over earlier ones, so the order of the
    /// list also decides which looks nearest.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("16,208* 60,186 110,178 128,146 110,118 78,116 56,134* 44,92 76,44 138,30 196,66 222,136 222,208*"), "sapphire", shade: 12, rim: 3,
            fill: Linear("#7AF0FF", "#1E9CF0", "#1238C0"),
            marks: Line("M92 82Q150 66 164 128Q168 176 120 200M120 58Q190 70 194 150Q194 184 176 206", "#C8F8FF", 5, .7)),
        Foam((204, 72, 8), (188, 58, 12), (168, 46, 15), (146, 50, 11), (144, 36, 16), (118, 50, 13), (118, 32, 18), (92, 60, 13), (92, 42, 18), (76, 78, 13),
            (68, 58, 18), (66, 98, 11), (52, 80, 18), (60, 116, 10), (46, 102, 15), (50, 122, 12), (62, 132, 8), (74, 136, 4)),
        Foam((106, 208, 8), (90, 202, 12), (70, 198, 15), (50, 194, 13), (34, 200, 14), (18, 206, 10)),
        Detail(Each([(28, 142, 5), (38, 158, 4), (22, 166, 3), (48, 172, 5), (86, 146, 4)], (x, y, r) => Circle(x, y, r, "#E0F8FF"))),
        Sparkle(196, 104, 13));

    /// <summary>Bubbles that have run into one another: an edge goes round them all.</summary>
    static Drawing Foam(params (double X, double Y, double R)[] bubbles) =>
        Part(Outline.Sum(bubbles.Select(bubble => Disc(bubble.X, bubble.Y, bubble.R))), "sapphire", fill: "#fff", edge: 2.4, shade: 0, rim: 0,
            gloss: Each(bubbles, (x, y, r) => Circle(x, y, r, Radial((0, "#FFFFFF"), (.6, "#FAFEFF"), (1, "#BCE2F8")).In(cx: .45, cy: .32, r: .8))));
}
