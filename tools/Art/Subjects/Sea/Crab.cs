/*
 * Draws a red crab with raised claws and a grin. Legs, arms, claws and eye stalks come before the
 * body, which covers their roots; the mouth follows so that it stays visible.
 */
namespace Art.Subjects.Sea;

sealed class Crab : ISubject
{
    const string Ink = "#33021E";

    /// <summary>
    /// Limbs are described on the right and mirrored by Pair. Each leg has four points and four
    /// widths, the last 0 to end in a tip. Spots do the same through Twice, with r * .8 as the
    /// flatter radius: 8 gives 6.4.
    /// </summary>
    public static Drawing Draw() => Figure(
        Each(["152,176 186,176 204,196 206,222", "146,184 174,192 186,210 182,230", "158,166 198,158 220,172 228,198"], points =>
            Part(Pair(Taper(points, [17, 15, 11, 0], 12)), "fire", rim: 1.8, shade: 4)),
        Part(Pair(Taper("168,150 196,138 202,112 196,92", [20, 20, 18, 16], 12)), "ruby", shade: 4),
        Part(Pair(Shape("186,98 176,70 184,38 206,20* 200,48* 208,60* 226,36* 236,66 224,94 204,106")), "ruby", shade: 8, rim: 3,
            marks: Each([(194, 82, 6), (208, 88, 5), (218, 74, 4)], (right, y, r) => Twice(right, x => Circle(x, y, r, "#FFE0B0", opacity: .75)))),
        Part(Pair(Taper("138,118 142,98 142,84", [11, 10, 10], 8)), "fire", rim: 1.4, shade: 2), RoundEyes(143, 80, 17, "#8AF0FF", "#0A7AC8", Ink, 2),
        Part(Half("120,108 158,112 190,134 190,166 160,196 120,204"), "ruby", fill: Radial((0, "#FFB08A"), (.4, "#FF5A4A"), (.8, "#D81838"), (1, "#8A0A30"))
            .In(cx: .42, cy: .26, r: .8), shade: 9, rim: 3,
            marks: Each([(164, 134, 8), (176, 152, 6), (150, 124, 5)], (right, y, r) => Twice(right, x => Oval(x, y, r, r * .8, "#FFD08A", opacity: .7))),
            gloss: Oval(92, 126, 20, 8, Radial((0, "#fff", .9), (1, "#fff", .1)), -18)),
        Fill(Half("120,166* 144,158* 138,180 120,187"), "#5A0418", Ink, 2.6) + Fill(Half("120,166* 141,160* 136,169 120,173"), "#fff"),
        Sparkle(40, 40, 13), Sparkle(178, 122, 10));
}
