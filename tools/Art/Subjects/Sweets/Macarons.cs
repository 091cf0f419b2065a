/*
 * Draws three macarons in a pile and a cherry on top; the upper one is placed last and so overlaps
 * the two below.
 */
namespace Art.Subjects.Sweets;

sealed class Macarons : ISubject
{
    public static Drawing Draw() => Figure(Macaron(66, 172, "lime", "rose"), Macaron(174, 172, "amethyst", "lemon"), Macaron(120, 104, "rose", "teal"),
        Part(Disc(120, 40, 18), "ruby", fill: Ball("ruby"), shade: 4, gloss: Oval(113, 33, 6, 4, "#fff", -30, opacity: .85)), Sparkle(70, 82, 16),
            Sparkle(196, 150, 12));

    /// <summary>
    /// Here y is the top of the filling, not the middle of the sweet: the whole reaches from y - 48
    /// to y + 42. It is built upwards, so the top shell covers the filling's upper edge. The nine
    /// small curves, each 12 wide, join into one frilled line.
    /// </summary>
    static Drawing Macaron(double x, double y, string shell, string cream) =>
        Part(Box(x - 52, y + 10, 104, 32, 15), shell, shade: 6)
        + Part(Box(x - 49, y, 98, 18, 8), cream, edge: 2.4, rim: 1.6, shade: 3)
        + Part(Shape((x - 54, y), (x - 44, y - 34), (x, y - 48), (x + 44, y - 34), (x + 54, y), (x, y + 5)), shell, shade: 7, rim: 2.8,
            marks: Line(Trails(9, i => $"M{x - 50 + 12 * i} {y - 6}q6 8 12 0"), "#fff", 3, .5),
            gloss: Oval(x - 20, y - 30, 17, 7, "#fff", -20, opacity: .75));
}
