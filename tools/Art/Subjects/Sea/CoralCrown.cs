/*
 * Draws a gold crown with coral drops, pearls and stones. Draw goes from the ruby lining through
 * outer, inner and centre lobes to the band, which hides the lobes' feet.
 */
namespace Art.Subjects.Sea;

sealed class CoralCrown : ISubject
{
    public static Drawing Draw()
    {
        Drawing inlay = Fill(Centred("M-59 36C-37 53 37 53 59 36L56 54C36 69 -36 69 -56 54Z"), Linear("#4A0030", "#B31249"), "#7A2C00", 2);
        // Outlines are relative to the middle while pearls use canvas positions: the outer tip
        // (76, -26) mirrors to about (44, 94), and its pearl is at (43, 89).
        return Figure(
            Part(Centred("M-56 36C-66 4 -52 -22 -28 -20C-16 -34 16 -34 28 -20C52 -22 66 4 56 36Z"), "ruby", shade: 6),
            Lobe(Pair(Centred("M28 38C31 8 68 8 76 -26C84 8 83 8 66 38Z")), Pair(Centred("M68 4C69 5 68 25 60 26C52 25 51 5 68 4Z")),
                137, 60, 180),
            Lobe(Pair(Centred("M7 38C5 8 32 -14 40 -48C48 -14 59 8 47 38Z")), Pair(Centred("M36 -18C42 1 41 21 33 22C24 21 23 1 36 -18Z")),
                132, 88, 152),
            Lobe(Centred("M-22 38C-30 8 -9 -30 0 -64C9 -30 30 8 22 38Z"), Centred("M0 -34C10 -2 10 18 0 19C-10 18 -10 -2 0 -34Z"), 128, 118),
            Part(Centred("M-68 25C-40 45 40 45 68 25L63 60C38 79 -38 79 -63 60Z"), carved: 4, fill: Linear("#FFC63C", "#F0961A"), gloss: inlay),
            Detail(Stone(120, 177, 14, 11, "teal"), Twice(89, x => Stone(x, 173, 8.5, "sapphire"))),
            Twice(43, x => Pearl(x, 89, 8.5)), Twice(79, x => Pearl(x, 66, 9.5)), Pearl(120, 50, 12.5));
    }

    /// <summary>
    /// Shines are canvas x positions at one height y: a mirrored lobe passes two, such as 60 and
    /// 180, the centre lobe one.
    /// </summary>
    static Drawing Lobe(Outline metal, Outline drop, double y, params double[] shines) =>
        Part(metal, carved: 5, fill: Linear("#FFD75E", "#FFB322", "#EE8C0E"))
        + Fill(drop, Linear("#FFB199", "#FF4D6A", "#8A0638"), "#7A2C00", 3)
        + Each(shines, x => Oval(x, y, 2.4, 4.5, "#fff", opacity: .8));
}
