/*
 * Draws a slanted key with two teeth and a jewelled bow.
 */
namespace Art.Subjects.Prizes;

sealed class Key : ISubject
{
    /// <summary>
    /// The shaft starts about 44 from the bow's centre, inside its radius of 52, so the later bow
    /// covers the joint.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("108,132 160,80 206,34", [19, 18, 18], 8), shade: 4), Part(Polygon("176,56 190,42 216,68 202,82"), shade: 3),
        Part(Polygon("152,80 166,66 186,86 172,100"), shade: 3), Part(Disc(76, 162, 52), shade: 9, rim: 3),
        Detail(Part(Disc(76, 162, 27), "amethyst", fill: Linear("#3A1474", "#5A24B0"), edge: 3, rim: 0, shade: 4)), Stone(76, 162, 15),
            Sparkle(54, 126, 15),
        Sparkle(190, 30, 12));
}
