/*
 * Draws a fox's face, with the ears behind the head and their dark tips and pale linings added as
 * marks.
 */
namespace Art.Subjects.Magic;

sealed class Fox : ISubject
{
    const string Ink = "#2A0C04";

    /// <summary>
    /// The white cheeks are a mark on the head, so the eyes, nose and mouth listed later stay above
    /// them. The mouth is one path written out for both sides, 104 to 136, and must be kept even
    /// about 120 by hand.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("134,74* 158,32 192,2* 210,52 202,112*")), "fire", shade: 6,
            marks: Fill(Pair(Shape("190,2* 172,18 162,38 188,42 202,30*")), Ink) + Fill(Pair(Shape("160,76* 176,46 190,44 192,92*")), "#FFE0C0")),
        Part(Half("120,58 158,62 190,92 206,122 236,152* 206,164 176,182 148,208 120,222"), "fire",
            fill: Linear("#FFA83C", "#F8741A", "#C8400A"), shade: 9, rim: 2.8,
            marks: Fill(Half("120,152* 148,134 176,132 232,152* 198,166 172,184 144,212 120,224"), Linear("#FFFFFF", "#FFEEDC"))),
        RoundEyes(156, 120, 16, "#FFD84A", "#B8600A", Ink, 2), Line(Pair(Thread("136,96 154,90 172,98")), Ink, 5),
        Detail(Part(Half("120,178 136,178 138,190 120,202"), "onyx", edge: 2.4, shade: 3, gloss: Oval(120, 183, 8, 2.6, "#fff", opacity: .8))),
        Line("M120 202V208M104 206Q112 214 120 208Q128 214 136 206", Ink, 3), ForeheadJewel(82, 8.5, "emerald"), Sparkle(70, 70, 12));
}
