/*
 * Draws a monkey's head with its ears and hair tuft behind it. The pale face mask goes over the
 * skull, and eyes, brows, nostrils and mouth go over the mask.
 */
namespace Art.Subjects.Jungle;

sealed class Monkey : ISubject
{
    const string Ink = "#2A0E06";

    /// <summary>
    /// The inner ears are marks centred at 194, slightly inside the ears' own 196, and mirrored
    /// separately by Twice. In the mouth the order is opening, teeth, tongue, each smaller than the
    /// opening so its dark edge stays visible.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Disc(196, 112, 30, 34)), "leather", shade: 6, marks: Twice(194, x => Oval(x, 114, 17, 21, Linear("#FFD0B0", "#E88A6A")))),
        Part(Taper("112,52 120,24 140,16", [22, 16, 0], 8), "leather", rim: 2, shade: 3),
        Part(Half("120,36 160,42 188,72 190,116 176,154 152,182 120,192"), "leather", shade: 11, rim: 2.6),
        Detail(Part(Half("120,82 138,66 164,68 176,92 168,118 176,146 156,176 120,184"), "cream", fill: Linear("#FFE8CC", "#FFD0A0", "#E09A6A"),
            edge: 2.4, rim: 2, shade: 7)),
        RoundEyes(144, 104, 15, "#C87A3A", "#5A2408", Ink, 2), Line(Pair(Thread("128,80 144,74 162,82")), Ink, 5),
        Twice(113, x => Oval(x, 132, 4, 3, Ink)),
        Fill(Shape("84,146* 120,156 156,146* 148,172 120,180 92,172"), Linear("#7A0A2A", "#C01840"), Ink, 3),
        Fill(Shape("92,150* 120,158 148,150* 144,158 120,164 96,158"), "#fff"), Fill(Half("120,166 138,166 134,176 120,178"), "#FF8AA0"),
        ForeheadJewel(58, 8, "emerald"));
}
