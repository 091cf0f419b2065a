/*
 * Paints a toucan from the side, so nothing is mirrored. Depth runs from tail to body, bib, bill,
 * eye and wing, and ends with the branch and leaves. The branch has to follow the tail, which
 * passes behind it and comes out below.
 */
namespace Art.Subjects.Jungle;

sealed class Toucan : ISubject
{
    const string Ink = "#0A0818";

    /// <summary>
    /// The lower bill is listed after the upper one and covers its bottom edge. The eye is a stack
    /// of circles from radius 13 down to 4.6, which must stay largest first. Its pupil sits 1 to
    /// the right, towards the bill.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("70,180 56,208 62,236", [34, 24, 6], 8), "onyx", shade: 4),
        Part(Shape("88,44 120,38 146,58 150,98 140,150 110,194 76,200 54,170 52,120 62,72"), "onyx", shade: 12, rim: 2.8),
        Detail(Part(Shape("98,62 126,58 144,80 138,120 116,142 94,120 86,88"), "cream", fill: Linear("#FFFDF0", "#FFF0A0", "#FFC23A"), edge: 2,
            rim: 0, shade: 5)),
        Part(Shape("122,58* 156,36 198,46 226,82 228,118* 206,100 164,96 126,98*"), "amber", fill: Across("#FFF06A", "#FFB01F", "#FF5A1F", "#B80F2E"),
            shade: 7, rim: 2.4,
            marks: Line(Thread("140,82 180,78 214,98"), "#8A2404", 2.6, .6),
            gloss: Fill(Shape("134,64* 160,46 194,54* 164,58 142,72"), Gloss(.8, .15))),
        Part(Shape("126,98* 164,98 204,104 224,118* 190,120 150,114*"), "amber", fill: Across("#FFC23A", "#E0400F"), rim: 1.6, shade: 4),
        Circle(112, 74, 13, "#1E6AD0"), Circle(112, 74, 9.6, Ink), Circle(112, 74, 7.4, "#FFE27A"), Circle(113, 74, 4.6, Ink),
        Circle(110.5, 71.5, 2.2, "#fff"),
        Detail(Part(Shape("56,116* 86,122 100,146 88,180 62,198* 48,160"), "sapphire", shade: 6,
            marks: Line(Thread("64,134 82,150 74,182"), "#080F40", 3, .6))),
        Part(Taper("26,202 90,210 160,200", [14, 18, 13], 8), "wood", shade: 4),
        Leaf((146, 202), (196, 176), 24), Leaf((40, 206), (14, 176), 22));
}
