/*
 * Draws a ribboned present, with the bow placed behind the lid so that the lid hides its lower
 * edge.
 */
namespace Art.Subjects.Feasts;

sealed class Gift : ISubject
{
    /// <summary>
    /// The lid runs from x 30 to 210 over a box from 42 to 198, an overhang of 12 per side, and its
    /// bottom at y 114 covers the box's top edge at 108. Both ribbons stay centred on x 120.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(42, 108, 156, 112, 8), "sapphire", shade: 11,
            marks: Each([(66, 140), (88, 176), (160, 146), (178, 190), (64, 202)], (x, y) => Fill(Star(x, y, 5, 9, 4), "#CFE8FF", opacity: .7))),
        Detail(Part(Box(102, 108, 36, 112, 0), "ruby", edge: 2.4, rim: 0, shade: 4)),
        Part(Pair(Shape("124,72* 146,24 190,18 204,48 176,72*")), "ruby", shade: 6,
            marks: Fill(Pair(Shape("140,66* 156,38 184,34 188,48 168,64*")), "#8A0A2E", opacity: .7)),
        Part(Box(30, 70, 180, 44, 9), "sapphire", shade: 7, rim: 2.8), Detail(Part(Box(100, 70, 40, 44, 0), "ruby", edge: 2.4, rim: 0, shade: 4)),
        Part(Disc(120, 70, 18, 15), "ruby", shade: 3), Sparkle(62, 88, 16), Sparkle(180, 128, 12));
}
