/*
 * Paints a seated cat with one raised arm and a gold coin held against its body. Order is depth:
 * arm and body first, then ears, head, face, collar, and finally the coin with the paw over it.
 */
namespace Art.Subjects.Garden;

sealed class LuckyCat : ISubject
{
    const string Ink = "#2A1034";

    /// <summary>
    /// The raised arm has no Pair around it, so only the right side gets one. The whiskers are
    /// written out for both sides and must stay mirrored by hand: 58 and 40 on the left match 182
    /// and 200 on the right. The paw at x 74 reaches 91, past the coin's left edge at 81, so it
    /// must follow the coin to look like a grip.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("176,160 204,116 196,62", [36, 32, 34], 10, blunt: true), "pearl", shade: 6, marks: Line("M188 46V58M200 46V58", "#A8A0D8", 3)),
        Part(Half("120,130 170,140 188,186 172,222 120,228"), "pearl", shade: 9),
        Part(Pair(Shape("132,50* 152,20 168,12* 182,40 178,74*")), "pearl", shade: 4,
            marks: Fill(Pair(Shape("146,48* 158,28 166,22* 172,42 168,62*")), "#FF8AA8")),
        Part(Half("120,36 158,42 184,74 180,112 152,138 120,142"), "pearl", shade: 9, rim: 2.6), Line(Pair(Thread("134,86 148,76 162,86")), Ink, 5),
        Twice(82, x => Oval(x, 106, 11, 7, "#FF8AA8", opacity: .6)),
        Fill(Half("120,94* 128,94 126,102 120,104"), "#FF5A7A"), Line(Pair(Thread("120,104 126,114 138,110")), Ink, 3.6),
        Line("M58 92L40 88M58 102L40 104M182 92L200 88M182 102L200 104", Ink, 2.4, .7),
        Part(Shape("66,132* 120,150 174,132* 176,144* 120,164 64,144*"), "ruby", shade: 3), Part(Disc(120, 158, 12), shade: 4),
        Part(Disc(108, 196, 27, 32), shade: 6), Detail(Part(Disc(108, 196, 20, 25), fill: Linear("#F0A018", "#FFD35A"), edge: 2, rim: 1.4, shade: 3)),
        Line("M98 188H118M108 182V212M98 200H118", "#8A3A00", 4), Part(Disc(74, 190, 17, 15), "pearl", shade: 4), Sparkle(150, 186, 12));
}
