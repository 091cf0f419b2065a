/*
 * Draws a pink piggy bank with a coin halfway into the slot on its back.
 */
namespace Art.Subjects.Prizes;

sealed class PiggyBank : ISubject
{
    /// <summary>
    /// The half-sunk coin depends on order. Its disc reaches y = 70, below the slot's top at 62; a
    /// pink patch from y = 66 then covers the lower part, and the dark line at 67 redraws the
    /// slot's edge. Listing the patch before the coin would leave the whole coin showing.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Box(160, 176, 26, 42, 8)), "rose", fill: Linear("#F08AB0", "#B84A7A"), shade: 4),
        Part(Taper("206,120 228,112 224,94 212,102", [9, 8, 6], 10), "rose", rim: 1.6, shade: 2),
        Part(Shape("120,58 176,66 212,104 210,152 176,190 120,200 64,190 34,166 20,158* 16,126 34,116 50,84 82,64"), "rose",
            fill: Radial((0, "#FFE8F0"), (.5, "#FFB0CC"), (1, "#E0608E")).In(.42, .28, .85), shade: 11, rim: 3),
        Part(Shape("62,80* 54,38 72,34 104,62*"), "rose", shade: 4, marks: Fill(Shape("68,74* 62,48 74,46 92,64*"), "#E0608A", opacity: .6)),
        Detail(Part(Disc(26, 142, 15, 20), "rose", fill: Linear("#FFC0D6", "#F07AA4"), edge: 3, rim: 2, shade: 4)),
        Oval(21, 142, 3, 6, "#A02A5A"), Oval(31, 142, 3, 6, "#A02A5A"), Circle(66, 112, 11, "#4A0A28"), Circle(62, 108, 4, "#fff"),
        Oval(78, 138, 13, 9, "#FF7AA0", opacity: .6), Line("M40 170Q54 180 68 172", "#4A0A28", 3.6),
        Rect(112, 62, 56, 11, 5, "#4A0A28"), Part(Disc(140, 40, 30), shade: 4), Detail(Coin(140, 40, 27)),
        Fill(Shape("106,66* 174,66* 174,78 106,78"), "#F59ABF"), Line("M110 67H170", "#4A0A28", 6), Sparkle(178, 96, 15), Sparkle(160, 22, 12));
}
