namespace Art.Subjects.Pirates;

sealed class JollyRoger : ISubject
{
    const string Ink = "#1A0A14";

    public static Drawing Draw() => Figure(
        Part(Pair(Shape("46,200* 150,84 226,14* 218,62 170,108 58,212*")), "steel", shade: 4),
        Part(Pair(Taper("52,206 26,232", [14, 15], 4, blunt: true)), "leather", shade: 3), Part(Pair(Disc(52, 205, 27, 8, 45)), shade: 3),
        Part(Half("120,160 156,160 154,196 138,212 120,214"), "cream", shade: 6),
        Part(Half("120,34 164,44 186,86 180,126 182,146 158,160 152,184* 120,188"), "cream", shade: 9),
        Fill(Half("120,170 152,166* 150,188* 120,193"), "#fff", Ink, 3), Rect(121, 171, 14, 20, 2, "#FFC93C"),
        Line("M120 170V193M105 169V191M135 169V191", Ink, 3),
        Fill(Pair(Shape("128,118* 150,104 170,104 170,128 148,138")), Ink), Twice(151, x => Gem(x, 120, 9)),
        Fill(Half("120,134* 130,154 120,155*"), Ink),
        Part(Half("120,28 166,38 188,76 188,98* 156,88 120,86"), "ruby", shade: 6,
            marks: Each([(80, 66), (108, 48), (140, 46), (166, 68), (124, 72)], (x, y) => Circle(x, y, 6.5, "#fff"))),
        Sparkle(208, 40, 15), Sparkle(130, 178, 9));
}
