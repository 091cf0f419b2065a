/*
 * Draws a hand mirror with a scalloped gold frame, a shell and pearls.
 */
namespace Art.Subjects.Sea;

sealed class Mirror : ISubject
{
    public static Drawing Draw()
    {
        // The division must be floating point: 360 / 28 in integers is 12, and 28 such steps would
        // stop at 336 degrees.
        Outline rim = Shape([.. Enumerable.Range(0, 28).Select(i => Around(120, 88, 80 - 7 * (i % 2), 360.0 / 28 * i))]);
        Drawing glass = Fill("M70 130L130 30H152L86 146Z", "#fff", opacity: .5) + Fill("M100 150L164 40L172 50L112 154Z", "#fff", opacity: .38);
        // Pearls 3 and 4, at 157.5 and 202.5 degrees, are left out because the shell fills that
        // space.
        return Figure(
            Part(Half("120,150 132,158 130,176 138,200 134,222 120,230"), carved: 3, fill: "#FFA51E", edge: 4),
            Part(Disc(120, 232, 13), carved: 3, fill: "#FFA51E", edge: 4), Part(rim, carved: 4, fill: "#FFA51E", edge: 4),
            Detail(Part(Disc(120, 88, 56), "teal", edge: 4, fill: Linear("#E8FFFF", "#6AD8F8", "#2A6AE0", "#6A2AC8"), rim: 2, shade: 8, gloss: glass)),
            Shell(120, 164, 40, 7, 150), Detail(Pearl(120, 158, 13)),
            Detail(Each(Enumerable.Range(0, 8), i => Around(120, 88, 67, 45 * i + 22.5) is var at && i is 3 or 4 ? Drawing.None : Pearl(at.X, at.Y, 6))),
            Detail(Stone(120, 204, 8, "magenta")), Sparkle(90, 62, 18), Sparkle(176, 36, 12));
    }
}
