namespace Art.Subjects.Pirates;

sealed class Anchor : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 34, 22) - Disc(120, 34, 10), carved: 4),
        Part(Taper("26,152 50,196 120,212 190,196 214,152", [14, 26, 32, 26, 14], 20), carved: 5),
        Part(Pair(Polygon("232,164 186,166 214,122")), carved: 4), Part(Box(107, 50, 26, 160, 8), carved: 5),
        Part(Box(64, 72, 112, 22, 10), carved: 4),
        Detail(Stone(120, 83, 9, "teal"), Stone(120, 192, 9), Twice(72, x => Stone(x, 83, 5))),
        Rope("132,40 168,60 150,108 104,120 92,160 134,176"), Sparkle(146, 60, 14), Sparkle(60, 190, 11));

    static Drawing Rope(string points) => Solid(Taper(points, [13, 13], 20), Line(Thread(points), "#4A2008", 15)
        + Line(Thread(points), "#E8B060", 10)
        + Line(Thread(points), "#A86A28", 10, dashes: "3 9") + Line(Thread(points).Moved(-1.5, -2), "#FFE8B0", 2.4, .7));
}
