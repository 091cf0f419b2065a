/*
 * Draws a brass diving helmet with a round teal window. Collar and side ports come first, then the
 * dome over them, then window, cross bars, bolts and rivets.
 */
namespace Art.Subjects.Sea;

sealed class DivingHelmet : ISubject
{
    const string Brass = "#FFA01E";

    /// <summary>
    /// The eight bolts sit at radius 53, between the glass at 44 and the frame's edge at 62. The
    /// 22.5 degree offset keeps them clear of the cross bars. The var pattern always matches and
    /// just names the point for both circles.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,150 176,158 214,186 222,214 176,222 120,236"), carved: 4, fill: Brass, edge: 4),
        Part(Pair(Disc(204, 108, 17, 30)), carved: 3, fill: "#E87A14", edge: 4), Detail(Part(Pair(Disc(209, 108, 8, 18)), "teal", edge: 3, rim: 1.4, shade: 3)),
        Part(Box(102, 6, 36, 26, 8), carved: 3, fill: "#E87A14", edge: 4), Part(Disc(120, 106, 88), carved: 7, fill: Brass, edge: 4),
        Part(Half("120,178 158,170 190,160 198,174 176,190 120,202"), carved: 4, fill: "#E05A1A", edge: 4),
        Detail(Part(Disc(120, 106, 62), carved: 4, fill: "#E86A1E", edge: 4),
            Part(Disc(120, 106, 44), "teal", edge: 4, rim: 0, shade: 6,
                fill: Radial((0, "#E0FFFF"), (.35, "#4AE0F0"), (.75, "#1270C8"), (1, "#0A1E6A")).In(cx: .4, cy: .3, r: .8),
                gloss: Oval(104, 84, 18, 9, Radial((0, "#fff", .95), (1, "#fff", .15)), -30)),
            Part(Box(115, 62, 10, 88, 4) + Box(76, 101, 88, 10, 4), carved: 2, fill: Brass, edge: 2.6)),
        Times(8, i => Around(120, 106, 53, 45 * i + 22.5) is var at ? Circle(at, 6, "#4A1204") + Circle(at, 4.4, Metal) : Drawing.None),
        Each([(120, 219), (158, 213), (82, 213), (196, 202), (44, 202)], (x, y) => Circle(x, y, 6.5, "#4A1204") + Circle(x, y, 4.8, Metal)),
        Sparkle(66, 48, 17), Sparkle(184, 164, 11));
}
