/*
 * Draws a charged battery upright and tilts it as a whole at the end.
 */
namespace Art.Subjects.Space;

sealed class Battery : ISubject
{
    public static Drawing Draw()
    {
        var (pole, body) = (Box(94, 8, 52, 34, 8), Box(58, 30, 124, 200, 22));
        // Three dark bands cut the green panel, which runs from 62 to 198, into four cells of
        // about 30 each.
        Drawing battery = Part(pole, "steel", shade: 4) + Part(body, "onyx", shade: 9, rim: 3.2)
            + Part(Box(72, 62, 96, 136, 12), "teal", fill: Linear("#E8FFB0", "#7CF02A", "#12A03A"), edge: 4, shade: 6,
                marks: Each([94, 128, 162], y => Rect(66, y, 110, 5, 0, "#062A10")))
            + Part(Box(56, 42, 128, 14, 6) + Box(56, 204, 128, 14, 6), rim: 1.8, shade: 3)
            + Part(Polygon("134,72 84,140 114,140 102,192 158,116 126,116"), "lemon", shade: 4, rim: 2.6) + Rect(66, 60, 10, 140, 5, "#fff", opacity: .5);
        // The outline given to Solid is pole and body joined, and it must get the same 14 degree
        // turn about the same point as the drawing, or the two would part.
        return Figure(Solid((pole + body).Turned(14, (120, 120)), battery.Turned(14, (120, 120))), Sparkle(182, 60, 17), Sparkle(60, 190, 13));
    }
}
