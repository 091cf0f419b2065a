/*
 * Hangs beads along a chain with a large pendant in the middle. Bead 5 is left out because its
 * place, at (120, 134), belongs to the pendant's clasp.
 */
namespace Art.Subjects.Jewels;

sealed class Necklace : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Taper("36,24 44,76 76,122 120,140 164,122 196,76 204,24", [9, 9], 24), rim: 1.6, shade: 3),
        Each(Enumerable.Range(0, 11), i => i == 5 ? Drawing.None : Bead(i)),
        Part(Half("120,126 152,138 170,168 152,204 120,232"), shade: 5), Detail(Gem(120, 178, 38, "magenta", 10)),
            Part(Disc(120, 130, 12), rim: 1.6, shade: 2),
        Sparkle(104, 162, 17), Sparkle(188, 90, 12));

    /// <summary>
    /// Beads shrink away from the middle: i = 4 has radius 10.3, i = 0 has 7.5. Since i and 10 - i
    /// share parity, the colours match on both sides.
    /// </summary>
    static Drawing Bead(int i)
    {
        Point at = Around(120, 36, 98, 270 - 18 * i);
        double r = 11 - Math.Abs(i - 5) * .7;
        return Part(Disc(at.X, at.Y, r + 3), rim: 1.4, shade: 2) + Detail(Stone(at.X, at.Y, r - 1, i % 2 == 0 ? "teal" : "magenta"));
    }
}
