/*
 * Paints a glowing moon with craters, two towers in front of it and a cloud bank. The cloud comes
 * after the towers, so that it covers their lower ends.
 */
using Art.Subjects.Magic;

namespace Art.Subjects.Night;

sealed class MoonTower : ISubject
{
    /// <summary>
    /// The five puffs are summed into one outline before Part sees them, so the cloud has a single
    /// fill and no edges between puffs.
    /// </summary>
    public static Drawing Draw() => Figure(
        Halo(120, 104, 118, "#FFF0B0", .6),
        Part(Disc(120, 104, 94), "lemon", fill: Radial("#FFFFF0", "#FFF0A8", "#FFC85A"), shade: 6,
            marks: Each([(56, 84, 14), (182, 70, 11), (188, 124, 15), (62, 134, 8)], (x, y, r) => Circle(x, y, r, "#E8A83C", opacity: .5))),
        Turret.Draw(160, 142, 17, 216, "steel", "amethyst"), Turret.Draw(118, 84, 30, 220, "steel", "amethyst"),
        Part(Outline.Sum(new[] { (50, 208, 22), (84, 206, 26), (124, 214, 22), (162, 208, 26), (194, 212, 19) }
            .Select(puff => Disc(puff.Item1, puff.Item2, puff.Item3))),
            "amethyst", fill: Linear("#F8E8FF", "#A47CF2"), rim: 0, shade: 0),
        Sparkle(120, 8, 15), Sparkle(206, 40, 12));
}
