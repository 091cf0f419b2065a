/*
 * Paints a bat facing the viewer, with nearly everything mirrored about x = 120. The layers run
 * from wings and ears through the body to eyes, mouth, fangs and nostrils.
 */
namespace Art.Subjects.Night;

sealed class Bat : ISubject
{
    const string Ink = "#0C0420";

    /// <summary>
    /// The wings start at x = 140, inside a body that reaches 164, so painting the body later hides
    /// the joint. The fangs start at y = 134 to 137, over the mouth's upper edge, and so come after
    /// it.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("140,104* 160,72 200,52 236,64* 226,98 236,134* 206,126 192,150* 172,134 152,160*")), "amethyst",
            fill: Linear("#A86AF0", "#5A1CB0", "#2A0A66"), shade: 7,
            marks: Line(Pair(Thread("150,110 186,92 230,68")), "#1A0640", 3.4, .7) + Line(Pair(Thread("152,116 186,112 224,128")), "#1A0640", 3, .6)),
        Part(Pair(Shape("128,70* 138,32 152,22* 160,54 156,84*")), "onyx", shade: 3,
            marks: Fill(Pair(Shape("138,66* 144,42 151,34* 153,58 150,76*")), "#D08AE0")),
        Part(Half("120,60 148,66 164,94 162,132 144,168 120,184"), "onyx", fill: Linear("#6A5AC0", "#3A2A88", "#1A1050"), shade: 9, rim: 2.4),
        RoundEyes(140, 102, 15, "#FFE27A", "#F07A1A", Ink, 3),
        Fill(Shape("98,132* 120,140 142,132* 134,150 120,154 106,150"), "#7A0A3A", Ink, 2.6), Fangs(Polygon("128,137 137,134 134,148"), 1.4),
        Twice(116, x => Circle(x, 122, 2.4, Ink)), Sparkle(60, 74, 12));
}
