/*
 * Draws a wrapped sweet lying flat, then tilts it as a whole.
 */
namespace Art.Subjects.Sweets;

/// <summary>A sweet in twisted paper.</summary>
sealed class Bonbon : ISubject
{
    public static Drawing Draw()
    {
        Outline ends = Pair(Shape("176,120* 204,84 226,68* 222,96 236,112* 224,126 236,142* 222,150 224,174* 202,156"));
        Outline ball = Disc(120, 120, 66);
        // The ends come before the ball so that it covers their inner edges, and the two bands
        // come last, over the joins. The swirl is one petal drawn from the origin, shrunk to .7
        // and placed five times, 72 degrees apart.
        Drawing sweet = Part(ends, "teal", shade: 6,
            marks: Line(Pair(Thread("180,118 202,106 222,84") + Thread("182,120 206,120 230,124") + Thread("180,124 202,138 220,162")), "#0A5A7A", 3, .7))
            + Part(ball, "teal", fill: Radial((0, "#E8FFFC"), (.45, "#2FE0D0"), (1, "#0A7AA0")).In(.4, .3, .8), shade: 11, rim: 3,
                marks: Times(5, i => Fill("M0 0C30 -50 10 -90 -26 -96A100 100 0 0 1 34 -94C60 -60 40 -20 0 0Z", "#FF4A9A").At(120, 120, .7, 72 * i)),
                gloss: Fill(Shape("70,112* 78,84 104,68* 92,88 82,114"), Gloss(.9, .2)))
            + Part(Pair(Box(178, 104, 13, 32, 6)), rim: 1.6, shade: 3);
        // The joined outline and the drawing must share the turn of -24 degrees and its centre to
        // stay in line.
        return Figure(Solid((ends + ball).Turned(-24, (120, 120)), sweet.Turned(-24, (120, 120))), Sparkle(150, 78, 18));
    }
}
