/*
 * Draws a toadstool with a face on its stem. The stem and its skirt come before the cap, whose
 * lower edge covers their tops; eyes, mouth and grass follow.
 */
namespace Art.Subjects.Ireland;

sealed class Toadstool : ISubject
{
    /// <summary>
    /// The six cap spots are placed one by one, with no mirroring, so their pattern is uneven.
    /// RoundEyes gets only the right eye's centre. The grass blades end in width 0, which brings
    /// them to a point.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,112 146,114 148,156 168,204* 120,216"), "cream", shade: 9,
            marks: Line("M108 140Q112 176 100 206M134 142Q132 176 142 206", "#C89A6A", 3, .5)),
        Detail(Part(Half("120,116 176,110* 150,134 120,138"), "cream", edge: 2, rim: 0, shade: 4)),
        Part(Half("120,26 172,40 210,88 214,118* 168,130 120,126"), "ruby", shade: 12, rim: 2.8,
            marks: Each([(120, 54, 17, 13), (74, 72, 15, 13), (168, 76, 16, 14), (44, 106, 11, 8), (122, 98, 14, 10), (196, 108, 11, 8)],
                (x, y, rx, ry) => Oval(x, y, rx, ry, Linear("#fff", "#FFE0D0"))),
            gloss: Fill(Shape("50,92* 66,60 98,42* 78,66 64,94"), Gloss(.6, .1))),
        RoundEyes(134, 160, 9, "#8A5A2A", "#3A1A08", look: 1), Line("M112 178Q120 186 128 178", "#5A2A10", 3.4),
        Part(Pair(Taper("128,214 146,190 150,176", [14, 9, 0], 6)), "emerald", rim: 1.6, shade: 3), Sparkle(92, 50, 14));
}
