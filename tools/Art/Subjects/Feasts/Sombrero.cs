/*
 * Draws a wide hat: brim, crown with a starred band, then lime pompoms along the brim's front
 * edge.
 */
namespace Art.Subjects.Feasts;

sealed class Sombrero : ISubject
{
    /// <summary>
    /// Formulas bend the decorations to the hat. Stars rise from y 128 at the centre to 121.28 at x
    /// 78. Pompoms follow a cubic curve: y 198 at x 120, about 185.8 at x 58 and 158 at x 28.
    /// Writing 92.0 keeps that division fractional.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,118 190,126 222,96 236,112 226,162 176,192 120,198"), "amber", fill: Linear("#FFE27A", "#F0A02A", "#A85206"), shade: 10, rim: 3,
            marks: Line("M14 130C34 176 78 186 120 186S206 176 226 130", "#E0184A", 9)),
        Part(Half("120,28 148,34 162,70 174,134* 120,154"), "amber", fill: Linear("#FFF0A0", "#F8B43A", "#C87010"), shade: 8,
            marks: Fill("M60 104Q120 128 180 104V136Q120 162 60 136Z", "#E0184A") + Line("M60 104Q120 128 180 104M60 134Q120 160 180 134", "#FFF3B0", 4)
                + Each([78, 99, 120, 141, 162], x => Fill(Star(x, 128 - Math.Abs(x - 120) * .16, 4, 12, 6), "#5AF0E0")),
            gloss: Fill(Shape("90,90* 92,58 114,40* 106,66 102,94"), Gloss(.7, .1))),
        Each([28, 58, 89, 120, 151, 182, 212], x => Part(Disc(x, 198 - Math.Pow(Math.Abs(x - 120) / 92.0, 3) * 40, 10), "lime", rim: 1.6, shade: 2)),
            Sparkle(186, 120, 14));
}
