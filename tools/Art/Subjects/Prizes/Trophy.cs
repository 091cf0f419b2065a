/*
 * Draws a gold trophy cup with two handles, a starred front and a ruby plinth.
 */
namespace Art.Subjects.Prizes;

sealed class Trophy : ISubject
{
    public static Drawing Draw() => Figure(
        Line(Pair(Thread("166,54 212,48 214,92 156,120")), "#4A1204", 21),
            Part(Pair(Taper("164,54 208,50 212,92 160,118", [12, 14, 14, 12], 14)), shade: 3),
        Part(Half("120,32 180,32* 178,92 156,128 132,144 128,170* 120,170"), shade: 10, rim: 3,
            marks: Fill(Shape("76,38* 92,38* 94,96 108,132* 82,104"), "#fff", opacity: .45)),
        Part(Box(56, 22, 128, 20, 9), shade: 4), Part(Half("120,164 140,166 160,186* 120,188"), shade: 3),
        Part(Box(70, 184, 100, 32, 7), "ruby", shade: 6), Detail(Part(Box(88, 192, 64, 16, 4), edge: 2, rim: 1.4, shade: 2)),
        Detail(Part(Star(120, 84, 5, 30, 14), "ruby", edge: 3, shade: 4)), Sparkle(80, 52, 16), Sparkle(164, 118, 12));
}
