/*
 * Draws a longhorn's head from back to front: horns, ears, head, muzzle, eyes, brows, forelock and
 * nose ring. The details that belong to one part are built first and handed to it as marks.
 */
namespace Art.Subjects.Frontier;

sealed class Longhorn : ISubject
{
    const string Ink = "#220E04";

    public static Drawing Draw()
    {
        // Nostrils and mouth line travel together as marks of the muzzle part.
        Drawing muzzle = Fill(Pair(Shape("128,176* 138,164 150,170 146,182 134,184")), Ink) + Line("M104 202Q120 210 136 202", Ink, 3.6);
        Drawing blaze = Fill(Half("120,70* 134,84 130,120 138,150 120,156"), Linear("#fff", "#FFE9CC"));
        // The tip shape is cut larger than the horn, from x 196 outwards, to darken its full width
        // there.
        Drawing tips = Fill(Pair(Shape("196,8* 240,8* 240,70* 208,58")), Linear("#6A3A1A", "#2A1006"), opacity: .85);
        // The ring is an open curve with its ends at y 194, just under the nostrils. It is stroked
        // 12 wide in ink and then 6.5 in metal, which leaves 2.75 of dark edge on either side.
        const string ring = "M106 194C104 226 136 226 134 194";
        return Figure(
            Part(Pair(Taper("142,82 184,92 214,74 224,28", [30, 30, 22, 0], 9)), "cream", shade: 7, fill: Linear("#FFFDF2", "#FFE9C0", "#D89A5A"),
                marks: tips),
            Part(Pair(Shape("160,98* 190,104 212,126 200,138 170,128 154,116*")), "leather", shade: 5,
                marks: Fill(Pair(Shape("170,108* 190,112 202,126 184,126*")), "#FFB08A", opacity: .7)),
            Part(Half("120,62 148,64 168,84 168,114 156,148 152,176 120,184"), "leather", shade: 11, fill: Linear("#F0A860", "#B8662A", "#74340F"),
                marks: blaze),
            Part(Half("120,146 148,150 164,170 158,198 138,214 120,216"), "cream", shade: 8, fill: Linear("#FFE9D0", "#F0B896", "#B87450"),
                marks: muzzle),
            FierceEyes(149, 118, 16, 11, -10, ink: Ink, slit: false), Fill(Pair(Shape("132,112* 148,98 172,98* 158,108")), Ink),
            Part(Half("120,84 128,76* 134,58 150,48* 136,44 132,30* 120,40"), "leather", shade: 4, fill: Linear("#8A4A1C", "#4A1E08")),
            Line(ring, Ink, 12), Line(ring, Metal, 6.5), Sparkle(206, 46, 12));
    }
}
