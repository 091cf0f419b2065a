namespace Art.Subjects.Egypt;

sealed class Ankh : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Polygon("108,104 132,104 142,216 98,216"), carved: 4), Part(Polygon("112,106 112,138 34,146 34,98"), carved: 4),
        Part(Polygon("128,106 128,138 206,146 206,98"), carved: 4), Part(Disc(120, 66, 46, 52) - Disc(120, 66, 23, 29), carved: 4),
        Detail(Stone(120, 122, 17, "teal"), Stone(120, 194, 9), Twice(54, x => Stone(x, 122, 9))),
        Detail(Stone(120, 24, 7)), Sparkle(92, 36, 16), Sparkle(190, 104, 12));
}
