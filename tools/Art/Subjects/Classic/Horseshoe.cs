namespace Art.Subjects.Classic;

sealed class Horseshoe : ISubject
{
    public static Drawing Draw()
    {
        Outline iron = Half("120,214 160,206 196,166 206,112 194,62 186,42* 190,28* 150,28* 146,44* 156,78 162,118 150,152 120,166");
        Outline groove = Half("120,199 152,192 182,158 191,112 182,62 176,48* 164,48* 170,80 175,116 164,152 146,174 120,181");
        Drawing shine = Fill(Taper("42,150 39,112 47,70 58,40", [0, 7, 8, 0], 8), "#fff", opacity: .9)
            + Fill(Taper("201,132 202,104 194,72", [0, 5, 0], 8), "#fff", opacity: .6)
            + Fill(Taper("92,204 120,208 148,204", [0, 4, 0], 6), "#fff", opacity: .5);
        return Figure(
            Part(iron, fill: Linear((0, "#FFE27A"), (.25, "#FFF6C0"), (.5, "#FFC93C"), (1, "#D07808")), rim: 3, gloss: shine,
                marks: Fill(groove, Linear("#C86A08", "#8A3400")) + Line(groove.Moved(0, 1.5), "#FFF0A0", 1.8, .8)),
            Detail(Each([(176, 70), (182, 110), (172, 150), (148, 180)], (right, y) => Twice(right, x => Stone(x, y, 5, "emerald")))),
            Detail(Stone(120, 192, 11, "emerald")));
    }
}
