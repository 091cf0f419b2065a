/*
 * Paints a mermaid through Lady, with tiara, starfish, shells and pearls summed into the crown, so
 * that even the two shells at the breast lie over the gown.
 */
namespace Art.Subjects.People;

sealed class Mermaid : ISubject
{
    public static Drawing Draw() => new Lady(["#D8FFF0", "#3FE8C8", "#0A9AA8", "#0A4A7A"], "amethyst", ["#FFE0B0", "#F08A3A", "#8A3A0A"],
        "#0A6A7A").Draw(
        Part(Shape("74,86* 120,62 166,86* 160,98 120,78 80,98"), shade: 3) + Star(160, 74, 24) + Detail(Shell(84, 84, 26, 5, 130))
            + Detail(Pearl(120, 70, 8)) + Detail(Twice(98, x => Pearl(x, 78, 5)))
        + Detail(Shell(92, 214, 30, 5, 140), Shell(148, 214, 30, 5, 140)) + Sparkle(54, 130, 12) + Sparkle(188, 50, 13));

    /// <summary>
    /// Ten points 36 degrees apart alternate between r and half of r, which gives five arms; r = 24
    /// yields 24 and 12.
    /// </summary>
    static Drawing Star(double x, double y, double r) =>
        Part(Shape([.. Enumerable.Range(0, 10).Select(i => Around(x, y, i % 2 == 0 ? r : r * .5, 36 * i))]), "fire", rim: 2, shade: 3)
        + Circle(x, y, 4, "#FFF3B0");
}
