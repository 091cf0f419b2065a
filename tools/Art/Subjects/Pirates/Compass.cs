namespace Art.Subjects.Pirates;

sealed class Compass : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 30, 18) - Disc(120, 30, 8), shade: 4), Part(Box(106, 40, 28, 20, 5), shade: 3), Part(Disc(120, 132, 88), shade: 9, rim: 3),
        Detail(Part(Disc(120, 132, 70), "cream", edge: 4, rim: 0, shade: 10,
            marks: Times(24, i => Line(Spoke(120, 132, i % 6 == 0 ? 52 : 58, 65, 15 * i), "#8A4A1C", i % 6 == 0 ? 4 : 2)))),
        Fill(Star(120, 132, 4, 52, 13, 45), "#E8B868", "#8A4A1C", 2), Fill(Star(120, 132, 4, 58, 14), "#F8DCA0", "#8A4A1C", 2),
        Detail(Part(Polygon("120,78 134,132 106,132").Turned(32, (120, 132)), "ruby", edge: 2.4, rim: 1.4, shade: 2),
            Part(Polygon("120,186 134,132 106,132").Turned(32, (120, 132)), "sapphire", edge: 2.4, rim: 1.4, shade: 2),
            Part(Disc(120, 132, 10), edge: 2.4, shade: 2)),
        Fill(Shape("62,112* 72,84 120,70 168,84 178,112* 120,96"), Gloss(.5, .05)), Sparkle(64, 74, 17));
}
