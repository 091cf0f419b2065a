/*
 * Arranges paper cones around (120, 124), one for each entry in s_papers, then covers their inner
 * ends with a round body and a stone.
 */
namespace Art.Subjects.Feasts;

/// <summary>A paper star full of sweets.</summary>
sealed class Pinata : ISubject
{
    /// <summary>
    /// Position sets the angle, 72 * i, so five colours close the circle at 360 degrees. Another
    /// count needs another step in Draw.
    /// </summary>
    static readonly string[] s_papers = ["magenta", "lemon", "teal", "fire", "lime"];

    /// <summary>
    /// In the dash rings r is both the radius and the starting angle: the rings at 18 and 33 are
    /// offset by 15 degrees, half of the 30-degree step, so their dashes interleave.
    /// </summary>
    public static Drawing Draw() => Figure(
        Each(s_papers.Index(), (i, paper) => Cone(paper, 72 * i)),
        Part(Disc(120, 124, 50), "amethyst", fill: Radial((0, "#FFB8F8"), (.5, "#C03AE8"), (1, "#5A0AA0")).In(.4, .3, .8), shade: 8, rim: 3,
            marks: Each([18, 33], r => Times(12, i => Line(Spoke(120, 124, r, r + 9, 30 * i + r), "#fff", 4, .7)))),
        Detail(Stone(120, 124, 13, "amber")), Sparkle(92, 96, 16));

    static Drawing Cone(string paper, double turn)
    {
        // Both outlines are drawn pointing up and turned only at the end, together with the
        // painting.
        var (cone, tassel) = (Half("120,8* 134,44 166,92* 120,100"), Half("120,20* 130,-4 138,-16* 120,-20"));
        Drawing whole = Part(tassel, "rose", rim: 1.6, shade: 2, marks: Line("M112 -16L119 14M120 -18V14M128 -16L121 14", "#C01080", 2.4))
            + Part(cone, paper, shade: 5, marks: Each([36, 52, 68, 84], y => Line(Trails(12, i => $"M{72 + 8 * i} {y}l4 8l4 -8"), "#fff", 3, .8)));
        return Solid((cone + tassel).Turned(turn, (120, 124)), whole.Turned(turn, (120, 124)));
    }
}
