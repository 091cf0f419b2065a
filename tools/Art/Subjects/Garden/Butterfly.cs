/*
 * Draws a butterfly with patterned upper and lower wings, then a dark body, head, feelers and
 * stone over them.
 */
namespace Art.Subjects.Garden;

sealed class Butterfly : ISubject
{
    /// <summary>
    /// The wings start at x 126 while the body reaches about 131 at its widest, so placing it later
    /// hides their roots. Lower wings follow the upper ones and overlap them where they meet. In
    /// each eyespot the dark circle of 8 must follow the yellow one of 15.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("126,112* 150,56 196,24 226,40 222,88 186,120*")), "sapphire", fill: Linear("#8AE8FF", "#2F8CFF", "#2A28C0"), shade: 8,
            rim: 2.6,
            marks: Fill(Pair(Shape("146,104* 162,70 196,46 208,58 198,88 172,110*")), Linear("#FFF0A0", "#FF9A3A"), opacity: .9)
                + Line(Pair(Thread("132,112 174,76 210,44")), "#0A0A5A", 3, .7)),
        Part(Pair(Shape("126,122* 176,124 206,150 200,190 170,206 142,176*")), "magenta", fill: Linear("#FF9AE0", "#B82AC0", "#4A0A8A"), shade: 7,
            rim: 2.6,
            marks: Twice(176, x => Circle(x, 164, 15, "#FFE27A") + Circle(x, 164, 8, "#3A0A6A"))
                + Line(Pair(Thread("132,126 160,150 176,190")), "#2A0456", 3, .6)),
        Part(Taper("120,70 120,120 120,186", [18, 22, 6], 10), "onyx", shade: 4), Part(Disc(120, 68, 13), "onyx", shade: 3),
        Feelers("126,58 134,36 154,28"), Detail(Stone(120, 108, 6, "teal")), Sparkle(196, 36, 14), Sparkle(62, 186, 11));
}
