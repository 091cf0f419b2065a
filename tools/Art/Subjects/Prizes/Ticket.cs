/*
 * Draws a gold ticket with a star in front of a red one.
 */
namespace Art.Subjects.Prizes;

sealed class Ticket : ISubject
{
    /// <summary>
    /// The dashed tear lines repeat the gold outline's turn, -6 about (120, 136); change both
    /// together or the lines drift off the ticket.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("20,84* 196,44* 202,70* 190,84* 206,98* 214,122* 36,164* 30,138* 44,124* 28,110*").Turned(4, (120, 120)), "ruby", shade: 6),
        Part(Shape("22,96* 214,96* 214,124* 200,136* 214,148* 214,178* 22,178* 22,148* 36,136* 22,124*").Turned(-6, (120, 136)), "gold", shade: 8,
            rim: 3,
            marks: Line("M62 96V178M176 96V178", "#8A3A00", 3.4, dashes: "7 7").Turned(-6, (120, 136))),
        Detail(Part(Star(120, 136, 5, 30, 14), "ruby", edge: 3, shade: 4)), Sparkle(52, 110, 13), Sparkle(194, 82, 12));
}
