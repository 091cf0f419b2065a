/*
 * Draws a six-pointed badge with knobs, a round plate and a small pearl star in the middle.
 */
namespace Art.Subjects.Frontier;

sealed class SheriffStar : ISubject
{
    /// <summary>
    /// The knobs use the same 60-degree step as the star's points and sit at radius 84, just inside
    /// its 88. The 24 dots at radius 42 run along the gold ring left between the discs of 47 and
    /// 36.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Star(120, 120, 6, 88, 48), carved: 5, edge: 4, gloss: Times(6, i => Line(Spoke(120, 120, 50, 74, 60 * i), "#A85A04", 4))),
        Times(6, i => Knob(Around(120, 120, 84, 60 * i))),
        Detail(Part(Disc(120, 120, 47), shade: 5),
            Part(Disc(120, 120, 36), "sapphire", edge: 2, shade: 5, gloss: Fill("M88 110A34 34 0 0 1 152 110Q120 122 88 110Z", Gloss(.5, .08)))),
        Times(24, i => Circle(Around(120, 120, 42, 15 * i), 2.2, "#FFF3B0")),
        Detail(Part(Star(120, 121, 5, 27, 12.5), "pearl", edge: 2.4, rim: 1.4, shade: 3)),
        Sparkle(70, 72, 15), Sparkle(160, 46, 12));

    static Drawing Knob(Point at) => Part(Disc(at.X, at.Y, 11), fill: Ball("gold"), shade: 3);
}
