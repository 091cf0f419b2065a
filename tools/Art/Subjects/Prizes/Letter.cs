/*
 * Draws a cream envelope, its folded flap and a red wax seal with a heart.
 */
namespace Art.Subjects.Prizes;

/// <summary>An envelope with a seal.</summary>
sealed class Letter : ISubject
{
    /// <summary>
    /// The flap's tip reaches y = 144, and the seal, centred at (120, 132) with radius 30, comes
    /// later to cover it.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(22, 54, 196, 136, 12), "cream", shade: 9, rim: 3, marks: Line("M26 186L98 122M214 186L142 122", "#C89A5A", 4, .7)),
        Part(Shape("24,58* 216,58* 130,140 120,144 110,140"), "cream", fill: Linear("#FFFFFF", "#FFE8C8"), edge: 4, shade: 6, rim: 3),
        Part(Disc(120, 132, 30), "ruby", shade: 6), Detail(Part(Shape("120,150* 100,130 106,114 120,122* 134,114 140,130"), "coral", edge: 2,
            rim: 1.6, shade: 3)),
        Sparkle(50, 84, 14), Sparkle(192, 164, 11));
}
