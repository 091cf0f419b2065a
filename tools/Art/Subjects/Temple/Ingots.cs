/*
 * Draws three golden ingots in a pile, with coins, a stone and sparkles around them; the upper
 * ingot comes first, so the lower two overlap it.
 */
namespace Art.Subjects.Temple;

sealed class Ingots : ISubject
{
    public static Drawing Draw() => Figure(
        Ingot(120, 74), Ingot(72, 128), Ingot(168, 128), Coin(26, 158, 20, -8), Coin(214, 158, 20, 8), Coin(98, 168, 16, 6), Coin(142, 168, 16, -6),
        Stone(120, 112, 14), Sparkle(112, 42, 18), Sparkle(46, 102, 12), Sparkle(196, 106, 13));

    static Drawing Ingot(double x, double y)
    {
        // The dome follows the back rim and the bowl follows the dome, so the bowl hides the
        // dome's foot.
        return Part(Put(Half("120,92 160,88 190,88* 160,112 120,116")), fill: Linear("#C87A10", "#8A4A00"), rim: 1.4, shade: 0)
            + Part(Put(Half("120,66 148,76 160,104 120,118")), fill: Ball("gold"), shade: 5,
                gloss: Fill(Put(Disc(112, 80, 12, 6, -15)), "#fff", opacity: .9))
            + Part(Put(Shape("50,88* 72,100 120,106 168,100 190,88* 186,126 160,152 120,158 80,152 54,126")), shade: 7,
                fill: Linear((0, "#FFE27A"), (.4, "#FFC02E"), (1, "#C86E06")),
                gloss: Fill(Put(Shape("62,108* 90,116 112,118* 92,130 70,126")), "#fff", opacity: .6));

        // Shapes are written around 120, 120. Moving comes last, so the offset is not scaled:
        // Ingot(72, 128) shifts by -48, 8.
        Outline Put(Outline outline) => outline.Scaled(.92).Moved(x - 120, y - 120);
    }
}
