/*
 * Draws a carved pumpkin: stem, ribs, glowing face, then a leaf.
 */
namespace Art.Subjects.Feasts;

sealed class Pumpkin : ISubject
{
    public static Drawing Draw()
    {
        // One paint serves the eyes, nose and mouth, so a change of glow reaches the whole face.
        LinearPaint glow = Linear("#FFFBD0", "#FFC93C", "#FF7A1E");
        // The ribs go from the outer pair to the single centre disc, each overlapping the one
        // before. The face crosses several ribs and so has to come after them all.
        return Figure(
            Part(Taper("120,72 116,40 144,22", [26, 18, 20], 8), "lime", shade: 4), Part(Pair(Disc(180, 142, 46, 64, 8)), "fire", shade: 8),
            Part(Pair(Disc(152, 142, 44, 72)), "fire", shade: 8),
            Part(Disc(120, 142, 36, 76), "fire", shade: 8), Fill(Pair(Polygon("134,126 160,96 184,132")), glow, "#4A1004", 5),
            Fill(Polygon("120,136 132,156 108,156"), glow, "#4A1004", 4),
            Fill(Polygon("56,164 80,174 92,166 106,180 120,170 134,180 148,166 160,174 184,164 166,194 146,188 134,204 120,192 106,204 94,188 74,194"), glow, "#4A1004", 5), Leaf((126, 66), (192, 50), 26), Sparkle(70, 92, 13));

    }
}
