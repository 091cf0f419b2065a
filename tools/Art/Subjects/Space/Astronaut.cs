/*
 * Draws an astronaut's helmet and shoulders, with stars and a ringed planet mirrored in the visor
 * and three lamps on the chest.
 */
namespace Art.Subjects.Space;

sealed class Astronaut : ISubject
{
    const string Ink = "#14183A";

    /// <summary>
    /// The visor sits 10 inside its frame on all sides. The planet's ring is an oval with no fill,
    /// only a stroke, so the planet shows through it. The lamps choose their colour by x, so moving
    /// one means changing the test too: 100 is red, 120 yellow and the rest green.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,176 176,178 206,206 212,232* 120,236"), "pearl", shade: 6), Part(Pair(Box(190, 86, 24, 52, 10)), "ruby", shade: 4),
        Part(Disc(120, 110, 86, 84), "pearl", shade: 12, rim: 3),
        Detail(Part(Box(52, 64, 136, 96, 44), shade: 5), Part(Box(62, 74, 116, 76, 34), "sapphire", fill: Linear("#0A0A4A", "#2A1A9A", "#8A3AC8"),
            edge: 3, rim: 0, shade: 4,
            marks: Each([(90, 96, 2), (112, 90, 1.6), (146, 104, 2.4), (128, 130, 1.8), (84, 124, 1.6)], (x, y, r) => Circle(x, y, r, "#fff"))
                + Circle(148, 122, 12, "#FFB07A") + Oval(148, 122, 20, 4, Paint.None, -16, "#FFE0A0", 3),
            gloss: Fill(Shape("70,104* 76,82 108,78* 92,92 82,118"), Gloss(.8, .1)))),
        Part(Box(88, 186, 64, 34, 8), "steel", shade: 3),
        Each([100, 120, 140], x => Circle(x, 203, 6, Ink) + Circle(x, 203, 4.4, x == 100 ? "#FF5A6A" : x == 120 ? "#FFD23A" : "#5AE07A")),
        Sparkle(176, 44, 15));
}
