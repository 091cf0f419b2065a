namespace Art.Subjects.Egypt;

sealed class Camel : ISubject
{
    const string Ink = "#3A1404";

    public static Drawing Draw() => Figure(
        Part(Pair(Shape("152,66* 172,40 192,36 192,58 162,82*")), "amber", fill: Linear("#F0B060", "#A8642A"), shade: 4),
        Part(Half("120,44 152,52 168,86 162,122 170,160 162,194 138,214 120,216"), "amber", fill: Linear("#FFD08A", "#E8A050", "#B06A2C"), shade: 9, rim: 3,
            marks: Fill(Half("120,154* 150,150 172,170 160,200 120,220"), "#FFEBCC")),
        Part(Half("120,24 140,34 152,56 134,66* 120,62"), "wood", rim: 1.8, shade: 4),
        Detail(Fill(Pair(Shape("128,100* 146,84 166,98*")), "#C8803A")), RoundEyes(146, 104, 15, "#B87A3A", "#4A2008", Ink, 1),
        Fill(Pair(Shape("126,98* 146,82 168,96* 146,104*")), "#D8904A", Ink, 2.4),
        Twice(134, x => Oval(x, 172, 4, 7, Ink, x > 120 ? 24 : -24)), Line("M120 180V192M98 192Q110 204 120 192Q130 204 142 192", Ink, 4),
        Part(Half("120,140 164,132 168,146 120,156"), "ruby", rim: 1.8, shade: 3),
            Detail(Each([84, 102, 120, 138, 156], x => Stone(x, 147 - Math.Abs(x - 120) * .2, 5, "teal"))),
        Part(Pair(Polygon("168,140 178,140 184,180 166,180")), "ruby", rim: 1.4, shade: 2), Part(Pair(Disc(173, 140, 8)), rim: 1.4, shade: 2),
        Sparkle(84, 62, 13));
}
