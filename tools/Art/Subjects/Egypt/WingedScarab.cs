/*
 * Builds a winged beetle from back to front: three feather rows from Wing, longest first, then the
 * legs, discs, body halves and stone laid over the feather roots.
 */
namespace Art.Subjects.Egypt;

sealed class WingedScarab : ISubject
{
    public static Drawing Draw() => Figure(
        Wing(112, 22, "sapphire"), Wing(88, 20, "teal"), Wing(62, 18, "gold"),
        Part(Pair(Taper("136,170 162,194 150,224", [13, 11, 4], 8) + Taper("132,86 154,64 142,36", [12, 11, 4], 8)), shade: 3),
        Part(Disc(120, 36, 25), "ruby", fill: Ball("ruby"), shade: 4, gloss: Oval(112, 26, 9, 5, "#fff", -20, opacity: .8)),
        Part(Half("120,68 136,72 142,90 120,102"), shade: 4),
        Part(Pair(Shape("121,122* 158,120* 162,156 146,192 121,206*")), shade: 8, gloss: Oval(98, 152, 6, 20, "#fff", 4, opacity: .7)),
        Part(Half("120,90 148,94 160,122* 120,132"), shade: 5), Detail(Stone(120, 111, 10, "emerald")), Sparkle(150, 146, 15), Sparkle(28, 70, 12));

    static Drawing Wing(double reach, double width, string material) => Times(6, i =>
    {
        // Each step turns a feather 20 degrees less and makes it longer. For reach 112, i = 0
        // gives 132 degrees and length 80.64, and i = 5 gives 32 degrees and 122.64.
        var (degrees, length) = (132 - 20 * i, reach * (.72 + .075 * i));
        // The disc is centred at .6 of the length and extends .44 either way, so a feather covers
        // .16 to 1.04 of its length from the root at (140, 132).
        Point tip = Around(140, 132, length * .6, degrees);
        return Part(Pair(Disc(tip.X, tip.Y, width * .66, length * .44, degrees)), material, edge: 2.4, rim: 1.8, shade: 3);
    });
}
