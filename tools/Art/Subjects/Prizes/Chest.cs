/*
 * Draws a closed wooden chest with metal straps, a band across the seam and a lock plate with a
 * keyhole.
 */
namespace Art.Subjects.Prizes;

/// <summary>A chest that is still locked.</summary>
sealed class Chest : ISubject
{
    /// <summary>
    /// Lid and base meet at y = 112, and the band, y 102 to 122, comes later to cover that seam.
    /// Lid planks bow upward through a control point 14 higher; base planks are straight.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("40,112* 42,66 74,38 120,34 166,38 198,66 200,112*"), "wood", fill: Linear("#E89A50", "#B85A20", "#7A300C"), shade: 7,
            rim: 2.8,
            marks: Each([62, 84], y => Line($"M40 {y}Q120 {y - 14} 200 {y}", "#4A1A05", 2.6))),
        Part(Shape("42,112* 198,112* 192,206 180,214 60,214 48,206"), "wood", fill: Linear("#D98040", "#A84F1C", "#6A2608"), shade: 9,
            marks: Each([142, 168, 192], y => Line($"M40 {y}H200", "#4A1A05", 2.6))),
        Detail(Part(Pair(Shape("156,40* 176,46 184,70 184,110* 162,110* 162,68")), rim: 1.8, shade: 3),
            Part(Pair(Box(162, 112, 20, 102, 2)), rim: 1.8, shade: 4)),
        Part(Box(34, 102, 172, 20, 6), rim: 2, shade: 4), Part(Shape("98,92* 142,92* 144,130 120,154 96,130"), shade: 5),
        Circle(120, 116, 8, "#3A1000"), Fill("M116 118L112 138H128L124 118Z", "#3A1000"), Sparkle(70, 60, 15), Sparkle(186, 92, 11));
}
