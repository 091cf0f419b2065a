/*
 * Paints an empress with flowing hair and a branching coral crown. Most coordinates are relative
 * to the centre (120, 120) and are moved there by Locks, Centred or Moved. Draw prepares branches
 * and necklace, then layers back hair, neck, gown, the shared LadyFace, front locks and crown.
 */
namespace Art.Subjects.People;

sealed class Empress : ISubject
{
    const string Gleam = "#FFD9B8";

    /// <summary>
    /// Locks reads the first two entries as the ends of a gradient, so each array needs at least
    /// two.
    /// </summary>
    static readonly string[] s_dark = ["#E8305F", "#8A0F4A"], s_red = ["#FF6F61", "#C41F58"], s_bright = ["#FFB08A", "#FF5F6A"];

    public static Drawing Draw()
    {
        // The threads are moved to the centre before Pair mirrors them, as the mirror line is x =
        // 120. The first lies on that line and so falls on its own twin.
        var branches = Outline.Sum(new[] { "0,-46 0,-72 0,-100", "0,-72 9,-84 10,-96", "14,-46 20,-68 18,-88", "20,-66 30,-80 30,-94",
            "34,-42 44,-64 44,-82", "43,-62 54,-74 56,-86" }.Select(points => Pair(Thread(points).Moved(120, 120))));
        // Nine pearls hang in a parabola: x runs from 90.4 to 149.6, and y from 193 at the ends to
        // 209 in the middle. Each has a dark circle of 5 under a light one of 4 as its rim.
        Drawing necklace = Times(9, i => Circle(120 + 7.4 * (i - 4), 209 - (i - 4) * (i - 4), 5, "#5A2350")
            + Circle(120 + 7.4 * (i - 4), 209 - (i - 4) * (i - 4), 4, Radial("#fff", "#FFF0F4", "#C9A9E6").In(.4, .35)));
        // The front locks come after LadyFace, to fall over its edge. The branches are stroked at
        // 12, 7.5 and 4, from dark to light, for a rounded look, and the headband then covers
        // their roots.
        return Figure(
            Locks("-8,-40 -50,-34 -64,10 -64,50 -76,86 -96,96", 17, s_dark), Locks("-8,-44 -54,-44 -74,-8 -78,28 -92,52 -108,50", 14, s_dark),
            Locks("-8,-44 -50,-52 -74,-34 -86,-4 -102,8 -112,-4", 12, s_red, Gleam), Locks("-8,-34 -46,-20 -58,24 -54,66 -62,104", 19, s_red, Gleam),
            Locks("-8,-44 -50,-40 -66,-4 -66,36 -78,66 -96,76", 12, s_bright, Gleam),
            Fill(Centred("M-46 -20C-60 20 -52 70 -44 90L44 90C52 70 60 20 46 -20Z"), "#5A0838"),
            Part(Centred("M-14 36L-14 62C-22 74 -58 72 -74 88L-70 104H70L74 88C58 72 22 74 14 62L14 36Z"), "coral",
                fill: Linear("#F0A890", "#FFD0B0", "#F5A98C"), edge: 2, rim: 0, shade: 5),
            Detail(Part(Centred("M-60 112C-62 112 -52 108 -34 102C-20 98 -8 104 0 114C8 104 20 98 34 102C52 108 62 112 60 112Z"), "teal", shade: 4)),
            necklace,
            Part(Pair(Centred("M36 2C52 -14 62 -16 70 -12C64 -4 66 2 72 8C64 10 60 16 60 24C50 24 42 20 36 16Z")), "teal", edge: 2, shade: 3),
            LadyFace.Draw(),
            Detail(Twice(77, x => Pearl(x, 147, 5.5) + Pearl(x, 158, 4))),
            Detail(Locks("2,-50 -26,-48 -44,-22 -46,8 -56,36 -50,66", 9, s_red, Gleam), Locks("3,-52 -22,-52 -42,-32 -48,-6 -54,14", 8, s_bright, Gleam)),
            Line(branches, "#5A0A24", 12), Line(branches, "#D81F55", 7.5), Line(branches, "#FF8F7A", 4),
            Twice(138, x => Pearl(x, 28, 5)), Twice(150, x => Pearl(x, 22, 5)), Twice(176, x => Pearl(x, 30, 5)), Pearl(120, 12, 8),
            Part(Centred("M-48 -36C-30 -50 30 -50 48 -36L44 -22C28 -36 -28 -36 -44 -22Z"), edge: 2.6, shade: 3),
            Part(Outline.Sum(Fan(120, 90, 32, 5, 130)) + Trace("M108 88L132 88L126 94L114 94Z"), carved: 2),
            Detail(Stone(120, 80, 8, "teal"), Twice(86, x => Stone(x, 84, 4.6))));
    }

    /// <summary>A lock of hair and its twin: thick after the root, pointed at the end.</summary>
    static Drawing Locks(string points, double width, string[] colours, string? shine = null)
    {
        // A width of 17 gives 5.1, 32.3, 28.9, 17 and 0. The shine follows the same points 2
        // higher and starts and ends at zero; when it is null, the lock has no marks.
        Outline hair = Pair(Taper(points, [width * .3, width * 1.9, width * 1.7, width, 0], 7).Moved(120, 120));
        return Part(hair, "coral", fill: Linear(colours[0], colours[1]), edge: 2, rim: 1.2, shade: 0, marks: shine is null ? null
            : Fill(Pair(Taper(points, [0, width * .5, width * .4, 0], 4).Moved(120, 118)), shine, opacity: .75));
    }
}
