/*
 * Stacks a closed book as back cover, page block and front cover, each shifted up and left so that
 * the layers below show at the right and bottom. Metalwork and gems go on last.
 */
namespace Art.Subjects.Magic;

sealed class SpellBook : ISubject
{
    /// <summary>
    /// The page lines lie beyond the front cover's edges at x 190 and y 192, where paper is
    /// visible. The clasp, from x 170 to 210, bridges cover and pages.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(52, 46, 160, 172, 8), "amethyst", fill: Linear("#5A1CB0", "#1E0850"), shade: 4),
        Part(Box(54, 42, 152, 166, 6), "cream", rim: 1.6, shade: 6,
            marks: Times(5, i => Line($"M54 {192 + 3 * i}H206M{194 + 2.4 * i:0.#} 42V208", "#C89A5A", 1.2, .7))),
        Part(Box(34, 24, 156, 168, 10), "amethyst", shade: 12, gloss: Fill(Shape("60,84* 60,38 108,34* 84,50 70,88"), Gloss(.45, .05))),
        Detail(Part(Box(34, 24, 18, 168, 8), "amethyst", fill: Linear("#7A34E0", "#2A0A6A"), edge: 2, rim: 1.2, shade: 2)),
        Each([(160, 20), (160, 166)], (x, y) => Part(Box(x, y, 34, 30, 8), rim: 1.6, shade: 3)),
        Detail(Part(Disc(118, 108, 46), shade: 5), Part(Disc(118, 108, 36), "sapphire", edge: 2, shade: 5)),
        Detail(Part(Star(118, 109, 5, 31, 14), edge: 2.4, rim: 1.6, shade: 3), Stone(118, 110, 8)),
        Part(Box(170, 92, 40, 32, 8), shade: 4), Detail(Stone(190, 108, 7, "teal")), Sparkle(146, 60, 15), Sparkle(78, 162, 12));
}
