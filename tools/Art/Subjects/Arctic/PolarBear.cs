namespace Art.Subjects.Arctic;

sealed class PolarBear : ISubject
{
    const string Ink = "#141A44";

    public static Drawing Draw() => Figure(
        Part(Pair(Disc(178, 52, 28, 27)), "pearl", shade: 6, marks: Twice(176, x => Oval(x, 58, 15, 14, "#B8B4E8"))),
        Part(Half("120,36 160,42 192,76 202,120 192,164 162,196 120,206"), "pearl", fill: Linear("#FFFFFF", "#EAF2FF", "#A8C0F0"), shade: 12,
            rim: 2.8),
        RoundEyes(152, 104, 10.5, "#8AC8FF", "#1E4AB8", Ink, 1), Line(Pair(Thread("138,86 154,80 168,88")), "#8AA0D8", 4.5),
        Detail(Part(Half("120,112 152,120 166,148 154,176 120,184"), "pearl", edge: 0, rim: 2, shade: 8)),
        Line("M120 150V164M120 164Q106 178 94 166M120 164Q134 178 146 166", Ink, 4),
        Detail(Part(Half("120,120 142,122 146,134 132,148 120,152"), "onyx", edge: 2.4, rim: 2, shade: 3,
            gloss: Oval(120, 127, 12, 3.6, "#fff", opacity: .75))),
        Part(Shape("52,184* 120,208 188,184* 192,208 120,232 48,208*"), "ruby", shade: 6,
            marks: Line("M74 194L68 214M98 202L94 222M142 202L146 222M166 194L172 214", "#fff", 5, .8)), ForeheadJewel(60, 8, "sapphire"));
}
