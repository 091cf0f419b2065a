/*
 * Builds the face that the lady portraits place between hair and crown. Draw prepares blush, mouth
 * and one eye, then sets them on the head; Eye draws a single eye round its own origin.
 */
namespace Art.Subjects.People;

/// <summary>The face that portraits of ladies share, round (120, 122).</summary>
static class LadyFace
{
    /// <param name="iris">From the lit foot of the eye upwards.</param>
    public static Drawing Draw(string[]? iris = null, string brow = "#8A1D3E")
    {
        // Cheeks and forehead shade fade out by opacity and are passed as the marks of the face.
        Drawing blush = Twice(96, x => Oval(x, 142, 13, 9, Radial((0, "#FF5F6A", .6), (1, "#FF5F6A", 0))))
            + Fill(Centred("M-44 -50L44 -50L40 -18C20 -28 -20 -28 -40 -18Z"), Linear((0, "#A8305A", .6), (1, "#A8305A", .1)));
        Drawing mouth = Fill(Centred("M-16 31.5C-10 30 -4 28.4 0 30.6C4 28.4 10 30 16 31.5C8 37 -8 37 -16 31.5Z"), "#E81F4F")
            + Fill(Centred("M-16 31.5C-8 36.8 8 36.8 16 31.5C10.5 45 -10.5 45 -16 31.5Z"), Linear("#FF6A86", "#E81F4F"))
            + Fill(Centred("M-11 33.6C-5 36 5 36 11 33.6C6 38.6 -6 38.6 -11 33.6Z"), "#fff") + Oval(118, 160.4, 4.4, 1.3, "#fff", opacity: .75);
        // Eye reads three colours, so a given array needs at least three; null selects the teal
        // default.
        Drawing eye = Eye(iris ?? ["#B8FFF4", "#17B8C5", "#065A7A"]);
        // One eye serves for both: it is placed 19 to either side of x = 120, and the flip makes
        // its outer corner point outwards.
        return Detail(Part(Centred("M0 54C-8 54 -15 48 -25 37C-35 26 -39 8 -39 -14C-39 -52 39 -52 39 -14C39 8 35 26 25 37C15 48 8 54 0 54Z"), "coral",
                fill: Radial((0, "#FFEAD6"), (.55, "#FFC9A8"), (1, "#E8917C")).In(cx: .48, r: .62), edge: 2, rim: 0, shade: 0, marks: blush))
            + eye.At(139, 122.5, 1.1) + eye.At(101, 122.5, 1.1, flip: true)
            + Fill(Pair(Centred("M6 -17C12 -25 27 -27 38 -16C28 -22 15 -21 6 -14Z")), brow)
            + Line(Centred("M-5.5 22C-3 25.6 3 25.6 5.5 22"), "#B8455A", 2) + Oval(120, 139.5, 2.6, 1.7, "#fff", opacity: .7)
            + mouth;
    }

    static Drawing Eye(string[] iris)
    {
        const string lids = "M-12 3C-9 -8 5 -11 13 -3C10 6 -5 10 -12 3Z";
        // The ball reaches y = -9.9, above the upper lid, so it has to be clipped to the lids.
        Drawing ball = Circle(.5, -1.5, 8.4, "#2A0726") + Circle(.5, -1.5, 7.3, Radial(iris[0], iris[1], iris[2]).In(cy: .9, r: .85))
            + Circle(.5, -1.5, 3.6, "#14041C");
        // Lashes and glints come after the clip, because the lashes run out to x = 23, past the
        // lid's corner at 13.
        return Fill("M-14 1C-12 -14 8 -22 22 -9C14 -8 2 -10 -14 1Z", "#8B4DE0", opacity: .6) + Fill(lids, "#fff") + ball.Clipped(Fill(lids, "#000"))
            + Fill("M-13.5 4C-10 -10 5 -13.5 13.5 -5L23 -11C20 -4 16 -1 13 -1.5C6 -9 -6 -7 -13.5 4Z", "#2A0726")
            + Line("M-9 5.6C-3 9 7 7 12 0", "#2A0726", 1.3, .7) + Circle(-2.2, -4.4, 2.7, "#fff") + Circle(3.6, 1.6, 1.4, "#fff");
    }
}
