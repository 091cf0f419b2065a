/*
 * Draws a seahorse from a few outlines that share one blue and one orange paint. Draw builds the
 * shapes first, then the belly plates and the face, and layers them in Figure at the end. The
 * order there matters, since what comes later covers what came before.
 */
namespace Art.Subjects.Sea;

sealed class Seahorse : ISubject
{
    public static Drawing Draw()
    {
        // The spine has eleven points and eleven widths, one for each: 30 at the neck, 54 at the
        // belly and 8 at the curled tip of the tail. Add or drop them together.
        Outline body = Taper("124,70 140,86 144,108 136,132 134,154 144,174 140,194 120,202 105,192 106,177 117,175",
            [30, 40, 42, 54, 40, 26, 20, 16, 14, 11, 8], 22, blunt: true);
        Outline head = Shape("112,50 130,44 146,54 148,74 136,88 118,88 106,82 86,86 70,92 62,88 60,76 68,72 84,70 98,64");
        Outline crest = Shape("126,50 120,30* 132,38 140,24* 146,40 160,34* 156,50 168,56* 154,64 146,70");
        Outline fin = Centred("M36 -16C52 -34 70 -34 82 -26C78 -16 80 -8 86 2C76 6 72 14 72 26C60 22 50 24 40 30Z");
        Outline small = Centred("M36 0C26 -10 14 -10 4 -4C8 2 8 8 6 14C16 16 24 16 34 6Z");
        var (skin, fire) = (Linear("#B8FFF2", "#3FE8D8", "#0FA9C9", "#2A56D8"), Linear("#FFE9A0", "#FF9B4A", "#F0386A"));
        // Each rib sags in the middle: the one for y = 96 starts at 96, is pulled towards 107 and
        // ends at 90.
        Drawing plates = Fill(Taper("118,90 124,110 114,132 118,156 132,174", [16, 24, 30, 26, 16], 8), Linear("#FFF7C4", "#FFC04A"))
            + Each([96, 110, 125, 140, 155, 169], y => Line($"M98 {y}Q128 {y + 11} 166 {y - 6}", "#064A86", 3.4, .55));
        Drawing face = Circle(124, 66, 12.5, "#071A4A") + Circle(124, 66, 10, "#fff") + Circle(121.5, 67, 7, "#2A0A4A") + Circle(119, 63.5, 3, "#fff")
            + Oval(130, 83, 7, 4, "#FF8FB0", opacity: .8) + Line("M64 85Q70 86 74 84", "#064A86", 3);
        // The back fin and crest go first so that body and head hide their roots; the small fin
        // lies on top of the body.
        return Figure(
            Part(fin, "fire", fill: fire, carved: 3), Part(crest, "fire", fill: fire, carved: 3),
            Line(Centred("M44 -8L74 -20M46 4L76 0M44 16L66 16"), "#A3203F", 3.5),
            Part(body, "sapphire", fill: skin, carved: 4, tint: "cool", gloss: plates),
            Part(head, "sapphire", fill: skin, carved: 4, tint: "cool"),
            Detail(Part(small, "fire", fill: fire, carved: 3)), face);
    }
}
