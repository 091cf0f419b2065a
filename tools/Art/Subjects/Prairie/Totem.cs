namespace Art.Subjects.Prairie;

sealed class Totem : ISubject
{
    const string Ink = "#1A0610";

    public static Drawing Draw() => Figure(
        Each([("150,104 184,112 208,112", "amber"), ("150,84 192,88 226,78", "teal"), ("150,62 196,58 236,34", "ruby")],
            (feather, paint) => Part(Pair(Taper(feather, [26, 30, 0])), paint, shade: 4, marks: Line(Pair(Thread(feather)), "#fff", 3.4, .8))),
        Part(Box(68, 126, 104, 104, 14), "wood", shade: 8, marks: Rect(60, 142, 120, 34, 0, "#17B8B0")),
        RoundEyes(144, 159, 11, ink: Ink, look: 0), Rect(82, 190, 76, 28, 11, "#fff", Ink, 10), Rect(82, 190, 76, 28, 11, "#fff", "#E0243C", 5),
        Line("M86 204H154M102 193V215M120 193V215M138 193V215", Ink, 2.6), Detail(Part(Half("120,160 127,164 135,180* 120,183"), "ruby", edge: 2.4, shade: 2)),
        Part(Half("120,2* 132,24* 152,8* 154,40* 120,44"), "ruby", shade: 3),
        Part(Half("120,26 158,32 176,60 174,128* 120,134"), "wood", shade: 8, marks: Fill(Half("120,62* 178,40* 178,92* 120,100"), "#FFF6E4")),
        FierceEyes(147, 74, 18, 12, -14, Aqua, Ink, slit: false), Fill(Pair(Shape("122,68* 146,50 176,46* 172,56 148,61")), Ink),
        Part(Half("120,78 136,88 138,108 120,144*"), shade: 5, gloss: Oval(114, 98, 4, 11, "#fff", opacity: .6)), Sparkle(212, 46, 13));
}
