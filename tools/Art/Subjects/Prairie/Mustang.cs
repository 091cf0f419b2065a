namespace Art.Subjects.Prairie;

sealed class Mustang : ISubject
{
    const string Ink = "#200A02";

    public static Drawing Draw() => Figure(
        Each(["140,150 186,176 226,178", "136,116 186,140 234,132", "130,82 182,100 232,86", "122,52 170,62 220,42", "110,38 146,28 184,10"],
            strand => Part(Taper(strand, [40, 38, 0], 12), "cream", shade: 6, marks: Line(Thread(strand), "#D8A060", 3, .7))),
        Part(Shape("102,34 136,52 160,96 174,156 192,222* 124,232 70,222* 82,186 100,158 100,136 80,144 58,164 34,168 16,154 16,134 36,108 58,74 78,46"), "fire",
            fill: Linear("#F8A04A", "#C85A1C", "#7A2A0A"), shade: 11,
            marks: Fill(Shape("76,50* 70,78 44,116 26,134* 24,116"), "#fff") + Oval(28, 154, 28, 22, "#3C1606", opacity: .6)),
        Part(Shape("98,48* 98,20 116,2* 126,26 122,52*"), "leather", shade: 3, marks: Fill(Shape("105,44* 106,26 115,15* 119,30 116,46*"), "#3C1606")),
        Part(Taper("106,34 78,38 56,62", [18, 24, 0]), "cream", shade: 3),
        Line(Thread("100,138 118,122 118,98"), "#5A2008", 4), Fill(Shape("72,90* 82,75 101,76* 92,91"), "#fff", Ink, 4), Circle(85, 83, 6.5, Ink),
        Circle(83, 80, 2.3, "#fff"),
        Line(Thread("68,80 82,68 102,67"), Ink, 4), Oval(31, 139, 4.4, 7, Ink, 30), Line("M26 160Q44 160 56 148", Ink, 3),
        Fill(Polygon("140,104 116,146 131,146 120,184 154,134 138,134 153,104"), "#8CFFF2", "#04203A", 2.4),
        Each([(84, 200), (106, 208), (129, 210), (152, 206), (174, 197)], (x, y) => Detail(Stone(x, y, 8, "teal"))), Sparkle(204, 50, 14));
}
