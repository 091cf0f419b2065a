/*
 * Draws a gingerbread figure: the biscuit with its icing lines, then the face, a bow and two jewel
 * buttons.
 */
namespace Art.Subjects.Sweets;

sealed class Gingerbread : ISubject
{
    const string Ink = "#4A2008";

    /// <summary>
    /// The body is given as a right half, but the icing strokes are written out for both sides, so
    /// a change to one needs its mirror, where the two x values add up to 240, as 204 and 36 do.
    /// The shine in the eyes is 2 to the left in both, not mirrored.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,10 152,18 170,48 160,80 146,92 172,98 216,84 234,102 224,124 164,142 162,162 194,204 184,228 158,228 120,186"), "amber",
            fill: Linear("#E8A050", "#C87428", "#9A4E14"), shade: 9, rim: 3,
            marks: Line("M204 92Q212 106 204 122M36 92Q28 106 36 122M152 214Q168 216 180 202M88 214Q72 216 60 202", "#FFFFFF", 7)
                + Line("M84 22Q98 34 110 20Q120 10 130 20Q142 34 156 22", "#FFFFFF", 7)),
        Twice(138, x => Circle(x, 50, 8, Ink) + Circle(x - 2, 47, 3, "#fff")), Line("M100 66Q120 84 140 66", "#fff", 6),
            Twice(156, x => Circle(x, 66, 7, "#FF6A8A", opacity: .6)),
        Part(Pair(Shape("122,96* 152,84 156,114* ")), "ruby", rim: 1.8, shade: 3), Part(Disc(120, 98, 9), "ruby", rim: 1.6, shade: 2),
        Detail(Stone(120, 128, 9, "teal"), Stone(120, 154, 9, "magenta")), Sparkle(82, 40, 13));
}
