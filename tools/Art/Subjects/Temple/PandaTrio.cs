/*
 * Draws three pandas from the catalogue on a red disc, the largest last and so in front.
 */
namespace Art.Subjects.Temple;

sealed class PandaTrio : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 124, 108), fill: Ball("ruby"), shade: 6),
        Each([(0, 10, .54), (110, 10, .54), (29, 66, .76)], (x, y, size) => Catalogue.Draw("Panda").At(x, y, size)));
}
