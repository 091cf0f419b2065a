/*
 * Draws a magic wand with a glowing jewelled star and four small ones.
 */
namespace Art.Subjects.Prizes;

sealed class Wand : ISubject
{
    /// <summary>
    /// Small stars take an inner radius of .46 of their size, 15 giving 6.9, close to the large
    /// star's proportions.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("64,206 112,146 148,100", [17, 15, 13], 8), "onyx", shade: 4), Part(Taper("52,220 66,203 74,193", [20, 18, 18], 6), shade: 3),
        Halo(160, 76, 74, "#FFD65A", .9), Part(Star(160, 78, 5, 62, 29), shade: 7, rim: 3), Detail(Stone(160, 82, 13, "magenta")),
        Each([(52, 92, 15), (92, 52, 11), (208, 168, 16), (170, 194, 10)],
            (x, y, size) => Part(Star(x, y, 5, size, size * .46), "magenta", rim: 1.2, shade: 2)),
        Sparkle(142, 46, 16));
}
