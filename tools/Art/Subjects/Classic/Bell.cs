namespace Art.Subjects.Classic;

sealed class Bell : ISubject
{
    public static Drawing Draw()
    {
        Drawing band = Fill(Shape("40,126* 120,142 200,126* 204,146* 120,164 36,146*"), Linear("#FF8A7A", "#E0304E", "#8A0F3C"))
            + Cord("40,126 120,142 200,126", 3.4) + Cord("36,148 120,165 204,148", 3.4);
        return Figure(
            Part(Disc(120, 40, 17) - Disc(120, 40, 7.5), shade: 4, rim: 2),
            Part(Disc(120, 204, 21), fill: Ball("gold"), shade: 6),
            Part(Half("120,50 152,60 172,92 178,134 192,164 212,180* 212,190* 120,196"), fill: Pillar(), marks: band,
                gloss: Fill(Shape("80,112* 82,84 100,62 112,60* 100,86 97,116*"), Gloss(.95, .15))),
            Part(Shape("20,180 29,170* 120,184 211,170* 220,180 210,190 120,203 30,190"), shade: 6, rim: 2.4,
                gloss: Fill(Shape("44,180* 84,188 112,189* 84,193"), "#fff", opacity: .8)),
            Twice(76, x => Circle(x, 146, 5.2, "#6A0430") + Circle(x, 145.4, 4.2, Linear("#fff", "#FFC93C"))),
            Detail(Stone(120, 152, 10, "sapphire")));
    }

    static Drawing Cord(string points, double width) =>
        Line(Thread(points).Moved(0, 4), "#7A2A00", 2.2, .6) + Line(Thread(points), "#FFF3B0", width);
}
