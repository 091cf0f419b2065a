namespace Art.Subjects.Pirates;

sealed class MessageBottle : ISubject
{
    public static Drawing Draw()
    {
        Outline Turned(Outline outline) => outline.Turned(28, (120, 120));
        Drawing scroll = Fill(Turned(Box(92, 106, 56, 96, 8)), Across("#FFF6D8", "#FFE0A0", "#D89A50"), "#5A2A0A", 3)
            + Line(Turned(Trace("M100 106V202")), "#B87A3A", 2.4, .7) + Line(Turned(Trace("M90 152H150")), "#4A0414", 13)
            + Line(Turned(Trace("M90 152H150")), "#FF3D55", 8);
        return Figure(
            Part(Turned(Box(103, -14, 34, 40, 7)), "wood", shade: 5, marks: Each([(112, 6, 3), (126, 0, 2.4), (128, 12, 3)],
                (x, y, r) => Circle(x, y, r, "#6A3410", opacity: .7))),
            Part(Turned(Half("120,18 141,20* 142,62 158,84 176,106 178,200 164,222 120,226")), "emerald",
                fill: Across("#0A8A5A", "#5AE8A0", "#2AC88A", "#067A5A"), shade: 9, rim: 3, marks: scroll,
                gloss: Fill(Turned(Shape("74,120* 78,108 88,98* 84,140 84,196* 74,190")), Gloss(.9, .35))
                    + Fill(Turned(Box(106, 30, 7, 40, 3)), Gloss(.8, .3))),
            Part(Turned(Box(96, 14, 48, 16, 7)), "emerald", fill: Across("#0A8A5A", "#A8FFC8", "#2AC88A", "#067A5A"), shade: 3),
            Detail(Stone(113, 153, 10)), Sparkle(96, 96, 15), Sparkle(170, 168, 11));
    }
}
