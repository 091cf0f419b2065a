namespace Art.Subjects.Classic;

sealed class Lemon : ISubject
{
    public static Drawing Draw()
    {
        Outline fruit = Shape("14,120 20,109 40,101 72,68 120,54 168,68 200,101 218,110 225,120 218,130 200,139 168,172 120,186 72,172 40,139 20,131")
            .Scaled(.9).Turned(-34).Moved(-6, -10);
        Paint skin = Radial((0, "#FFFBA8"), (.35, "#FFE62E"), (.75, "#FFBE0A"), (1, "#E08600")).In(.45, .36, .66, .42, .25);
        Drawing pores = Each([(150, 100), (166, 84), (132, 132), (172, 112), (110, 150), (146, 148), (90, 162), (122, 98)],
            (x, y) => Circle(x, y, 2.3, "#E89A00", opacity: .65));
        Drawing shine = Fill(Shape("58,136 70,104 104,72 132,62 122,80 92,104 76,134"), Gloss());
        return Figure(
            Leaf((168, 62), (214, 30), 30, veins: 2),
            Part(fruit, "lemon", fill: skin, shade: 11, marks: pores, gloss: shine),
            Slice(166, 172));
    }

    static Drawing Slice(double x, double y)
    {
        Paint juice = Radial((0, "#FFF79A"), (1, "#FFC60A")).Round(x, y, 42);
        Drawing flesh = Circle(x, y, 39, "#FFFBE0") + Times(8, i =>
            Fill(Polygon(Around(x, y, 9, 45 * i + 22.5), Around(x, y, 34, 45 * i + 6), Around(x, y, 37, 45 * i + 22.5),
                Around(x, y, 34, 45 * i + 39)), juice, juice, 5)
            + Line(Spoke(x, y, 20, 31, 45 * i + 22.5), "#fff", 3, .6));
        return Part(Disc(x, y, 46), "lemon", shade: 4, rim: 2.4, marks: flesh,
            gloss: Fill(Shape("122,163* 138,134 170,127 199,141* 162,152"), Gloss(.55, .1)));
    }
}
