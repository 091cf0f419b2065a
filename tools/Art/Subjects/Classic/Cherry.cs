namespace Art.Subjects.Classic;

sealed class Cherry : ISubject
{
    public static Drawing Draw() => Figure(
        Stalk("152,36 116,66 84,122"), Stalk("152,36 160,76 164,128"),
        Berry(80, 158, 1), Berry(164, 164, .96),
        Leaf((150, 38), (46, 54), 42),
        Part(Box(138, 26, 30, 15, 7), "wood", rim: 2, shade: 3));

    static Drawing Stalk(string points) => Part(Taper(points, [11, 6.5, 6.5], 8), "lime", rim: 1.8, shade: 3);

    static Drawing Berry(double x, double y, double size)
    {
        var (left, top) = (x - 120 * size, y - 120 * size);
        Drawing shine = Fill(Taper("87,125 88,107 98,91 109,82", [4, 12, 15, 9], 8, blunt: true), Gloss(.95, .45))
            + Oval(140, 91, 5.6, 3.8, "#fff", 30, opacity: .85);
        Drawing marks = Oval(120, 158, 29, 14, Radial((0, "#FF9AA8", .8), (1, "#FF5A78", 0)))
            + Fill(Shape("103,85* 120,94 137,85* 120,78"), "#6A0430", opacity: .75);
        return Part(Half("120,82 140,74 166,112 154,155 120,167").Scaled(size, size, (0, 0)).Moved(left, top), "ruby",
            fill: Ball("ruby"), marks: marks.At(left, top, size), gloss: shine.At(left, top, size), rim: 2.4);
    }
}
