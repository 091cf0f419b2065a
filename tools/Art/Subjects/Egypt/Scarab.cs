namespace Art.Subjects.Egypt;

sealed class Scarab : ISubject
{
    public static Drawing Draw()
    {
        Drawing veins = Each(["126,112 150,132 156,172", "126,128 142,150 142,190"], points => Line(Pair(Thread(points)), "#0A1A6A", 3, .55));
        return Figure(
            Legs("150,112 196,96 216,70"), Legs("160,146 208,148 228,168"), Legs("150,178 190,196 200,224"),
            Part(Pair(Taper("136,72 166,58 150,26", [12, 12, 4], 8)), rim: 2, shade: 3),
            Part(Disc(120, 40, 22), "ruby", fill: Ball("ruby"), shade: 4, gloss: Oval(113, 31, 9, 5, "#fff", -20, opacity: .8)),
            Part(Disc(120, 146, 68, 70), shade: 8),
            Detail(Part(Pair(Shape("122,104* 152,96 180,118 182,154 160,194 122,210*")), "sapphire", shade: 8, marks: veins,
                gloss: Fill(Shape("62,140* 70,114 96,104* 84,124 76,152"), Gloss(.7, .1)))),
            Part(Half("120,80 154,84 178,106 172,122* 120,130"), "teal", shade: 5), Part(Half("120,56 138,60 148,78 138,92 120,96"), shade: 4),
            Detail(Stone(120, 106, 9), Twice(88, x => Stone(x, 104, 5, "amber"))), Sparkle(170, 90, 14), Sparkle(62, 170, 10));
    }

    static Drawing Legs(string points) => Part(Pair(Taper(points, [15, 11, 5], 8)), rim: 1.6, shade: 3);
}
