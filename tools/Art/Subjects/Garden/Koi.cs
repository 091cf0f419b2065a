namespace Art.Subjects.Garden;

internal sealed class Koi : ISubject
{
    private const string Ink = "#3A0A10";

    public static Drawing Draw()
    {
        var scales = Times(5, row => Line(Trails(5, i => $"M{84 + 17 * i - 8.5 * (row % 2)} {92 + 15 * row}q8.5 12 17 0"), "#C8301A", 2.4, .55));
        var spots = Oval(104, 84, 26, 18, "#F0401E", 20) + Oval(146, 128, 22, 26, "#F0401E", -14) + Oval(120, 172, 15, 18, "#F0401E");
        return Figure(
            Part(Shape("134,186* 168,196 196,184 214,204 190,214 196,236* 164,226 134,208"), "coral", fill: Linear("#FFD0B0", "#FF6A4A"), shade: 5,
                marks: Line("M146 200L196 200M148 208L186 224", "#C8301A", 2.6, .6)),
            Part(Shape("62,96* 30,92 12,116 30,136 62,126*"), "coral", fill: Linear("#FFD0B0", "#FF6A4A"), shade: 4),
            Part(Shape("172,104* 204,88 228,104 216,130 176,134*"), "coral", fill: Linear("#FFD0B0", "#FF6A4A"), shade: 4),
            Part(Shape("94,26 136,24 168,60 182,112 170,160 148,204* 130,206* 92,178 66,138 58,92 70,52"), "cream",
                fill: Linear("#FFFFFF", "#FFF0E0", "#F0B090"), shade: 11, rim: 2.8, marks: spots + scales),
            Circle(92, 60, 9, Ink), Circle(92, 60, 7, "#FFE27A"), Circle(92, 60, 4, Ink), Circle(90, 57.6, 2, "#fff"),
            Circle(142, 56, 9, Ink), Circle(142, 56, 7, "#FFE27A"), Circle(142, 56, 4, Ink), Circle(140, 53.6, 2, "#fff"),
            Line("M102 36Q114 44 126 34", Ink, 3.4),
            Line("M92 34Q72 24 62 32M134 30Q152 16 164 24", Ink, 5), Line("M92 34Q72 24 62 32M134 30Q152 16 164 24", "#FFB08A", 2.6),
            Sparkle(72, 110, 12));
    }
}
