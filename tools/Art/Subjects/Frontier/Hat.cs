/*
 * Draws a leather hat from two main parts, the crown with its band and dents, and the curved brim
 * that covers the crown's lower edge.
 */
namespace Art.Subjects.Frontier;

sealed class Hat : ISubject
{
    public static Drawing Draw()
    {
        // The two trim threads share their x values and lie 26 apart in y, so the band keeps an
        // even height between them.
        Drawing band = Fill(Shape("40,112* 120,132 200,112* 204,140* 120,160 36,140*"), Linear("#FF6A5A", "#C8183C", "#7A0A2A"))
            + Line(Thread("52,113 120,131 188,113"), "#FFE27A", 3) + Line(Thread("52,139 120,157 188,139"), "#FFE27A", 3);
        Drawing dents = Fill(Shape("96,58* 112,76 116,112* 104,92"), "#3C1606", opacity: .5)
            + Fill(Shape("150,50* 146,78 132,100* 136,72"), "#3C1606", opacity: .45);
        Drawing seam = Line(Thread("28,122 60,146 120,158 180,146 212,122"), "#FFD08A", 2.4, dashes: "7 6");
        // The star badge must come last: it spans about y 118 to 166 and so crosses from the crown
        // onto the brim, whose upper edge is near 146 there.
        return Figure(
            Part(Half("120,60 136,42 160,42 174,66 182,106 188,150* 120,160"), "leather", marks: band + dents,
                gloss: Fill(Shape("72,100* 72,68 86,50 94,52* 84,72 82,102*"), Gloss(.6, .08))),
            Part(Shape("8,84* 34,118 76,140 120,146 164,140 206,118 232,84* 232,126 200,164 152,186 120,190 88,186 40,164 8,126"), "leather",
                shade: 12, marks: seam, gloss: Fill(Shape("18,108* 44,138 84,156* 48,148 22,124"), "#fff", opacity: .3)),
            Part(Star(120, 142, 5, 24, 12), shade: 4), Detail(Stone(120, 142, 5)));
    }
}
