/*
 * Draws a stag's head with antlers, neck and a collar of leaves. Antlers and ears are listed
 * before the head, which hides their roots.
 */
namespace Art.Subjects.Magic;

sealed class Stag : ISubject
{
    const string Ink = "#200A02";

    /// <summary>
    /// The main beam and three tines are added into one outline before Pair mirrors them, so they
    /// become a single shape, not four overlapping parts. Each tine starts close to the beam and
    /// ends in width 0, a point. The pale patch and the eye share the centre (146, 136) and must
    /// move together.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Taper("138,96 166,68 204,48 222,6", [17, 16, 13, 0], 14) + Taper("158,74 148,46 154,14", [13, 11, 0])
            + Taper("184,58 180,34 188,6", [12, 10, 0])
            + Taper("192,56 218,58 238,42", [12, 10, 0])), rim: 0, shade: 0, fill: Linear("#FFF8CC", "#FFC93C", "#E08A10")),
        Part(Half("120,150 156,156 174,212* 150,216 120,240*"), "cream", shade: 8),
        Leaf((116, 226), (52, 196), 28, veins: 0), Leaf((124, 226), (188, 196), 28, veins: 0),
        Part(Pair(Shape("152,112* 180,90 218,90* 202,120 162,132*")), "wood", shade: 4,
            marks: Fill(Pair(Shape("166,118* 184,100 206,98* 194,114")), "#FFB8A8")),
        Part(Half("120,80 150,86 168,116 162,152 144,184 138,206 120,214"), "wood", fill: Linear("#F8B860", "#D8802C", "#9A4E18"), shade: 7,
            marks: Fill(Half("120,168 140,176 146,216* 120,220"), "#FFF6E4") + Fill(Pair(Disc(146, 136, 19, 14, -28)), "#FFEFD0")),
        FierceEyes(146, 136, 14, 11, -22, ["#E0FFC8", "#3AE070", "#067A40"], Ink, slit: false, lid: 4),
        Line("M120 192V201M108 202Q120 207 132 202", Ink, 3),
        Detail(Part(Half("120,177 133,178 135,186 126,194 120,196"), "onyx", edge: 2, shade: 2, gloss: Oval(120, 182, 7, 2.4, "#fff", opacity: .7))),
        ForeheadJewel(104, 10, "emerald"), Sparkle(204, 44, 13), Sparkle(84, 36, 11));
}
