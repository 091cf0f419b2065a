namespace Art.Subjects.Pirates;

internal sealed class CaptainsHat : ISubject
{
    public static Drawing Draw()
    {
        var trim = Line(Pair(Thread("120,34 158,46 190,86 220,138")), "#FFC93C", 7)
            + Line(Pair(Thread("120,30 158,42 190,82 220,134")), "#FFF3B0", 2);
        return Figure(
            Part(Taper("168,56 206,34 232,44", [10, 30, 0], 10), "ruby", rim: 2, shade: 5,
                marks: Line(Thread("170,58 204,42 228,46"), "#FFD0C0", 2.6)),
            Part(Half("120,30 160,40 194,80 228,140* 212,172 168,156 120,158"), "onyx", shade: 11, rim: 2.4, marks: trim,
                gloss: Fill(Shape("54,108* 74,72 104,54* 84,84 72,116"), "#fff", opacity: .22)),
            Part(Shape("16,142* 60,152 120,148 180,152 224,142* 214,182 168,200 120,194 72,200 26,182"), "onyx", shade: 6,
                marks: Line(Thread("24,152 66,162 120,158 174,162 216,152"), "#FFC93C", 6)),
            Detail(Shell(120, 120, 40, 7, 150), Pearl(120, 112, 11)), Sparkle(66, 70, 13));
    }
}
