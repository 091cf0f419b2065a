/*
 * Draws a desk calendar with a red header, two rings, eight day cells and an award.
 */
namespace Art.Subjects.Prizes;

sealed class Calendar : ISubject
{
    /// <summary>
    /// Cell i is at column i % 4, row i / 4: i = 5 gives (88, 140). The first five are gold.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(34, 42, 172, 168, 16), "cream", shade: 9, rim: 3),
            Detail(Part(Shape("34,90* 34,58 50,42 190,42 206,58 206,90*"), "ruby", edge: 3, shade: 5)),
        Twice(78, x => Part(Box(x - 8, 22, 16, 44, 8), "steel", rim: 1.8, shade: 3)),
        Times(8, i => Rect(52 + 36 * (i % 4), 106 + 34 * (i / 4), 27, 25, 6, i < 5 ? "#FFD65A" : "#E8D8C8", i < 5 ? "#B86B00" : "#B8A090", 2)),
        Award(178, 186, 36), Sparkle(60, 58, 12));
}
