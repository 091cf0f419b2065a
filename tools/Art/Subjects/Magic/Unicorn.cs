/*
 * Paints a unicorn's head seen from the front and mirrored about x = 120. Draw lists its layers
 * from back to front: mane, ears, head, eyes, nostrils and mouth, then forelocks, horn and
 * sparkles, so moving an argument changes what hides what. Locks builds the mane from one string
 * of points per pair of strands.
 */
namespace Art.Subjects.Magic;

sealed class Unicorn : ISubject
{
    const string Ink = "#2A1450";

    public static Drawing Draw()
    {
        // The lambda runs for x = 134 and for its mirror 106; the test against 120 flips the tilt,
        // so the nostrils lean opposite ways.
        Drawing nostrils = Twice(134, x => Oval(x, 190, 4.6, 6.5, "#C86A9A", x > 120 ? 18 : -18));
        return Figure(
            Locks("140,62 196,66 214,120 196,172", 32, "rose"), Locks("146,74 184,100 188,148 206,196", 26, "amethyst"),
            Locks("144,96 170,136 168,180", 22, "teal"),
            Part(Pair(Shape("138,74* 150,44 166,26* 176,58 168,86*")), "pearl", shade: 4,
                marks: Fill(Pair(Shape("148,70* 156,50 165,38* 168,62 162,78*")), "#FFB0D8")),
            Part(Half("120,62 152,66 174,94 172,130 156,160 152,192 138,212 120,214"), "pearl", shade: 10, rim: 2.6,
                marks: Oval(120, 198, 34, 22, Radial((0, "#FFC8E4"), (.7, "#FFC8E4", .8), (1, "#FFC8E4", 0)))),
            RoundEyes(147, 122, 13, "#E0A0FF", "#7A2AD0", Ink, 2), Line(Pair(Thread("136,106 150,100 166,108")), "#B0A8E0", 4),
            nostrils, Line("M108 204Q120 211 132 204", "#A04A80", 3),
            Part(Taper("108,84 126,62 150,60", [12, 22, 0], 8), "rose", rim: 2, shade: 3),
            Part(Taper("112,90 96,70 84,92", [12, 20, 0], 8), "amethyst", rim: 2, shade: 3),
            Part(Polygon("120,2 133,74 107,74"), shade: 3, rim: 2,
                marks: Line("M108 66L130 56M110 52L128 42M113 38L126 30M115 24L123 19", "#B86000", 3.4)), Sparkle(126, 14, 18), Sparkle(196, 74, 12));
    }

    /// <summary>
    /// The points shape the strand and also its white highlight, so the two stay aligned. A width
    /// of 32 gives 22.4, 32, 25.6 and 0, and the zero ends the lock in a point.
    /// </summary>
    static Drawing Locks(string points, double width, string material) =>
        Part(Pair(Taper(points, [width * .7, width, width * .8, 0], 10)), material, rim: 2, shade: 5,
            marks: Line(Pair(Thread(points)), "#fff", 3, .4));
}
