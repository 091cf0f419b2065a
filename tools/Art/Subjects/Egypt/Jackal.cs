namespace Art.Subjects.Egypt;

/// <summary>The guardian of the tombs.</summary>
sealed class Jackal : ISubject
{
    const string Ink = "#05030F";

    public static Drawing Draw() => Figure(
        Part(Half("120,62 170,70 200,120 206,214* 160,226 120,214"), shade: 7,
            marks: Times(7, i => Line($"M20 {94 + 20 * i}Q120 {74 + 20 * i} 220 {94 + 20 * i}", "#1F52DD", 9))),
        Part(Pair(Shape("128,86* 140,36 168,0* 182,50 168,104*")), "onyx", shade: 5,
            marks: Fill(Pair(Shape("142,84* 150,46 166,20* 172,56 162,94*")), Linear("#FFD65A", "#C85A1A"))),
        Part(Half("120,66 148,72 168,102 160,134 142,166 138,202 120,212"), "onyx", fill: Linear("#5A5AB8", "#2A2070", "#120A38"), shade: 8, rim: 3,
            gloss: Fill(Shape("80,116* 88,90 112,76* 100,98 90,122"), "#fff", opacity: .3)),
        FierceEyes(144, 116, 15, 11, -18, Aqua, Ink), Line(Pair(Thread("156,110 168,108 178,116") + Thread("140,132 142,146 148,156")), "#FFC93C", 4),
        Detail(Part(Half("120,184 134,184 132,198 120,204"), "amber", edge: 2, rim: 1.6, shade: 2)),
        Part(Half("120,206 166,206 198,214 190,236 120,240"), shade: 5), Detail(Stone(120, 224, 9, "ruby"), Twice(158, x => Stone(x, 222, 6, "teal"))),
        ForeheadJewel(86, 8.5, "ruby"));
}
