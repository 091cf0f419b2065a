/*
 * Draws a sauce bottle with a lime cap and a cream label that shows the chili subject in
 * miniature.
 */
namespace Art.Subjects.Feasts;

sealed class HotSauce : ISubject
{
    /// <summary>
    /// The label picture is requested from Catalogue by the string "Chili", which the compiler does
    /// not check against the class name. It follows the label in the same Detail call, so it lands
    /// on top.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,52 138,54 142,86 172,112 178,140 176,222 160,232 120,232"), "ruby", fill: Across("#FF8A6A", "#F0283A", "#A00A30"), shade: 9, rim: 3,
            gloss: Fill(Shape("78,200* 74,140 84,116 104,98* 94,130 92,200"), Gloss(.7, .15))),
        Part(Box(98, 14, 44, 44, 9), "lime", shade: 5, marks: Line("M108 14V58M120 14V58M132 14V58", "#0E5414", 3, .6)),
        Detail(Part(Box(62, 132, 116, 74, 8), "cream", edge: 3, shade: 4, marks: Line("M62 142H178M62 196H178", "#FF9A1F", 6)),
            Catalogue.Draw("Chili").At(82, 128, .34)), Sparkle(150, 108, 16));
}
