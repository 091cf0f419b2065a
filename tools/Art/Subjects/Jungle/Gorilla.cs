/*
 * Builds a gorilla's head from the back forward: ears, skull, grey face, then features. The heavy
 * brow follows the eyes on purpose, because it has to cover their upper edge for the scowl.
 */
namespace Art.Subjects.Jungle;

sealed class Gorilla : ISubject
{
    const string Ink = "#08061A";

    /// <summary>
    /// Mirrored pieces give only the right side, or one x for Twice: the nostril at 109 also
    /// appears at 131. The white tooth strip, 82 to 158, stays inside the mouth's 76 to 164, so a
    /// dark red edge remains. The fangs come after the strip.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Disc(190, 116, 18, 22)), "onyx", shade: 4),
        Part(Half("120,18 156,26 180,58 196,100 198,150 176,192 144,214 120,216"), "onyx", shade: 12, rim: 2.8,
            gloss: Fill(Shape("66,74* 82,42 112,30* 94,56 82,84"), "#fff", opacity: .25)),
        Detail(Part(Half("120,92 134,80 164,78 180,96 170,122 174,150 184,172 166,200 120,206"), "steel",
            fill: Linear("#A8A0D8", "#6A62A8", "#3E3878"), edge: 2.6, rim: 2, shade: 7)),
        FierceEyes(147, 110, 16, 10, -8, ink: Ink, slit: false, lid: 5),
        Part(Pair(Shape("124,94* 146,80 180,88 178,98 150,98 130,108*")), "onyx", rim: 1.6, shade: 2),
        Detail(Part(Half("120,128 138,126 148,140 138,152 120,150"), "steel", fill: Linear("#8A82C0", "#4A4288"), edge: 2, rim: 1.6, shade: 3)),
        Twice(109, x => Oval(x, 143, 6, 4.6, Ink)),
        Fill(Shape("76,168* 120,160 164,168* 156,190 120,198 84,190"), Linear("#5A0A2A", "#A01840"), Ink, 3),
        Fill(Shape("82,169* 120,163 158,169* 154,176 120,174 86,176"), "#fff"),
        Fangs(Shape("142,168* 152,169* 148,184"), 1.6), ForeheadJewel(52, 9, "amber"));
}
