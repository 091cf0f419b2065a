namespace Art.Subjects.Prairie;

sealed class Grizzly : ISubject
{
    const string Ink = "#200A02";

    public static Drawing Draw() => Figure(
        Part(Pair(Disc(180, 46, 27)), "leather", shade: 6, marks: Twice(178, x => Circle(x, 52, 14, "#4A1C08"))),
        Part(Half("120,30 160,36 190,66 202,98 220,118* 208,128 218,154* 198,160 196,184* 168,192 146,210 120,214"), "leather", shade: 12,
            marks: Fill(Pair(Shape("130,108 144,78 174,78 186,104 166,122")), "#5A2810", opacity: .55)),
        FierceEyes(155, 100, 16, 11, -12, ink: Ink, slit: false), Fill(Pair(Shape("132,98* 150,84 180,82* 156,93")), Ink),
        Detail(Part(Half("120,100 138,108 158,140 154,184 120,202"), "wood", fill: Linear("#E8A860", "#FFDDB0", "#E09A58"), edge: 0, shade: 6)),
        Fill(Half("120,154 148,156* 140,182 120,190"), "#5A0A2A", Ink, 3),
        Part(Shape("58,176* 14,150* 24,178* 12,206*"), "coral", shade: 4),
        Part(Shape("44,178* 90,164 160,162 204,164 226,182* 200,200 150,202 90,194"), "coral", shade: 6,
            marks: Fill(Shape("44,178* 120,186 226,182* 150,210"), "#FFF0E0", opacity: .8) + Line("M188 166Q178 182 188 200", "#8A0F3C", 3)),
        Circle(204, 177, 5.5, "#fff", Ink, 2), Circle(205, 177, 2.6, Ink), Fangs(Shape("132,156* 146,154* 140,178*")),
        Detail(Part(Half("120,134 146,132 158,148 146,161 120,156*"), "cream", edge: 2.4, shade: 4),
            Part(Half("120,118 140,119 145,130 132,143 120,147"), "onyx", edge: 2.4, shade: 3, gloss: Oval(120, 125, 11, 3.4, "#fff", opacity: .7))),
        ForeheadJewel(58, 8, "teal"));
}
