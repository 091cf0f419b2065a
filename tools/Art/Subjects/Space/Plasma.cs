/*
 * Draws a glass ball on a stand, with bolts that leave its bright core in all directions.
 */
namespace Art.Subjects.Space;

/// <summary>Lightning in a ball of glass.</summary>
sealed class Plasma : ISubject
{
    /// <summary>
    /// Seven bolts at steps of 51 degrees, from 14 to 320, come close to an even spread, since 7
    /// times 51 is 357.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,186 162,186 176,214 184,232* 120,234"), "steel", shade: 6), Part(Half("120,184 160,182 166,198 120,204"), rim: 2, shade: 4),
        Part(Disc(120, 102, 92), "amethyst", fill: Radial((0, "#FF8AF0"), (.35, "#8A2AE0"), (1, "#180A5A")).In(r: .55), shade: 8, rim: 3.4,
            marks: Times(7, i => Bolt(51 * i + 14)) + Halo(120, 102, 44, "#FFFFFF", .9),
            gloss: Fill(Shape("44,92* 54,50 96,22* 76,52 62,94"), Gloss(.75, .1))),
        Circle(120, 102, 15, Radial("#FFFFFF", "#8AF0FF")), Sparkle(168, 54, 18), Sparkle(70, 140, 12));

    /// <summary>
    /// The same path is stroked twice, wide and faint below, thin and bright above, which gives a
    /// glow. It ends 90 from the centre, just inside the ball's radius of 92.
    /// </summary>
    static Drawing Bolt(double turn) =>
        (Line("M120 102L130 74L114 58L126 36L118 12", "#FF5AF0", 9, .6) + Line("M120 102L130 74L114 58L126 36L118 12", "#E8FFFF", 3.6)).Turned(turn,
            (120, 102));
}
