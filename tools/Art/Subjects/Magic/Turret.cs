/*
 * Draws one tower for Castle to place. Widths, roof and window scale with reach, half the wall's
 * width, while eaves and foot set the wall's height.
 */
namespace Art.Subjects.Magic;

/// <summary>A round tower with a lit window under a pointed roof.</summary>
static class Turret
{
    /// <summary>
    /// The cast applies to the height before the division, so a wall of 92 gets 5 course lines and
    /// the last stays above the foot. The roof peaks 2.6 reaches above the eaves, so eaves 68 and
    /// reach 24 put it at 5.6, near the canvas top.
    /// </summary>
    public static Drawing Draw(double x, double eaves, double reach, double foot, string wall, string roof) =>
        Part(Box(x - reach, eaves, 2 * reach, foot - eaves, 3), wall, fill: Pillar(wall), shade: 4,
            marks: Times((int)(foot - eaves) / 18, i => Line($"M{x - reach} {eaves + 18 * i + 18}q{reach} 6 {2 * reach} 0", Material.Of(wall).Dark, 2, .4)))
        + Fill(Shape(new(x - reach * .38, eaves + reach * 1.8, true), (x - reach * .36, eaves + reach), new(x, eaves + reach * .6, true),
            (x + reach * .36, eaves + reach), new(x + reach * .38, eaves + reach * 1.8, true)), Linear("#FFF8CC", "#FF9A1F"), "#1E1650", 3)
        + Part(Shape(new(x - reach * 1.4, eaves + 2, true), (x - reach * .55, eaves - reach), new(x, eaves - reach * 2.6, true),
            (x + reach * .55, eaves - reach),
            new(x + reach * 1.4, eaves + 2, true), (x, eaves + 8)), roof, shade: 5)
        + Part(Disc(x, eaves - reach * 2.5, 5.5), edge: 2.4, rim: 1.2, shade: 2);
}
