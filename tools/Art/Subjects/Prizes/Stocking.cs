/*
 * Draws a red Christmas stocking with a green toe, pale stars, a white cuff and gifts at the top.
 */
namespace Art.Subjects.Prizes;

sealed class Stocking : ISubject
{
    /// <summary>
    /// The cuff follows the stocking and reaches y = 78, so it covers the stocking's top edge at
    /// 62.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Shape("92,62* 168,62* 166,112 168,142 148,164 118,196 82,216 48,208 38,180 58,158 86,140 94,112"), "ruby", shade: 11, rim: 3,
            marks: Fill(Shape("30,176* 66,152 92,226 40,230"), "#17A84A")
                + Each([(120, 104), (136, 138), (112, 160)], (x, y) => Fill(Star(x, y, 6, 10, 5), "#FFE8E0"))),
        Part(Shape("80,34 172,32 184,50 178,76 84,78 74,56"), "pearl", shade: 7, rim: 2.6),
            Part(Shape("100,38* 96,12 116,8 124,34*"), "emerald", rim: 2, shade: 3),
        Part(Taper("146,38 150,14 164,8 174,18", [9, 9, 9, 9], 10), "coral", rim: 1.6, shade: 2), Sparkle(94, 54, 13));
}
