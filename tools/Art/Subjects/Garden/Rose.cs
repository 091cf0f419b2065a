/*
 * Layers a rose from the outside in: two leaves, then rings of 6, 5 and 4 petals, then the curled
 * heart, each covering the inner edge of the one before.
 */
namespace Art.Subjects.Garden;

sealed class Rose : ISubject
{
    public static Drawing Draw() => Of("ruby");

    /// <summary>
    /// Takes the petal material as an argument, so the same flower can be drawn in another colour;
    /// Draw asks for ruby.
    /// </summary>
    public static Drawing Of(string material) => Figure(
        Leaf((110, 150), (18, 204), 44), Leaf((130, 150), (222, 204), 44),
        Petals(material, 6, 56, 46, 0), Petals(material, 5, 38, 36, 30), Petals(material, 4, 21, 26, 10),
        Part(Disc(120, 112, 21), material, edge: 2.6, rim: 2, shade: 6, marks: Line("M120 112q7 -5 8 3q-2 10 -13 6q-9 -7 -3 -17q9 -8 20 -1", "#3A0418", 3, .7)),
        Sparkle(66, 54, 15), Sparkle(178, 92, 10));

    static Drawing Petals(string material, int count, double ring, double size, double turn) => Times(count, i =>
    {
        // Spaces the petals evenly from turn: 5 petals with turn 30 stand at 30, 102, 174, 246 and
        // 318 degrees.
        double degrees = turn + 360.0 * i / count;
        Point at = Around(120, 112, ring, degrees);
        return Part(Disc(at.X, at.Y, size, size * .84, degrees), material, edge: 2.6, rim: 2.4, shade: size / 4);
    });
}
