/*
 * Draws a round black bomb with a fuse, a steel collar and a burning spark.
 */
namespace Art.Subjects.Prizes;

sealed class Bomb : ISubject
{
    /// <summary>
    /// The spark's star, its gradient and the last sparkle share the centre (198, 38), so move them
    /// together or the glow slips off the flame.
    /// </summary>
    public static Drawing Draw() => Figure(
        Halo(196, 34, 40, "#FFB02E"), Part(Taper("146,72 168,36 196,40", [8, 8, 6], 10), "wood", rim: 1.6, shade: 2),
        Part(Disc(108, 140, 84), "onyx", fill: Radial((0, "#8A80E0"), (.4, "#3A2F78"), (1, "#120A38")).In(.34, .3, .8), shade: 12, rim: 3),
        Part(Polygon("122,62 152,54 170,84 142,96"), "steel", rim: 2, shade: 4), Oval(76, 104, 22, 13, Gloss(.9, .1), -38),
        Part(Star(198, 38, 8, 28, 12), "fire", fill: Radial((0, "#FFFBD0"), (.5, "#FFC93C"), (1, "#FF5A1F")).Round(198, 38, 28), edge: 2.4,
            rim: 0, shade: 0), Sparkle(198, 38, 14));
}
