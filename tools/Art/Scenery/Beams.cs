/*
 * Draws the decoration of the beam for Frames.Frame, which clips Face to the beam and lays Trim
 * over it without a clip. Both switch on the name of the post; a name without a case gets lamps
 * from Face and nothing from Trim. Most faces go through Row, which mirrors one half and keeps the
 * middle free, while small methods draw one ornament each at a given x. Snow, icing, icicles and
 * ivy take their uneven shapes from Dice with fixed seeds, so the same width yields the same
 * picture again.
 */
namespace Art.Scenery;

/// <summary>What the beam over the reels is decorated with, to match its posts. It is 40 high; the middle belongs to the crest.</summary>
static class Beams
{
    /// <summary>Half of the room that the crest needs.</summary>
    const double Crest = 70;

    static readonly Paint s_gilt = Linear("#FFF3B0", "#FFC93C", "#C87400");

    /// <summary>What is carved into it or painted on it, from (0, 0).</summary>
    public static Drawing Face(string post, double width) => post switch
    {
        "rope" => Row(width, 46, x => Gold("M2 31C12 31 12 11 25 11C35 11 36 24 28 25C22 25 22 18 27 17.5M2 31H46", x)),
        "lacquer" => Row(width, 30, x => Gold("M4 30V10H24V27H11V18H17", x)),
        "marble" => Row(width, 34, x => Gold("M0 31H34M4 31V10H28V25H12V17.5H20", x)),
        "sandstone" => Row(width, 92, x => Gold("M6 20C14 8 28 8 36 20C28 27 14 27 6 20M21 27V34M27 26C30 32 36 33 38 29", x)
            + Circle(x + 21, 18, 4, s_gilt, "#2A0A04", 1.5) + Gold("M54 32V14M54 14C46 4 62 4 54 14M47 19H61M74 9V32M74 9H84V16H74", x)),
        "timber" => Line($"M0 13.5H{width}M0 27H{width}", "#1A0604", 2, .4) + Line($"M0 15.5H{width}M0 29H{width}", "#FFE0B0", 1.2, .22)
            + Row(width, 78, x => Grain(x) + Stud(x + 39, 20)),
        "ivy" => Line($"M0 13.5H{width}M0 27H{width}", "#04140A", 2, .4) + Row(width, 104, Grain),
        "bamboo" => Line(Trails((int)(width / 16) + 3, i => $"M{16 * i - 40} 0l40 40M{16 * i} 0l-40 40"), "#fff", 1.8, .16)
            + Row(width, 92, x => Stud(x + 46, 20)),
        "ice" => Fill(Trails((int)(width / 70) + 1, i => $"M{70 * i} 0L{70 * i + 26} 22L{70 * i + 12} 40H{70 * i + 44}L{70 * i + 58} 18L{70 * i + 40} 0Z"),
            "#fff", opacity: .22),
        "crystal" => Row(width, 46, x => Shard(x + 16, "#E0B8FF", "#7A3AE0") + Shard(x + 38, "#9AF0FF", "#2A6AE0", .7)),
        "candy" => Row(width, 22, x => Sprinkle(x, 27) + Sprinkle(x + 11, 34)),
        "iron" => Row(width, 58, x => Gold("M8 33V18C8 8 29 4 29 4S50 8 50 18V33M29 10V33M18 33V20M40 33V20", x)),
        "steel" => Drawing.None,
        _ => Row(width, 34, x => Lamp(x + 17, (int)(x / 34) % 2 == 0)),
    };

    /// <summary>What lies on its upper edge or hangs from the lower one, over the gold rim.</summary>
    public static Drawing Trim(string post, double width) => post switch
    {
        "ice" => Icicles(width) + Drips(width, -8, 12, 6, "#FFFFFF", "#C8E8FF", seed: 3),
        "candy" => Drips(width, -8, 22, 13, "#FFFFFF", "#FFC8E4", seed: 5),
        "ivy" => Vines(width),
        _ => Drawing.None,
    };

    /// <summary>Repeats an ornament from both ends towards the crest.</summary>
    static Drawing Row(double width, double step, Func<double, Drawing> draw)
    {
        // The count rounds down so that the last ornament ends before the crest: at width 1074 and
        // step 46, 457 / 46 gives 9, which start at 10 to 378 and end by 424, short of 467. A
        // width so small that the quotient reaches -1 makes Enumerable.Range throw.
        Drawing half = Each(Enumerable.Range(0, (int)((width / 2 - Crest - 10) / step)), i => draw(10 + step * i)).Shared();
        return half + half.At(width, 0, flip: true);
    }

    /// <summary>
    /// The path is written from x = 0 and moved afterwards; the wide dark stroke goes first so that
    /// it edges the gilt on both sides.
    /// </summary>
    static Drawing Gold(string path, double x) => (Line(path, "#2A0404", 6, .55) + Line(path, s_gilt, 2.6)).At(x, 0);

    static Drawing Stud(double x, double y) =>
        Circle(x, y + 1, 8, "#1A0604", opacity: .7) + Circle(x, y, 6.4, Metal) + Circle(x - 1.6, y - 2, 2, "#fff", opacity: .9);

    /// <summary>
    /// Drawn round the origin, then set at height 22: at full size it reaches from 6 to 34, within
    /// the 40 of the beam.
    /// </summary>
    static Drawing Shard(double x, string light, string deep, double size = 1) =>
        (Fill("M0 -16L11 -4L7 12L-7 12L-11 -4Z", Linear(light, deep), "#1A0A4A", 2.4) + Fill("M0 -16L-11 -4L-3 0Z", "#fff", opacity: .6)
            + Fill("M0 -16L11 -4L7 12L2 12Z", "#1A0A4A", opacity: .25)).At(x, 22, size);

    static Drawing Grain(double x) =>
        Line($"M{x} 7C{x + 20} 4 {x + 40} 11 {x + 74} 6M{x + 8} 21C{x + 30} 24 {x + 50} 17 {x + 70} 21M{x} 34C{x + 24} 31 {x + 44} 37 {x + 66} 33",
        "#1A0604", 1.6, .4);

    static Drawing Sprinkle(double x, double y)
    {
        string[] colours = ["#FFE24A", "#5AE8FF", "#FFFFFF", "#8AF07A", "#B58CFF"];
        // Position alone picks colour and angle: along the upper row x + y is 37, 59, 81, 103,
        // 125, so the index runs 2, 4, 1, 3, 0 and neighbours differ. A negative sum could give a
        // negative index.
        return Rect(-5, -2, 10, 4, 2, colours[(int)(x + y) % colours.Length]).At(x, y, turn: x * 37 % 180);
    }

    static Drawing Lamp(double x, bool lit) => Halo(x, 20, 19, lit ? "#FFE9A0" : "#FF5AD0", .7) + Circle(x, 20, 8.5, "#1A0420")
        + Circle(x, 20, 6.6, Radial("#FFFFFF", lit ? "#FFD35A" : "#FF6AD8").In(cy: .35, r: .7)) + Circle(x - 2, 17.6, 1.8, "#fff");

    /// <summary>Snow or icing that runs down in soft drops.</summary>
    static Drawing Drips(double width, double top, double deep, double shallow, string light, string shade, int seed)
    {
        var dice = new Dice(seed);
        List<Point> edge = [new(-2, top + 8, true), (10, top)];
        for (double x = 40; x < width - 30; x += 60)
            edge.Add((x, top - dice.Between(0, 3)));
        edge.AddRange([(width - 10, top), new(width + 2, top + 8, true)]);
        // Returns along the lower edge from right to left to close the outline. Steps of at least
        // 20 keep the next drop left of the hollow at x - 12, and stopping at x > 10 keeps the
        // last hollow right of the corner at -2.
        for (double x = width - 14; x > 10; x -= dice.Between(20, 34))
            edge.AddRange([(x, top + dice.Between(shallow, deep) + 8), (x - 12, top + shallow * .5 + 6)]);
        Outline outline = Shape(edge);
        return Fill(outline, "#0A0A3A", "#0A0A3A", 5, .5) + Fill(outline, Linear(light, light, shade));
    }

    static Drawing Icicles(double width)
    {
        var dice = new Dice(8);
        return Times((int)(width / 19), i =>
        {
            // Roots stand 19 apart and are at most 13 wide, so neighbours do not touch.
            var (x, long_, wide) = (12 + 19 * i, dice.Between(8, 24), dice.Between(4, 6.5));
            return Fill($"M{x - wide} 46L{x} {46 + long_}L{x + wide} 46Z", Linear("#FFFFFF", "#8AD0FF"), "#0A2A6A", 1.6);
        });
    }

    /// <summary>Ivy that has grown over both ends, where it curls round the foot of the beam.</summary>
    static Drawing Vines(double width)
    {
        const string vine = "M22 54C4 54 2 36 24 32C80 24 120 8 190 4S300 20 352 -4";
        var dice = new Dice(4);
        // The vine is 352 long whatever the width, so the two halves overlap on a beam narrower
        // than 704.
        Drawing half = (Line(vine, "#04301A", 6) + Line(vine, "#4AA83A", 3)
            + Times(14, i =>
            {
                // Leaves run back from x = 350 to 25, and the sine lifts them in the middle: y is
                // about 18 at x = 350 and -2 at 176.
                var (x, turn, size) = (350 - 25 * i, dice.Between(-50, 50), dice.Between(.8, 1.25));
                return Leaf(x, 18 - 20 * Math.Sin(x / 352.0 * Math.PI), size, turn);
            }) + Leaf(20, 46, .8, -70)).Shared();
        return half + half.At(width, 0, flip: true);
    }

    /// <summary>A leaf of ivy that hangs from (x, y).</summary>
    public static Drawing Leaf(double x, double y, double size, double turn) =>
        Fill("M0 0C-4 -7 -15 -6 -13 4C-12 11 -5 14 0 22C5 14 12 11 13 4C15 -6 4 -7 0 0Z", Linear("#C8F07A", "#3AA83A", "#0E6A3A"), "#04301A", 2)
            .At(x, y, size, turn);
}
