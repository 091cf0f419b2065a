namespace Art.Subjects.Egypt;

/// <summary>A carpet that flies.</summary>
sealed class Carpet : ISubject
{
    public static Drawing Draw()
    {
        Outline cloth = Shape("14,92* 62,60 108,88 158,58 226,42* 212,92 218,130* 168,142 122,172 72,148 26,182* 30,136");
        Drawing pattern = Line("M26 102C64 74 104 102 150 76C180 62 204 58 216 56M34 168C70 136 116 160 164 130C184 122 200 120 208 118", "#FFD65A", 7)
            + Each([(62, 108), (108, 126), (158, 104), (196, 86)], (x, y) => Fill(Star(x, y, 4, 22, 11), "#17D4C5", "#4A1204", 2.4)
                + Circle(x, y, 5, "#FFF3B0"));
        return Figure(
            Each([(14, 92), (226, 42), (218, 130), (26, 182)],
                (x, y) => Part(Polygon((x - 4, y), (x + 6, y), (x + 12, y + 34), (x - 10, y + 34)), rim: 1.4, shade: 2)
                + Part(Disc(x + 1, y, 9), "ruby", rim: 1.4, shade: 2)),
            Part(cloth, "magenta", fill: Linear("#FF6AB8", "#C8188A", "#6A0A6A"), shade: 10, rim: 3, marks: pattern),
            Oval(70, 204, 30, 6, "#fff", opacity: .5), Oval(150, 196, 40, 7, "#fff", opacity: .5), Sparkle(120, 44, 17), Sparkle(192, 166, 13));
    }
}
