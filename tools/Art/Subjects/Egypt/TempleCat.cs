namespace Art.Subjects.Egypt;

sealed class TempleCat : ISubject
{
    const string Ink = "#05030F";

    public static Drawing Draw()
    {
        Drawing hollow = Fill(Pair(Shape("150,76* 172,38 184,26* 190,60 182,88*")), Linear("#FF9AC0", "#8A2A6A"));
        return Figure(
            Part(Pair(Shape("136,78* 160,34 186,8* 204,52 200,106*")), "onyx", shade: 6, marks: hollow),
            Part(Half("120,64 156,70 192,98 196,134 172,170 142,190 120,192"), "onyx", shade: 9, rim: 2.6,
                fill: Linear("#5A4EA0", "#2A2068", "#140E3A"),
                gloss: Fill(Shape("62,112* 80,88 108,78* 88,98 72,124"), "#fff", opacity: .25)),
            FierceEyes(152, 122, 21, 14, -18, Aqua, Ink), Line(Pair(Thread("170,104 190,96 206,102")), "#FFC93C", 4),
            Line(Pair(Thread("166,140 182,150 194,148")), "#FFC93C", 4),
            Detail(Part(Half("120,150 130,148 134,154 126,164 120,166"), "rose", edge: 2, rim: 1.4, shade: 2)),
            Line(Pair(Thread("120,166 120,172 130,180 142,174")), Ink, 4),
            Line(Pair(Thread("150,164 190,160 222,166")), "#C8C0F0", 2, .7), Line(Pair(Thread("150,170 188,174 216,186")), "#C8C0F0", 2, .7),
            Part(Half("120,186 158,180 186,190 176,222 120,236"), shade: 6, marks: Line(Pair(Thread("120,204 150,202 182,196")), "#1F52DD", 8)),
            Detail(Stone(120, 214, 10, "teal"), Twice(88, x => Stone(x, 206, 6))),
            Line(Circular(44, 104), "#4A1204", 9), Line(Circular(44, 104), Metal, 5), Line(Circular(196, 104), "#4A1204", 9),
            Line(Circular(196, 104), Metal, 5),
            ForeheadJewel(84, 9, "ruby"));
    }

    static Outline Circular(double x, double y) => Disc(x, y, 10);
}
