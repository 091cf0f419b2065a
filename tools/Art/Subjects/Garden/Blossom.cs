/*
 * Draws a flowering branch with two twigs, leaves and three flowers that Flower scales from one
 * petal template.
 */
namespace Art.Subjects.Garden;

sealed class Blossom : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("14,206 90,160 196,150", [18, 14, 5], 12), "wood", shade: 4),
        Part(Taper("70,172 110,200 166,222", [12, 9, 3], 8), "wood", shade: 3), Leaf((186, 152), (230, 118), 24), Leaf((150, 218), (206, 226), 24),
        Flower(160, 190, .46), Flower(112, 102, 1.12), Flower(190, 62, .5), Sparkle(70, 60, 15), Sparkle(166, 118, 11));

    static Drawing Flower(double x, double y, double size)
    {
        // The template is drawn around (120, 118), so turning and scaling use that point and
        // moving comes last; moving first would leave the pivot behind.
        Outline petal = Half("120,118* 146,96 158,64 146,38* 134,42 120,50*");
        // Five petals at 72-degree steps close the ring. Edge and rim stay fixed while shade and
        // stamens follow size. Each dot at 29 * size caps a stamen ending at 28 * size.
        return Each([0, 72, 144, 216, 288], turn =>
            Part(petal.Turned(turn, (120, 118)).Scaled(size, size, (120, 118)).Moved(x - 120, y - 118), "rose",
            fill: Linear("#FFFFFF", "#FFD0EA", "#FF7AC0"), rim: 2, shade: 4 * size, edge: 2.6))
            + Times(10, i => Line(Spoke(x, y, 4 * size, 28 * size, 36 * i), "#C8186A", 2 * size)
                + Circle(Around(x, y, 29 * size, 36 * i), 3.6 * size, "#FFE27A")) + Part(Disc(x, y, 9 * size), edge: 2, shade: 2);
    }
}
