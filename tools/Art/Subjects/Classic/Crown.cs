namespace Art.Subjects.Classic;

sealed class Crown : ISubject
{
    public static Drawing Draw()
    {
        Drawing folds = Line(Thread("92,78 84,120 86,170"), "#7A0A3A", 4, .5) + Line(Thread("148,78 156,120 154,170"), "#7A0A3A", 4, .5);
        Drawing shine = Each([("118,82 112,112 98,126", 7), ("62,92 60,116 52,128", 6), ("28,104 36,132 40,160", 7), ("178,92 184,120 196,128", 5)],
            (points, width) => Fill(Taper(points, [0, width, 0], 6), "#fff", opacity: .75));
        Drawing inlay = Fill(Shape("34,178* 120,192 206,178* 204,198* 120,212 36,198*"), Linear("#C02048", "#6A0430"));
        return Figure(
            Part(Half("120,66 164,78 186,120 186,168* 120,176"), "coral", fill: Linear("#FF8A7A", "#E0304E", "#7A0A3A"), marks: folds),
            Part(Half("120,62* 138,116 146,126 156,118 176,74* 184,116 190,122 200,112 222,88* 210,140 202,182* 120,192"),
                fill: Linear((0, "#FFF6C0"), (.35, "#FFD24A"), (.7, "#F0A018"), (1, "#B86000")), rim: 2.8, gloss: shine),
            Pearl(120, 52, 13), Twice(176, x => Pearl(x, 64, 11)), Twice(222, x => Pearl(x, 80, 9.5)),
            Part(Shape("34,170* 120,184 206,170* 202,206* 120,220 38,206*"), shade: 7, marks: inlay),
            Detail(Stone(120, 200, 12, "teal"), Stone(120, 138, 11, 15), Twice(74, x => Stone(x, 138, 7, 10, "sapphire")),
                Twice(80, x => Stone(x, 197, 7, "amethyst")), Twice(50, x => Stone(x, 191, 7, "teal"))),
            Sparkle(120, 42, 15));
    }
}
