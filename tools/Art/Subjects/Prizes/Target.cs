/*
 * Draws a ringed target with an arrow stuck in its centre.
 */
namespace Art.Subjects.Prizes;

sealed class Target : ISubject
{
    /// <summary>
    /// Rings go from radius 96 down to 12, since a larger disc placed later would hide the smaller
    /// ones. The arrow starts beside their shared centre.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Disc(112, 128, 96), "ruby", shade: 8, rim: 3), Detail(Part(Disc(112, 128, 74), "cream", edge: 3, rim: 0, shade: 5),
            Part(Disc(112, 128, 52), "ruby", edge: 3, rim: 0, shade: 5), Part(Disc(112, 128, 30), "cream", edge: 3, rim: 0, shade: 4),
            Part(Disc(112, 128, 12), edge: 3, rim: 1.4, shade: 2)),
        Part(Taper("114,126 160,80 200,40", [9, 10, 10], 8), "wood", rim: 1.6, shade: 2),
        Part(Shape("178,62* 182,30 206,10* 206,34* 230,34* 210,58"), "teal", rim: 2, shade: 4), Sparkle(64, 76, 14));
}
