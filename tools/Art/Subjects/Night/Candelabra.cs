/*
 * Paints a three-armed candle holder. Glows go down first, then arms and stem, then candles made
 * by Candle, and last the cups that hide the candles' feet.
 */
namespace Art.Subjects.Night;

sealed class Candelabra : ISubject
{
    public static Drawing Draw() => Figure(
        Halo(120, 54, 54, "#FFB03A"), Halo(50, 84, 50, "#FFB03A", .7), Halo(190, 84, 50, "#FFB03A", .7),
        Part(Pair(Taper("124,150 168,166 194,150 192,128", [14, 14, 14, 12], 14)), shade: 3),
        Part(Half("120,96 130,100 128,136 140,150 128,172 132,196 174,212* 176,224* 120,226"), shade: 6),
        Candle(120, 66, 34), Candle(50, 98, 30), Candle(190, 98, 30), Part(Shape("96,98* 144,98* 134,110 106,110"), shade: 3),
        Twice(50, x => Part(Shape($"{x - 20},126* {x + 20},126* {x + 12},138 {x - 12},138"), shade: 3)),
        Detail(Stone(120, 151, 9)), Sparkle(150, 160, 11));

    /// <summary>
    /// x is the middle of the candle and y the top of its wax; the flame stands from y - 34 to y -
    /// 2. The side candles end at 98 + 30 = 128, just below the cup rim at 126, so a change of
    /// height must keep that overlap.
    /// </summary>
    static Drawing Candle(double x, double y, double tall) =>
        Part(Box(x - 10, y, 20, tall, 4), "cream", shade: 4,
            marks: Fill(Shape($"{x - 10},{y}* {x + 10},{y}* {x + 8},{y + 14} {x + 2},{y + 8} {x - 4},{y + 16} {x - 9},{y + 9}"), "#fff"))
        + Part(Shape($"{x},{y - 34}* {x + 10},{y - 14} {x},{y - 2} {x - 10},{y - 14}"), "fire", fill: Linear("#FFF6B0", "#FFC93C", "#FF7A1E"),
            edge: 2, rim: 0, shade: 0);
}
