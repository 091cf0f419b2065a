/*
 * Draws a cupcake from the wrapper up: three layers of icing, each smaller and laid over the last,
 * then a cherry and sprinkles.
 */
namespace Art.Subjects.Sweets;

sealed class Cupcake : ISubject
{
    /// <summary>
    /// The pleats lean inwards to follow the wrapper: they start 18 apart at the top, from 66 to
    /// 174, and end 14 apart, from 78 to 162.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("56,128* 120,140 184,128* 170,214* 120,222 70,214*"), "ruby", fill: Linear("#FF9AB8", "#E8306A", "#9A0A44"), shade: 8,
            marks: Times(7, i => Line($"M{66 + 18 * i} 126L{78 + 14 * i} 222", "#FFD0E0", 4, .6))),
        Part(Shape("40,128 44,106 70,98 120,92 170,98 196,106 200,128 184,146 150,140 120,150 90,140 56,146"), "cream", shade: 7),
        Part(Shape("60,98 66,76 92,66 120,62 148,66 174,76 180,98 150,112 120,108 90,112"), "cream", shade: 6),
        Part(Shape("88,70 92,48 112,36 134,26* 136,44 152,56 150,72 120,82"), "cream", shade: 5),
        Part(Taper("122,22 126,6 142,2", [6, 5, 5], 6), "lime", edge: 2, rim: 0, shade: 0),
        Part(Disc(122, 30, 17), "ruby", fill: Ball("ruby"), shade: 4, gloss: Oval(116, 23, 5, 3.4, "#fff")),
        Each([(70, 116, 30), (104, 124, -20), (146, 118, 50), (176, 120, -40), (88, 88, 70), (132, 92, 10), (158, 86, -60)], Sprinkle));

    /// <summary>
    /// The colour comes from the position, so moving a sprinkle may recolour it: (70, 116) adds up
    /// to 186, remainder 0, and is pink, while (158, 86) gives 244, remainder 1, and is blue. The
    /// bar is centred on the origin so that it turns about its own middle.
    /// </summary>
    static Drawing Sprinkle(int x, int y, int turn) =>
        Rect(-7, -2.6, 14, 5.2, 2.6, (x + y) % 3 == 0 ? "#FF5A9A" : (x + y) % 3 == 1 ? "#3AC8F0" : "#FFB01F", "#6A2440", 1.2).At(x, y, turn: turn);
}
