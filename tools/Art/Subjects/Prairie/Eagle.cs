namespace Art.Subjects.Prairie;

sealed class Eagle : ISubject
{
    const string Ink = "#1A0C08";

    public static Drawing Draw() => Figure(
        Part(Pair(Taper("146,120 196,150 222,204", [50, 44, 0], 8)), "wood", shade: 6),
        Part(Pair(Taper("142,140 176,184 186,230", [46, 36, 0], 8)), "wood", shade: 6),
        Part(Half("120,150 150,160 148,200 120,232*"), "wood", shade: 6,
            marks: Each([172, 190, 208], y => Line($"M108 {y}L120 {y + 8}L132 {y}", "#45200A", 3, .6))),
        Part(Half("120,24 158,32 186,62 196,96 214,124* 194,128 200,150* 178,148 176,168* 154,160 140,178* 120,172"), "pearl", shade: 9, rim: 2.6,
            marks: Line(Pair(Thread("166,112 178,130")), "#A8A0D8", 3, .6) + Line(Pair(Thread("150,134 158,150")), "#A8A0D8", 3, .6)),
        FierceEyes(154, 92, 20, 12, -20, ink: Ink, slit: false),
        Part(Pair(Shape("126,98* 142,78 172,66 198,64* 186,82 154,88 138,100*")), "pearl", fill: Linear("#FFFFFF", "#C8C4EC"), rim: 1.6, shade: 3),
        Part(Half("120,84 138,92 148,112 142,136 132,156 120,176*"), shade: 7,
            marks: Line(Thread("92,124 108,130 120,144 132,130 148,124"), "#8A3A00", 3) + Fill(Pair(Shape("130,106* 138,112 132,117*")), "#6A2400"),
            gloss: Fill(Shape("108,100* 100,116 104,136* 114,120"), Gloss(.8, .1))), ForeheadJewel(52, 8.5, "sapphire"));
}
