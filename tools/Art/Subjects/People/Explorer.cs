/*
 * Paints a lady in a sun hat with goggles by giving Lady her colours and one summed drawing as
 * crown.
 */
namespace Art.Subjects.People;

sealed class Explorer : ISubject
{
    /// <summary>
    /// Since the crown lies over everything, the neckerchief is part of it too, to show above the
    /// gown; the hat's band follows the hat, and the goggles follow the band.
    /// </summary>
    public static Drawing Draw() => new Lady(["#FFC890", "#D8641E", "#9A3410", "#4A1404"], "emerald", Amber, "#6A2408").Draw(
        Part(Shape("98,182* 120,190 142,182* 144,198 120,222* 96,198"), "ruby", shade: 3)
        + Part(Half("120,50 170,58 204,84 198,96 160,88 120,86"), "cream", fill: Linear("#FFEFC0", "#D8A860"), shade: 5)
        + Part(Half("120,10 156,20 174,50 176,74* 120,72"), "cream", fill: Linear("#FFF8DC", "#F0CC88", "#C8964A"), shade: 7,
            marks: Line(Pair(Thread("126,10 144,32 148,60")), "#B0703C", 3, .6) + Line(Thread("60,68 120,62 180,68"), "#74340F", 15))
        + Part(Disc(120, 10, 11, 6), "leather", shade: 2) + Twice(140, x => Detail(Stone(x, 58, 13, "teal"))) + Sparkle(94, 50, 11));
}
