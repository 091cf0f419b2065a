namespace Art.Subjects.People;

sealed class NileQueen : ISubject
{
    public static Drawing Draw() => new Lady(["#4A4488", "#2A2458", "#16103A", "#0A0620"], "teal", ["#D8FFF8", "#2FE0A0", "#067A5A"], "#120A24").Draw(
        Part(Half("120,40 152,46 172,72 174,92* 150,70 120,64"), shade: 4) + Detail(Twice(160, x => Stone(x, 76, 4.5, "teal")))
        + Part(Centred("M0 -104C10 -102 13 -90 9 -80C6 -70 7 -62 7 -48L-7 -48C-7 -62 -6 -70 -9 -80C-13 -90 -10 -102 0 -104Z"), shade: 3)
            + Detail(Stone(120, 46, 6))
        + Line(Pair(Thread("158,118 176,112")), "#0A1450", 4)
            + Part(Half("120,186 160,186 196,206 204,232* 120,240"), shade: 5, marks: Line(Pair(Thread("120,206 160,204 192,222")), "#1F52DD", 7)
            + Line(Pair(Thread("120,220 156,218 186,232")), "#E8304A", 5))
        + Detail(Stone(120, 208, 9, "ruby")) + Sparkle(70, 60, 12), straight: true);
}
