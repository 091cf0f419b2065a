/*
 * Draws two crossed swords behind a blue shield with a gold panel and a ruby star.
 */
namespace Art.Subjects.Prizes;

/// <summary>Crossed before a shield.</summary>
sealed class Swords : ISubject
{
    /// <summary>
    /// One sword is given and Pair supplies its mirror image. The blades cross near (120, 136),
    /// inside the shield, which comes later and hides the crossing.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Polygon("204,20 214,46 84,196 68,180")), "steel", shade: 5, rim: 2.4,
            marks: Line(Pair(Thread("204,34 82,182")), "#fff", 4, .7)),
        Part(Pair(Taper("52,168 72,188 98,206", [14, 16, 14], 10)), shade: 3),
            Part(Pair(Taper("70,190 52,210 44,220", [15, 14, 18], 8)), "leather", shade: 3),
        Part(Half("120,48 176,62* 176,122 154,166 120,188"), "sapphire", shade: 10, rim: 3),
        Detail(Part(Half("120,66 160,76* 160,120 144,150 120,168"), "gold", edge: 3, shade: 5),
            Part(Star(120, 114, 5, 30, 14), "ruby", edge: 3, shade: 4)),
        Sparkle(196, 44, 14), Sparkle(78, 78, 12));
}
