/*
 * Builds single pieces of landscape as layered Drawing values from a position, some sizes and hex
 * colours. The public methods work apart from one another, and the only state they share is the
 * coral palette, which is just read. Heights grow downward, so a piece stands on y or foot and
 * rises by subtraction. Layers are joined with +, a later one lying over an earlier one. Where a
 * shape varies, its method makes one Dice from seed and rolls it as it goes, so adding, dropping
 * or moving a roll changes what later steps get.
 */
namespace Art.Scenery;

/// <summary>Ground, rocks and what grows.</summary>
static class Land
{
    /// <summary>
    /// The tones of a name run from palest to darkest, and Coral takes them by index: [3] for
    /// outlines, [2] for the body, [1] for the lit side, [0] for the highlight. A new entry needs
    /// all four in that order.
    /// </summary>
    static readonly Dictionary<string, string[]> s_corals = new()
    {
        ["coral"] = ["#FFD9C4", "#FF7A66", "#D81F55", "#4A0624"],
        ["gold"] = ["#FFF0B0", "#FFB04A", "#D8560A", "#4A1500"],
        ["violet"] = ["#F0D0FF", "#B06AFF", "#5A20C0", "#200A52"],
        ["teal"] = ["#E0FFFC", "#2FE0D0", "#0A7A9A", "#03304A"],
    };

    /// <summary>A soft ridge from side to side.</summary>
    public static Drawing Hills(double y, double height, string colour, int seed = 1, int count = 5)
    {
        var dice = new Dice(seed);
        // Spreads count + 1 points evenly from edge to edge. Odd ones rise .6 to 1 of height and
        // even ones at most .35, so peaks and dips alternate. The cast keeps the division from
        // dropping fractions; count must be at least 1.
        Point[] tops = Enumerable.Range(0, count + 1).Select(i => new Point(Air.Wide * (double)i / count,
            y - height * (i % 2 == 1 ? dice.Between(.6, 1) : dice.Between(0, .35)))).ToArray();
        // The ends lie 40 outside the picture, so neither the sides nor the bottom of the shape
        // come into view.
        var ridge = Shape([new(-40, Air.Tall + 40, true), new(-40, y, true), .. tops, new(Air.Wide + 40, y, true), new(Air.Wide + 40, Air.Tall + 40, true)]);
        // The same ridge is painted three times, each copy lower: the pale one shows as a rim 5
        // high, the plain one as a band of 11 below it.
        return Fill(ridge, Mix(colour, "#FFFFC8", .45)) + Fill(ridge, colour).At(0, 5) + Fill(ridge, Linear(colour, Mix(colour, "#0A0420", .5))).At(0, 16);
    }

    /// <summary>A flat rock of the desert, standing at (x, y), lit from the left.</summary>
    public static Drawing Mesa(double x, double y, double width, double height, string top = "#FFB06A", string middle = "#D85A3A",
        string dark = "#5A1A4A")
    {
        double w = width / 2;
        // Corners are given in half widths from the middle and in heights above the foot, so the
        // foot spreads to 1.25 on the left and 1.3 on the right.
        Outline outline = At((-1.25, 0), (-.98, .34), (-.9, .4), (-.82, .86), (-.7, .9), (-.66, 1), (.6, 1), (.66, .9), (.8, .88), (.88, .42), (1, .34),
            (1.3, 0));
        // From (.6, 1) on, these corners repeat the right side of the outline. Change both
        // together, or the shadow will leave the edge of the rock.
        Outline shade = At((.1, 0), (.2, .4), (.12, .7), (.26, 1), (.6, 1), (.66, .9), (.8, .88), (.88, .42), (1, .34), (1.3, 0));
        var cracks = string.Concat(new[] { -.5, -.25, .02,
            .45 }.Select(a => $"M{x + w * a:0} {y - height * .92:0}L{x + w * (a + .05):0} {y - height * .5:0}"));
        return Fill(outline, Linear(top, middle, dark)) + Fill(shade, dark, opacity: .45) + Line(cracks, dark, 3, .4)
            + Line($"M{x - w * .66:0} {y - height:0}H{x + w * .58:0}", "#FFE9B0", 3, .6);

        // Turns a unit corner into a picture point: with x 600, w 100, y 700 and height 200,
        // (-.66, 1) becomes (534, 500).
        Outline At(params (double X, double Y)[] corners) =>
            Polygon([.. corners.Select(corner => new Point(x + w * corner.X, y - height * corner.Y))]);
    }

    /// <summary>
    /// Heaps four uneven rocks side by side on the line y, each with a lit facet at its upper left.
    /// </summary>
    public static Drawing Rocks(double x, double y, double width, string top = "#F0A070", string middle = "#A04A3A", string dark = "#3A1238",
        int seed = 3)
    {
        var dice = new Dice(seed);
        return Times(4, i =>
        {
            // The middles lie a quarter of width apart: for 400 at -150, -50, 50 and 150. Sizes
            // run from 64 to 104 there, so neighbours always overlap.
            var (cx, size) = (x + (i - 1.5) * width / 4, width * dice.Between(.16, .26));
            (double X, double Y)[] corners = [(-1, 0), (-.8, .6), (-.2, 1), (.5, .8), (1, .2), (1.05, 0)];
            // The roll scales only the height, so corners with Y 0 stay on the ground. The array
            // fixes the rolled points, as both the rock and its facet use them.
            Point[] ring = corners.Select(at => new Point(cx + size * at.X, y - size * at.Y * dice.Between(.8, 1.1))).ToArray();
            return Fill(Polygon(ring), Linear(top, middle, dark), Mix(dark, "#000000", .4), 3)
                + Fill(Polygon(ring[1], ring[2], (cx, y - size * .4)), "#fff", opacity: .22);
        });
    }

    /// <summary>
    /// A branching coral drawn as one tree: all branches dark, then coloured, then lit; every tip ends in a pale bud.
    /// </summary>
    public static Drawing Coral(double x, double y, double size, string colour = "coral", int seed = 5, double lean = 0, int depth = 4)
    {
        if (!s_corals.TryGetValue(colour, out string[]? tones))
            throw new UnknownName("coral", colour, s_corals.Keys);
        var dice = new Dice(seed);
        // Keyed by the number of forks still to come, so key 0 holds the tips and the highest key
        // the stem.
        var levels = new SortedDictionary<int, (double Width, List<Outline> Branches)>();
        var buds = new List<(Point At, double R)>();
        // Must run before the drawing below, since it fills levels and buds. Depth 4 gives 31
        // branches and 16 buds; depth must not be negative, because growth ends only at exactly 0.
        Grow((x, y), lean, size * .29, size * .1, depth);

        // Reversed to put the stem first and the thin tips last.
        var branches = levels.Values.Reverse().Select(level => (level.Width, Outline.Sum(level.Branches))).ToList();
        // Each tone goes over the whole tree before the next begins, so no dark outline cuts
        // across a fork. A branch 20 wide is drawn 25, 20, 14.4 and 5.2 wide, the last two moved
        // 1.6 and 4 up and to the left.
        return Each(buds, (at, r) => Circle(at, r + 2.5, tones[3]))
            + Each([(tones[3], 1, 5, 0), (tones[2], 1, 0, 0), (tones[1], .72, 0, .08), (tones[0], .26, 0, .2)], (tone, part, extra, shift) =>
                Each(branches, (width, branch) => Line(branch, tone, width * part + extra).At(-width * shift, -width * shift)))
            + Each(buds, (at, r) => Circle(at, r, Mix(tones[1], tones[0], .7)));

        void Grow(Point from, double angle, double length, double width, int left)
        {
            // A branch has two halves, the second bent by up to 12 degrees, and its children start
            // from the bent angle.
            Point middle = Around(from.X, from.Y, length * .5, angle);
            angle += dice.Between(-12, 12);
            Point end = Around(middle.X, middle.Y, length * .5, angle);
            // Width depends on the level alone, shrinking to .76 at each fork, so the first branch
            // can set it for its whole level.
            if (!levels.ContainsKey(left))
                levels[left] = (width, []);
            levels[left].Branches.Add(Thread(from, middle, end));
            if (left == 0)
                buds.Add((end, width * .62));
            else
                foreach (int side in new[] { -1, 1 })
                    Grow(end, angle + side * dice.Between(16, 38), length * dice.Between(.68, .88), width * .76, left - 1);
        }
    }

    /// <summary>A cane of bamboo with leaves at its joints.</summary>
    public static Drawing Bamboo(double x, double foot = 830, double height = 860, double width = 34, double lean = 0, string light = "#D8FF8A",
        string middle = "#6AB83A", string dark = "#1A5A2A", int seed = 1)
    {
        // Only whole joints are drawn: width 34 gives joints of 105.4, so a height of 860 holds 8
        // and the cane ends at about 843.
        var (dice, joint) = (new Dice(seed), width * 3.1);
        string ink = Mix(dark, "#04140A", .6);
        // Made once at the origin and then placed many times below.
        Drawing leaf = Fill(Taper([(0, 0), (width * .9, -width * .3), (width * 2.2, width * .5)], [2, width * .5, 0]), Linear(light, middle), ink, 2).Shared();
        return Times((int)(height / joint), i =>
        {
            // y is the top of the joint. The lean grows with i in straight steps, and the lowest
            // joint does not move.
            var (at, y, side) = (x + lean * i * joint / height, foot - (i + 1) * joint, dice.Toss());
            return Rect(at - width / 2, y, width, joint, width * .16, Across(light, middle, dark), ink, 3)
                + Rect(at - width * .56, y - width * .1, width * 1.12, width * .2, width * .1, Across(light, light, middle), ink, 2)
                + Times((int)dice.Between(0, 4), k => leaf.At(at, y, turn: (side ? 1 : -1) * (k * 34 - 30), flip: !side));
        });
    }

    /// <summary>
    /// Draws one blade whose spine sways by lean to the right, the left and the right again. Its
    /// thickness is fixed and does not grow with height.
    /// </summary>
    public static Drawing Weed(double x, double y, double height, double lean = 8, string top = "#8CFFF2", string middle = "#0FA88A",
        string foot = "#054A5A") =>
        Fill(Taper([(x, y), (x + lean, y - height * .3), (x - lean * .7, y - height * .62), (x + lean * .5, y - height)], [14, 18, 12, 0], 8),
            Linear(top, middle, foot), "#03243A", 3);

    /// <summary>The roof of a cave with the stones that hang from it, longest at the sides.</summary>
    public static Drawing Stalactites(double y = 100, double length = 230, string light = "#8A7AE0", string dark = "#140A40", int seed = 1)
    {
        var dice = new Dice(seed);
        var (body, ink) = (Mix(light, dark, .55), Mix(dark, "#000000", .5));
        // The roof reaches 10 below y, where the stones begin, so their roots overlap it.
        return Rect(-20, -20, Air.Wide + 40, y + 30, 0, Linear(dark, body), ink, 4) + Times(34, i =>
        {
            double x = 20 + 38 * i + dice.Between(-10, 10);
            // The length factor is .25 at x 645 and nears 1 at the sides, before a roll of .45 to
            // 1. With length 230, a middle stone hangs 26 to 58 down.
            var (half, tall) = (dice.Between(15, 30), length * (.25 + .75 * Math.Abs(x / 645 - 1)) * dice.Between(.45, 1));
            return Fill($"M{x - half:0} {y}C{x - half * .4:0} {y + tall * .3:0} {x - 4:0} {y + tall * .6:0} {x:0} {y + tall:0}"
                    + $"C{x + 6:0} {y + tall * .6:0} {x + half * .5:0} {y + tall * .3:0} {x + half:0} {y}Z", Linear(body, light), ink, 3)
                + Line($"M{x - half * .4:0} {y + 6}Q{x - 4:0} {y + tall * .3:0} {x - 2:0} {y + tall * .7:0}", "#FFFFFF", 3, .3);
        });
    }

    /// <summary>White water that falls from a ledge into its own foam.</summary>
    public static Drawing Waterfall(double x, double top, double foot, double width, string light = "#FFFFFF", string water = "#5AB8F8", int seed = 1)
    {
        var dice = new Dice(seed);
        var (half, deep) = (width / 2, Mix(water, "#0A2A7A", .45));
        // The water leaves the ledge at .8 of its width and reaches full width 40 lower.
        string fall = $"M{x - half * .8:0} {top}Q{x:0} {top - 12} {x + half * .8:0} {top}Q{x + half:0} {top + 40} {x + half:0} {foot}H{x - half:0}"
            + $"Q{x - half:0} {top + 40} {x - half * .8:0} {top}Z";
        return Fill(fall, Across(deep, water, light, water, light, water, deep), deep, 3)
            + Times((int)(width / 7), _ =>
            {
                // A streak starts at least 90 above the foot and is at most 110 long, so it ends
                // no more than 20 below it, among the foam drawn last. The foot should lie 98 or
                // more below top to keep this range in order.
                var (at, from) = (x + half * dice.Between(-.85, .85), dice.Between(top + 8, foot - 90));
                return Line($"M{at:0} {from:0}v{dice.Between(40, 110):0}", dice.Toss() ? light : deep, dice.Between(2, 5), .6);
            })
            + Times(13, i => Circle(x + half * (i - 6) / 5, foot + dice.Between(-8, 12), width * dice.Between(.1, .18),
                Radial(light, light, water).In(cy: .25, r: .85)));
    }
}
