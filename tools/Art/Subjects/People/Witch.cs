namespace Art.Subjects.People;

sealed class Witch : ISubject
{
    public static Drawing Draw() => new Lady(["#F0B0FF", "#B04AE8", "#6A1CB0", "#2E0A60"], "onyx", ["#F0FFB0", "#8AE02A", "#2A7A0A"], "#4A0A7A").Draw(
        Part(Shape("76,66* 92,26 116,-10 152,-24 162,-8* 146,-4 146,18 164,66* 120,78"), "amethyst", shade: 8,
            marks: Each([(112, 30, 7), (136, 6, 5)], (x, y, r) => Fill(Outlines.Star(x, y, 5, r, r * .46), "#FFE27A")))
        + Part(Shape("74,48* 120,62 162,48* 168,66* 120,80 70,66*"), shade: 3)
            + Part(Shape("26,74 60,62* 120,80 180,62* 214,74 184,94 120,104 56,94"), "amethyst", shade: 6) + Detail(Stone(120, 64, 8, "emerald"))
            + Detail(Stone(120, 206, 8, "amethyst")) + Sparkle(156, -14, 13));
}
