namespace Art.Subjects.City;

sealed class Cocktail : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("178,36 150,84 126,128", [7, 7, 7], 4), "ruby", edge: 2.4, rim: 1.2, shade: 0),
        Part(Disc(186, 60, 27), "lime", shade: 4, marks: Times(8, i => Line(Spoke(186, 60, 4, 20, 45 * i), "#F4FFC0", 3))
            + Line(Disc(186, 60, 21), "#F4FFC0", 3)),
        Part(Shape("30,52* 120,62 210,52* 130,142 110,142"), "teal", fill: Linear((0, "#F4FFFF"), (.4, "#B8F0FF"), (1, "#6AC0E0")), shade: 5, rim: 3,
            marks: Fill(Shape("52,76* 120,84 188,76* 130,140 110,140"), Linear("#FF8AD0", "#FF5A6A", "#FFB01F"))
                + Circle(96, 100, 4, "#fff", opacity: .7) + Circle(134, 112, 5, "#fff", opacity: .6),
                gloss: Fill(Polygon("52,66 74,68 108,112 102,118"), "#fff", opacity: .6)),
        Part(Box(113, 136, 14, 70, 5), "teal", shade: 2), Part(Half("120,196 150,204 170,216* 120,224"), "teal", shade: 4),
        Part(Disc(112, 92, 14), "ruby", fill: Ball("ruby"), shade: 3, gloss: Oval(107, 86, 4, 3, "#fff")), Sparkle(66, 44, 14));
}
