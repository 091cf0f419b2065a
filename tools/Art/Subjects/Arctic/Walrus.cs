namespace Art.Subjects.Arctic;

sealed class Walrus : ISubject
{
    const string Ink = "#200A02";

    public static Drawing Draw() => Figure(
        Part(Half("120,110 184,120 212,170 220,212* 170,222 120,224"), "leather", shade: 12,
            marks: Line(Pair(Thread("168,170 186,184 192,206")), "#5A2810", 4, .5)),
        Part(Half("120,34 162,44 186,82 192,130 168,172 120,184"), "leather", fill: Linear("#F0B078", "#C87A3C", "#8A4418"), shade: 10),
        RoundEyes(149, 92, 12, "#8AC8FF", "#1E4AB8", Ink, 2),
        Fill(Half("120,140 142,144 136,170 120,177"), "#7A0A2A", Ink, 3),
        Part(Pair(Taper("150,144 156,190 146,236", [24, 20, 0])), "pearl", shade: 4),
        Part(Pair(Disc(149, 136, 32, 25, 14)), "cream", shade: 7,
            marks: Each([(144, 134), (158, 130), (168, 140), (154, 145)], (right, y) => Twice(right, x => Circle(x, y, 2.6, "#8A4A2A")))),
        Part(Half("120,106 136,108 139,117 129,127 120,131"), "onyx", edge: 2.4, shade: 3, gloss: Oval(120, 112, 9, 3, "#fff", opacity: .7)),
        Part(Half("120,10 156,18 176,54* 120,54"), "teal", shade: 6), Part(Disc(120, 8, 14), "pearl", shade: 4),
        Part(Half("120,42 156,45 184,56* 185,76* 154,66 120,63"), "ruby", shade: 4, marks: Times(7, i => Line($"M{66 + 18 * i} 40V80", "#fff", 5, .85))));
}
