namespace Art.Subjects.Pirates;

sealed class CaptainsHat : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("150,74 190,30 228,22 238,52", [26, 40, 30, 0], 12), "ruby", shade: 6,
            marks: Line(Thread("156,72 192,42 226,34"), "#FFD0C0", 3)),
        Part(Taper("146,80 178,54 214,56 230,78", [20, 30, 22, 0], 12), "coral", shade: 5,
            marks: Line(Thread("152,78 182,64 216,66"), "#FFE8D8", 2.4)),
        Part(Half("120,42 158,50 176,84 182,130* 120,136"), "onyx", shade: 9),
        Part(Half("120,72 160,80 196,108 236,112* 226,158 184,184 120,172"), "onyx", shade: 10, rim: 2.8,
            marks: Line(Thread("10,118 46,112 82,86 120,78 158,86 194,112 230,118"), "#FFC93C", 9)
                + Line(Thread("10,115 46,109 82,83 120,75 158,83 194,109 230,115"), "#FFF3B0", 2.4)),
        Detail(Shell(120, 146, 42, 7, 150), Pearl(120, 138, 12)), Twice(196, x => Circle(x, 134, 5.5, "#4A1204") + Circle(x, 134, 4, "#FFD65A")),
        Sparkle(62, 96, 13));
}
