/*
 * Piles three gold bars, two below and one on top, with the upper bar listed last so that it
 * covers the others.
 */
namespace Art.Subjects.Jewels;

sealed class GoldBars : ISubject
{
    public static Drawing Draw()
    {
        return Figure(Halo(120, 130, 110, "#FFD23A", .7), Bar(16, 150), Bar(116, 150), Bar(66, 84), Sparkle(100, 90, 19), Sparkle(48, 158, 12),
            Sparkle(190, 162, 14));

        // A bar is 108 wide at the foot and 80 at the top. The upper bar's foot, at 84 + 58 = 142,
        // falls inside the lower bars' top faces, which span 132 to 150, so it appears to rest on
        // them.
        static Drawing Bar(double x, double y) => Part(Polygon((x + 14, y), (x + 94, y), (x + 108, y + 58), (x, y + 58)),
            fill: Linear("#FFE27A", "#FFB01F", "#C86E06"), shade: 6, rim: 2.4)
            + Part(Polygon((x + 14, y), (x + 94, y), (x + 84, y - 18), (x + 24, y - 18)), fill: Linear("#FFFBD8", "#FFE27A"), rim: 1.6, shade: 0)
                + Detail(Part(Box(x + 30, y + 17, 48, 24, 6), fill: Linear("#E08A10", "#FFC93C"), edge: 2, rim: 1, shade: 2));
    }
}
