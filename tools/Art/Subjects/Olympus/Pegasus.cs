namespace Art.Subjects.Olympus;

internal sealed class Pegasus : ISubject
{
    private const string Ink = "#1E1650";

    public static Drawing Draw()
    {
        var feathers = Line(Thread("150,112 188,92 226,50"), "#A8A8E0", 3, .7) + Line(Thread("154,126 192,116 222,92"), "#A8A8E0", 3, .7)
            + Line(Thread("154,140 188,140 210,128"), "#A8A8E0", 3, .7);
        return Figure(
            Part(Shape("132,150* 146,90 190,48 236,14* 232,64 222,104 198,140 160,164*"), "pearl", fill: Linear("#FFFFFF", "#D8E4FF", "#8AA0F0"),
                shade: 9, marks: feathers),
            Part(Taper("70,38 118,50 142,106 132,168", [20, 44, 36, 0], 12), "sapphire", shade: 6,
                marks: Line(Thread("84,46 118,64 132,116"), "#CFE8FF", 3, .7)),
            Part(Shape("62,52 92,40 116,66 130,112 146,164 140,216* 76,220* 74,170 84,132 70,114 44,130 22,126 18,104 36,88"), "pearl", shade: 11,
                rim: 2.8),
            Part(Shape("70,52* 66,26 80,10* 94,30 92,52*"), "pearl", shade: 3, marks: Fill(Shape("75,48* 74,30 80,20* 87,34 85,48*"), "#C8B8F0")),
            Circle(62, 76, 8.5, Ink), Circle(60, 73.5, 3, "#fff"), Line(Thread("52,62 64,58 74,66"), Ink, 3.6), Oval(32, 110, 3.6, 5, Ink, 20),
            Line("M30 122Q44 124 52 118", Ink, 3),
            Line(Thread("30,96 58,98 92,104"), "#4A1204", 8), Line(Thread("30,96 58,98 92,104"), "#FFC93C", 4.6), Detail(Stone(108, 190, 10, "teal")),
            Sparkle(206, 54, 16));
    }
}
