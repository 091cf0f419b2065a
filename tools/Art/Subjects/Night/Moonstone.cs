/*
 * Paints a crescent on a round stone; the disc of radius 102 shows as a ring 16 wide round the one
 * of 86.
 */
namespace Art.Subjects.Night;

sealed class Moonstone : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 120, 102), carved: 3, fill: "#FFA51E", edge: 4),
        Part(Disc(120, 120, 86), "sapphire", fill: Radial((0, "#8FB4FF"), (.55, "#3A3AD0"), (1, "#140A60")).In(cy: .4, r: .7)),
        Part(Shape("140,48* 88,58 58,112 86,172 144,184 184,148* 136,146 108,100"), "cream"),
        Sparkle(152, 96, 22), Sparkle(178, 120, 11));
}
