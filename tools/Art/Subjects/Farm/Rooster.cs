namespace Art.Subjects.Farm;

internal sealed class Rooster : ISubject
{
    private const string Ink = "#2A0A06";

    public static Drawing Draw() => Figure(
        Part(Taper("92,180 40,140 30,70 70,44", [44, 44, 34, 0], 12), "emerald", shade: 6),
        Part(Taper("100,186 58,160 52,104 84,76", [40, 40, 30, 0], 12), "teal", shade: 6),
        Part(Shape("120,34* 118,14 132,22 142,6 150,22 166,10 168,28 184,26* 178,48 140,52"), "ruby", shade: 4),
        Part(Shape("130,42 160,38 180,56 184,90 176,140 158,190 122,212 86,200 74,168 98,150 118,116 122,72"), "amber",
            fill: Linear("#FFE08A", "#F08A2A", "#A8340F"), shade: 12, rim: 2.6,
            marks: Each(["128,98 146,112 168,102", "122,122 144,136 170,124"], p => Line(Thread(p), "#8A2404", 3, .5))),
        Detail(Part(Shape("96,150* 138,136 158,156 144,186 108,196* 92,178"), "ruby", fill: Linear("#E0503A", "#7A1420"), shade: 6,
            marks: Line(Thread("110,166 134,160 148,166"), "#FFB08A", 3, .6))),
        Part(Shape("178,56* 212,64 222,74* 204,82 180,80*"), "lemon", rim: 1.6, shade: 3),
        Part(Shape("180,82* 196,92 192,116 178,112*"), "ruby", rim: 1.6, shade: 3), Circle(160, 60, 8.6, Ink), Circle(160, 60, 6.6, "#FFE9A0"),
        Circle(161, 60, 3.8, Ink), Circle(159, 57.6, 1.8, "#fff"),
        Part(Shape("100,204* 98,228 82,234 112,234 108,208*"), "lemon", rim: 1.2, shade: 2),
        Part(Shape("136,202* 138,228 124,234 154,234 146,206*"), "lemon", rim: 1.2, shade: 2));
}
