/*
 * Draws a red alarm clock from feet, bells, case and cream face to ticks, hands and sparkles.
 */
namespace Art.Subjects.Prizes;

sealed class AlarmClock : ISubject
{
    /// <summary>
    /// Ticks sit 30 degrees apart; those with i at 0, 3, 6 or 9 are 6 wide, the rest 3.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Taper("160,190 176,214 182,222", [14, 14, 12], 8)), shade: 2),
            Part(Pair(Shape("140,52* 158,18 194,30 206,66 190,82*")), "ruby", shade: 5),
        Part(Box(112, 14, 16, 26, 7), rim: 1.4, shade: 2), Part(Disc(120, 124, 90), "ruby", shade: 9, rim: 3),
            Detail(Part(Disc(120, 124, 70), "cream", edge: 4, rim: 0, shade: 6)),
        Times(12, i => Line(Spoke(120, 124, 54, 62, 30 * i), "#7A0A2A", i % 3 == 0 ? 6 : 3)), Line("M120 124V80", "#2A0A2E", 8),
            Line("M120 124L150 140", "#2A0A2E", 8),
        Circle(120, 124, 8, "#FFC93C", "#4A1204", 2.4), Sparkle(72, 62, 14), Sparkle(196, 96, 11));
}
