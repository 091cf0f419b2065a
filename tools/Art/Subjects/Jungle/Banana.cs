/*
 * Fans out three bananas and covers their joined tops with one stem, listed after them.
 */
namespace Art.Subjects.Jungle;

sealed class Banana : ISubject
{
    public static Drawing Draw()
    {
        return Figure(
            One("112,40 70,92 62,150 92,204"), One("118,40 108,98 116,160 152,208"), One("126,42 152,92 186,134 222,146"),
            Part(Taper("122,52 116,30 128,12", [32, 20, 18], 8), "wood", shade: 5), Sparkle(86, 112, 14), Sparkle(168, 116, 11));

        // The body and its ridge line share the same points, so the line follows the bend. The
        // list of widths need not match the number of points.
        static Drawing One(string points) => Part(Taper(points, [20, 44, 48, 36, 10], 14), "lemon", shade: 9, rim: 2.6,
            marks: Line(Thread(points), "#C87A00", 3, .5));
    }
}
