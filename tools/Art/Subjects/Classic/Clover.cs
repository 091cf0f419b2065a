namespace Art.Subjects.Classic;

sealed class Clover : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("122,128 150,182 192,222", [10, 11, 17], 8), "emerald", rim: 1.8, shade: 3),
        Each([180, 90, 270, 0], Lobe),
        Detail(Stone(120, 118, 9, "amber")),
        Sparkle(168, 52, 14));

    /// <summary>The whole leaf as one outline, for small signs of luck; 150 across at size 1.</summary>
    internal static Outline Leaf(double x, double y, double size) =>
        Outline.Sum(new[] { 0, 90, 180, 270 }.Select(turn => Heart.Turned(turn, (120, 118)))).Scaled(size, size, (120, 118)).Moved(x - 120, y - 118);

    static Outline Heart => Half("120,118* 142,96 162,66 156,36 134,28 120,40*");

    static Drawing Lobe(int turn)
    {
        Outline whole = Heart.Turned(turn, (120, 118));
        Outline inner = whole.Scaled(.8, .78, whole.Bounds.Middle with { Y = whole.Bounds.Middle.Y - 3 });
        Drawing veins = Line(Thread("120,112 120,62").Turned(turn, (120, 118)), "#EAFFD8", 4, .55)
            + Twice(136, x => Line(Thread((120, 88), (x, 66)).Turned(turn, (120, 118)), "#EAFFD8", 2.6, .4));
        return Part(whole, "emerald", fill: Linear((0, "#A6FF7A"), (.4, "#2ED45E"), (1, "#06803F")), shade: 5, marks: veins,
            gloss: Fill(inner, Linear((0, "#F4FFD0", .55), (.55, "#D4FF9A", .06), (1, "#D4FF9A", 0))));
    }
}
