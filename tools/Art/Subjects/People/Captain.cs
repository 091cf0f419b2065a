/*
 * Paints a pirate captain with one open eye and a patch. Coat-brown hair, face and beard come
 * first, then the features, and the hat with its trim goes over the forehead before the earring is
 * added.
 */
namespace Art.Subjects.People;

sealed class Captain : ISubject
{
    const string Ink = "#1A0A14";

    /// <summary>
    /// The open eye is four circles stacked from large to small; iris and pupil sit at x = 104, 2
    /// right of the white, so he looks aside. The strap precedes the patch, which covers its
    /// middle, and the hat, which covers its upper end. The earring strokes one circle twice, 7
    /// wide in dark and 4 in yellow, which leaves 1.5 of outline on either side.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,60 168,70 188,120 178,190* 120,200"), "leather", fill: Linear("#8A4A24", "#4A200C", "#220A04"), shade: 6),
        Part(Half("120,76 156,80 168,112 160,146 120,164"), "coral", fill: Radial((0, "#FFE0C0"), (.6, "#F0B088"), (1, "#C87850")).In(cy: .4, r: .65),
            rim: 2, shade: 6),
        Part(Half("120,142 134,138 158,122 174,120* 174,158 154,196 132,222 120,228"), "leather", fill: Linear("#8A4A24", "#5A2810", "#2E1206"),
            shade: 9, rim: 2.2, marks: Line(Pair(Thread("140,152 146,180 132,208")), "#C88A5A", 3, .6)),
        Fill(Shape("100,152* 120,158 140,152* 132,166 120,170 108,166"), "#7A0A2A", Ink, 2.4),
        Detail(Part(Pair(Taper("120,142 140,140 162,150", [13, 14, 0], 8)), "leather", rim: 1.6, shade: 2)),
        Circle(102, 114, 10, Ink), Circle(102, 114, 8.4, "#fff"), Circle(104, 114, 5.4, "#2A6AB8"), Circle(104, 114, 2.8, Ink),
        Line("M84 98Q100 90 114 99", Ink, 6), Line("M76 92L170 128", Ink, 4),
        Part(Shape("124,104* 158,102* 156,122 142,130 126,122"), "onyx", rim: 1.6, shade: 3),
        Line(Thread("114,120 112,130 120,134 128,130"), "#B8603A", 2.8),
        Part(Half("120,18 158,26 194,60 228,72* 214,98 168,88 120,90"), "onyx", shade: 8, rim: 2.2,
            marks: Line(Thread("14,76 46,64 82,32 120,26 158,32 194,64 226,76"), "#FFC93C", 6)),
        Part(Shape("30,84* 72,92 120,88 168,92 210,84* 200,104 160,106 120,102 80,106 40,104"), shade: 3, rim: 1.8),
        Detail(Shell(120, 76, 30, 7, 150), Pearl(120, 70, 8)), Line(Disc(182, 150, 8), "#4A1204", 7), Line(Disc(182, 150, 8), "#FFC93C", 4),
        Sparkle(66, 50, 12));
}
