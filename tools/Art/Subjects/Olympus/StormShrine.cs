/*
 * Paints a temple with a lightning bolt before a storm cloud. The cloud and dark interior lie
 * behind columns, steps and gable; glow and bolt come near the end, to cross them all.
 */
namespace Art.Subjects.Olympus;

sealed class StormShrine : ISubject
{
    /// <summary>
    /// Columns at 50, 84, 156 and 190 mirror about 120 and leave the middle open for the bolt.
    /// Their shafts end at 116 + 82 = 198, behind the step that starts at 194.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Disc(190, 76, 36) + Disc(152, 48, 38)) + Disc(120, 44, 38), "onyx", fill: Linear("#B8B0F0", "#4A3E98"), rim: 0, shade: 0),
        Part(Box(44, 106, 152, 96), "sapphire", fill: Radial("#E4FFFF", "#2F8CFF", "#14237F"), rim: 0, shade: 0),
        Each([50, 84, 156, 190],
            x => Part(Box(x - 10, 116, 20, 82), "pearl", fill: Pillar("pearl"), shade: 0, marks: Line($"M{x - 3} 120V196M{x + 4} 120V196", "#7A78C0", 2, .6))
            + Part(Box(x - 14, 116, 28, 10, 4), edge: 2.4, shade: 2)),
        Part(Box(28, 194, 184, 15, 3), "pearl", shade: 3), Part(Box(16, 208, 208, 16, 3), "pearl", shade: 4),
        Part(Polygon("120,50 222,102 222,116 18,116 18,102"), shade: 4), Detail(Part(Polygon("120,66 190,101 50,101"), "sapphire", edge: 2, shade: 3)),
        Halo(120, 130, 70, "#FFF68A", .6),
        Part(Polygon("126,64 92,144 116,144 102,214 152,120 127,120 150,64"), "lemon", fill: Linear("#FFFFE0", "#FFE23A", "#FF9A0A"), edge: 4, shade: 3),
        Sparkle(138, 72, 18), Sparkle(42, 60, 12));
}
