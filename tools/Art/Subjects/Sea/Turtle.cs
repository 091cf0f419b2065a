/*
 * Draws a turtle from above. Fins, tail and head come first and the shell is laid over their inner
 * ends. Fins and Skin keep the limbs and the head in one green, while Draw builds the shell from
 * two discs and a set of plates.
 */
namespace Art.Subjects.Sea;

sealed class Turtle : ISubject
{
    const string Ink = "#03301F";

    public static Drawing Draw()
    {
        // Three plates run down the middle and three more are mirrored, so six entries make nine
        // plates. Gaps between neighbours let the dark green below show as seams.
        Outline[] plates = [
            Shape("120,72* 138,84 138,104* 120,112 102,104* 102,84"), Shape("102,108* 120,116 138,108* 142,134 120,142 98,134"),
            Shape("100,140* 120,148 140,140* 138,160 120,170 102,160"), Pair(Shape("144,84* 158,92 164,108* 154,116 144,104*")),
            Pair(Shape("144,110* 154,120 168,114* 170,132 156,140 148,132*")), Pair(Shape("146,140* 156,146 168,138* 162,158 146,164 143,156*"))];
        Drawing shell = Each(plates, plate => Fill(plate, Linear("#E8FFB0", "#6FE08A", "#129A62"), "#0A5A3C", 2.4));
        // The outer disc is 8 larger than the inner one both ways, which leaves a rim round the
        // plates.
        return Figure(
            Fins("152,92 178,62 208,56 222,72 212,90 186,100 164,110", (186, 76), (200, 72), (192, 88)),
            Fins("152,152 174,156 192,176 188,196 170,188 150,168", (176, 172)),
            Part(Shape("112,170* 120,204* 128,170*"), "emerald", shade: 3),
            Skin(Disc(120, 48, 28, 29), gloss: Oval(112, 30, 10, 5, "#fff", -18, opacity: .7)),
            RoundEyes(133, 48, 10, "#FFE27A", "#C77800", Ink, 1), Line("M110 64Q120 72 130 64", Ink, 3),
            Part(Disc(120, 122, 60, 62), shade: 6),
            Detail(Part(Disc(120, 122, 52, 54), "emerald", edge: 2, shade: 8, fill: "#0E7A50", marks: shell,
                gloss: Fill(Shape("76,108* 92,80 120,70* 104,86 88,112"), Gloss(.6, .1)))));
    }

    /// <summary>
    /// Points and spots are given for the right side alone; Pair mirrors the outline and Twice the
    /// spots, so the two sides match.
    /// </summary>
    static Drawing Fins(string points, params (double X, double Y)[] spots) =>
        Skin(Pair(Shape(points)), Each(spots, (right, y) => Twice(right, x => Circle(x, y, 3, Ink, opacity: .4))));

    /// <summary>
    /// Marks and gloss are optional: fins pass only marks and the head only gloss.
    /// </summary>
    static Drawing Skin(Outline outline, Drawing? marks = null, Drawing? gloss = null) =>
        Part(outline, "emerald", fill: Linear("#D4FF9A", "#5CD04A", "#0F7A4A"), shade: 6, marks: marks, gloss: gloss);
}
