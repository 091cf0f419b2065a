namespace Art.Subjects.People;

sealed class SnowQueen : ISubject
{
    public static Drawing Draw() => new Lady(["#FFFFFF", "#CFE8FF", "#7AB0F0", "#2A4AB0"], "sapphire", ["#E8FFFF", "#5AC8F8", "#1E4AB8"],
        "#5A7AC8").Draw(
        Each([(-44, 42), (44, 42), (-23, 60), (23, 60), (0, 82)], (x, tall) => Spike(120 + x, 70 - Math.Abs(x) * -.14, tall))
        + Part(Shape("68,82* 120,62 172,82* 168,94 120,76 72,94"), "sapphire", fill: Linear("#FFFFFF", "#8AD0FF"), rim: 2, shade: 2)
            + Detail(Stone(120, 70, 8, "sapphire")) + Detail(Stone(120, 204, 8, "teal")) + Sparkle(120, 2, 13) + Sparkle(186, 70, 11));

    static Drawing Spike(double x, double y, double tall) =>
        Part(Polygon((x - 10, y), (x - 7, y - tall * .6), (x, y - tall), (x + 7, y - tall * .6), (x + 10, y)), "sapphire",
            fill: Linear("#FFFFFF", "#B8ECFF", "#4AA8F0"), rim: 2, shade: 2);
}
