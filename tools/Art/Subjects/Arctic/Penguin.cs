namespace Art.Subjects.Arctic;

sealed class Penguin : ISubject
{
    const string Ink = "#0A0820";

    public static Drawing Draw() => Figure(
        Part(Pair(Taper("166,100 200,130 204,178", [34, 30, 4], 10)), "onyx", shade: 5),
        Part(Pair(Shape("126,206* 150,200 176,212 168,226 132,226*")), "amber", shade: 4),
        Part(Half("120,18 156,30 172,66 182,116 182,172 160,206 120,214"), "onyx", shade: 11, rim: 2.6,
            gloss: Fill(Shape("78,60* 88,36 112,28* 96,46 90,66"), "#fff", opacity: .3)),
        Detail(Part(Half("120,62* 132,46 156,54 160,82 150,104 168,140 164,182 144,204 120,208"), "pearl", edge: 2.4, rim: 0, shade: 8)),
        RoundEyes(140, 74, 11, "#6AC8FF", "#1A5AC8", Ink, 2), Twice(88, x => Oval(x, 100, 9, 6, "#FF9AB0", opacity: .6)),
        Part(Half("120,82 136,90 132,100 120,108*"), "amber", rim: 1.8, shade: 3),
        Part(Shape("72,112* 120,126 168,112* 174,130 120,146 66,130*"), "sapphire", shade: 4),
        Part(Shape("142,128* 166,126 172,168* 148,172*"), "sapphire", shade: 4, marks: Line("M148 158L170 154", "#fff", 4, .8)));
}
