/*
 * Makes a ring by cutting a disc of radius 54 from one of 74, then covers the band's top with a
 * setting, a sapphire and two pearls.
 */
namespace Art.Subjects.Jewels;

sealed class Ring : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 152, 74, 74) - Disc(120, 152, 54, 54), carved: 4, edge: 4), Part(Half("120,92 150,90 158,74* 120,68"), shade: 4),
        Gem(120, 54, 46, "sapphire", 10), Part(Pair(Disc(168, 78, 12)), "pearl", fill: Linear("#FFFFFF", "#C8E0FF"), rim: 1.6, shade: 2),
        Sparkle(98, 34, 20), Sparkle(150, 62, 13), Sparkle(60, 130, 12));
}
