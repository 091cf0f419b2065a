namespace Art.Subjects.Egypt;

sealed class Cobra : ISubject
{
    const string Ink = "#1A0A20";

    public static Drawing Draw()
    {
        Drawing bands = Times(5, i => Line($"M{96 - i * 1.5:0} {142 + 15 * i}Q120 {150 + 15 * i} {144 + i * 1.5:0} {142 + 15 * i}", "#8A3A00", 4, .7));
        return Figure(
            Part(Half("120,36 164,44 200,86 204,134 176,176 152,200 150,222* 120,226"), "emerald", shade: 10, rim: 2.8,
                marks: Fill(Pair(Shape("168,76* 190,104 188,140 164,170* 158,130")), Linear("#FFE27A", "#F08A1A"))
                    + Line(Pair(Thread("172,92 180,118 172,146")), "#7A2A00", 3, .7)),
            Detail(Part(Half("120,128 146,134 148,180 146,228* 120,230"), "amber", shade: 5, rim: 1.6, marks: bands)),
            Part(Half("120,44 146,48 160,74 156,104 138,130 120,138"), "emerald", shade: 7,
                gloss: Fill(Shape("92,72* 100,56 120,50* 108,66 98,86"), Gloss(.6, .1))),
            FierceEyes(142, 86, 13, 9, -22, ink: Ink), Twice(128, x => Oval(x, 112, 2.4, 4, Ink)),
            Fangs(Shape("126,126* 136,122* 134,138 130,148* 127,138"), 1.8),
            Line("M120 132V154M120 154L112 166M120 154L128 166", Ink, 8), Line("M120 132V154M120 154L112 166M120 154L128 166", "#FF4A6A", 4),
            ForeheadJewel(60, 8.5, "ruby"));
    }
}
