/*
 * Builds backdrops and landmarks, from skylines and mountains to planets and water, each as one
 * layered Drawing. The public methods do not call one another and keep nothing between calls.
 * Those that stand on the ground take foot as their lowest line and subtract heights from it;
 * others fill or frame the whole picture. Parts are joined from back to front, so the order of the
 * + terms decides what hides what. Methods with a seed draw their rolls from one Dice in sequence,
 * so a new roll changes the values after it.
 */
namespace Art.Scenery;

/// <summary>Landmarks that tell at a glance where a machine plays.</summary>
static class Places
{
    /// <summary>Towers of a city at night, with lit windows.</summary>
    public static Drawing Skyline(double foot = 700, double height = 420, string colour = "#2A1C78", string lamp = "#FFD27A", int seed = 1)
    {
        var dice = new Dice(seed);
        return Times(16, i =>
        {
            // The divisor 16.0 keeps fractions in the spacing; the start 10 left of the edge hides
            // the border of the first tower.
            var (x, wide) = (Air.Wide * i / 16.0 - 10, dice.Between(74, 104));
            // This is the distance from the middle: 1 for the outermost towers and about .07 for
            // the two central ones.
            double near = Math.Abs(i - 7.5) / 7.5;
            // The skyline dips in the middle, leaving room there. With height 420, outer towers
            // stand 294 to 420 tall and central ones 116 to 165.
            double tall = height * (.35 + .65 * near) * dice.Between(.7, 1);
            // The wall runs on 200 below foot, so that whatever stands in front can start lower
            // without a gap.
            Drawing tower = Rect(x, foot - tall, wide, tall + 200, 4, Linear(Mix(colour, "#FFFFFF", .12), colour, Mix(colour, "#05031C", .5)));
            // Windows sit on a grid of 20 by 26, cut to whole columns and rows: a tower 74 wide
            // has 3 columns, one 104 wide has 5. About 45 in 100 stay dark. A lit one takes a
            // second roll for its brightness, so the share of dark windows also affects later
            // towers.
            return tower + Fill($"M{x + wide * .5 - 3:0} {foot - tall:0}l3 -{dice.Between(14, 46):0}l3 60Z", Mix(colour, "#FFFFFF", .2))
                + Times((int)(tall / 26), row => Times((int)(wide / 20), column => dice.Between(0, 1) < .45 ? Drawing.None
                    : Rect(x + 10 + 20 * column, foot - tall + 14 + 26 * row, 9, 13, 1.5, lamp, opacity: dice.Between(.35, .95))));
        });
    }

    /// <summary>Round lights out of focus.</summary>
    public static Drawing Bokeh(string[]? colours = null, int count = 40, int seed = 1)
    {
        // Only null brings the default colours. A given array needs at least one entry, since i is
        // taken modulo its length.
        colours ??= ["#FF5AB0", "#FFC93C", "#59D8FF", "#A06CFF"];
        var dice = new Dice(seed);
        // Colours go round in turn, while place, size and strength are rolled. Middles stay above
        // 640.
        return Times(count, i =>
            Circle(dice.Between(0, Air.Wide), dice.Between(0, 640), dice.Between(10, 44), colours[i % colours.Length],
            opacity: dice.Between(.08, .32)));
    }

    /// <summary>A stage curtain, drawn to both sides.</summary>
    public static Drawing Curtain(string light = "#FF5A6A", string middle = "#C01440", string dark = "#4A0420", double width = 210)
    {
        // Dark stops at 0, .5 and 1 with light between them make two folds across the cloth.
        LinearPaint folds = Across((0, dark), (.14, middle), (.24, light), (.36, middle), (.5, dark), (.62, middle), (.72, light), (.86, middle), (1, dark));
        // The cloth is gathered at y 470 to .42 of width and opens again to .72 below: 88 and 151
        // for a width of 210. The gold tie crosses at that waist, from 446 to 494, so the two must
        // move together.
        Drawing side = Fill($"M-10 -10H{width + 60}C{width + 20} 240 {width - 40} 380 {width * .42:0} 470" +
                $"C{width * .6:0} 620 {width * .7:0} 700 {width * .72:0} 820H-10Z", folds, dark, 4)
            + Fill($"M-10 446L{width * .52:0} 462L{width * .48:0} 494L-10 482Z", Metal, "#4A1204", 4);
        // Nine swags, 160 wide but only 145 apart, overlap by 15 and reach from -10 to 1310. Each
        // sags 30 below y 60, and the gold cord follows the same curve.
        Drawing valance = Times(9, i => Fill($"M{145 * i - 10} -10h160v70q-80 60 -160 0Z", Linear(dark, middle, light), dark, 4)
            + Line($"M{145 * i - 10} 60q80 60 160 0", "#FFC93C", 6));
        // The right side is the left one mirrored at the far edge. The valance comes last to cover
        // the tops of both.
        return side + side.At(Air.Wide, 0, flip: true) + valance;
    }

    /// <summary>A range of pointed mountains with snow on them.</summary>
    public static Drawing Mountains(double foot = 620, double height = 300, string rock = "#4A5AB8", string snow = "#F4FBFF", int seed = 1,
        int count = 7)
    {
        var dice = new Dice(seed);
        return Times(count, i =>
        {
            // Peaks are spaced evenly and then shifted by up to 50. They are painted from left to
            // right, so each overlaps its left neighbour.
            var (x, tall, half) = (Air.Wide * (i + .5) / count + dice.Between(-50, 50), height * dice.Between(.6, 1), dice.Between(130, 200));
            double top = foot - tall;
            // The outer corners of the snow lie at .34 of half and .34 of tall, which is exactly
            // on the straight slopes. Change both numbers alike, or the cap will stick out or fall
            // short. The shadow covers the right side, under the snow.
            return Fill(Polygon((x - half, foot), (x, top), (x + half, foot)), Linear(Mix(rock, "#FFFFFF", .25), rock, Mix(rock, "#0A0830", .4)))
                + Fill(Polygon((x, top), (x + half, foot), (x + half * .2, foot), (x - half * .08, top + tall * .5)), "#0A0830", opacity: .25)
                + Fill(Polygon((x, top), (x + half * .34, top + tall * .34), (x + half * .16, top + tall * .3), (x + half * .04, top + tall * .42),
                    (x - half * .14, top + tall * .3), (x - half * .34, top + tall * .34)), snow);
        });
    }

    /// <summary>A burning mountain, from whose mouth lava runs.</summary>
    public static Drawing Volcano(double x, double foot = 640, double height = 300, string rock = "#5A1A2E", string fire = "#FF8A2A")
    {
        // Breadth follows height: 300 gives a foot reaching 186 to each side and a mouth reaching
        // 33.
        var (top, half, mouth) = (foot - height, height * .62, height * .11);
        // Points marked true are sharp corners. The unmarked ones pull the flanks in: at .46 of
        // the height a straight side would be about 116 from the middle, but here it is 74.
        Outline cone = Shape(new(x - half, foot, true), (x - half * .4, foot - height * .46), new(x - mouth, top, true), (x, top + mouth * .35),
            new(x + mouth, top, true), (x + half * .4, foot - height * .46), new(x + half, foot, true));
        (double Side, double Down)[] edge = [(-1, .02), (-1, .09), (-1.02, .17), (-.84, .22), (-.66, .13), (-.45, .11), (-.3, .24), (-.25, .42), (0, .48),
            (.22, .4), (.24, .2), (.46, .11), (.66, .15), (.8, .28), (1.04, .3), (1.1, .2), (1, .09), (1, .02)];
        // The edge is given in mouth widths sideways and in heights downward, so the longest
        // tongue, at .48, runs 144 down a mountain of 300.
        Outline lava = Shape([.. edge.Select(at => new Point(x + mouth * at.Side, top + height * at.Down))]);
        // The glow lies behind the cone, and the bright oval comes last to cover the upper edge of
        // the lava.
        return Air.Glow(x, top, height * .5, fire, .8) + Fill(cone, Linear(Mix(rock, fire, .2), rock, Mix(rock, "#0A0830", .5)))
            + Fill(lava, Linear("#FFE9A0", fire, Mix(fire, rock, .35))) + Oval(x, top + mouth * .12, mouth, mouth * .3, "#FFF3C0");
    }

    /// <summary>A fir tree, under snow if it has a colour.</summary>
    public static Drawing Fir(double x, double foot, double height, string light = "#5CC48A", string dark = "#0A4A4A", string? snow = "#FFFFFF") =>
        Rect(x - height * .04, foot - height * .14, height * .08, height * .16, 2, "#4A2410")
        + Each([0, 1, 2], i =>
        {
            // The tiers go from the lowest up, and wide is half a breadth. For height 100 the tips
            // stand 44, 73 and 102 above foot, with half breadths of 30, 23 and 16. Each tier is
            // .38 of height deep, so it hangs over the tip of the one below.
            var (top, wide) = (foot - height * (.42 + .29 * i) - height * .02, height * (.3 - .07 * i));
            Outline tier = Shape(new(x, top, true), (x + wide * .5, top + height * .2), new(x + wide, top + height * .34, true), (x, top + height * .38),
                new(x - wide, top + height * .34, true), (x - wide * .5, top + height * .2));
            // With snow null the tier stays bare. Otherwise the cap shares its tip and reaches .55
            // of the way out, leaving green below.
            return Fill(tier, Linear(light, dark), "#04242A", 3)
                + (snow is null ? Drawing.None : Fill(Shape(new(x, top, true), (x + wide * .4, top + height * .17),
                new(x + wide * .55, top + height * .24, true), (x + wide * .2, top + height * .17), (x, top + height * .24),
                (x - wide * .24, top + height * .16),
                new(x - wide * .55, top + height * .24, true), (x - wide * .4, top + height * .17)), snow, opacity: .92));
        });

    /// <summary>A leafy tree, its crown of many tufts lit from above; in light colours it blossoms.</summary>
    public static Drawing Tree(double x, double foot, double height, string light = "#B8F07A", string middle = "#3AB04A", string dark = "#0A5A3A",
        int seed = 1)
    {
        // Despite its name, top is the middle of the crown; the tufts lie round it in units of r,
        // with negative Y above.
        var (r, top) = (height * .3, foot - height * .66);
        string ink = Mix(dark, "#0A0420", .65);
        var dice = new Dice(seed);
        (double X, double Y, double R)[] tufts = [(-.78, .34, .44), (.8, .3, .46), (-.3, .5, .42), (.34, .52, .44), (-.86, -.12, .46), (.84, -.16, .46),
            (0, .12, .56), (-.5, -.52, .48), (.5, -.56, .48), (0, -.78, .5), (-.34, -.1, .44), (.4, -.06, .44)];
        // The list must be made here: crown is read twice below, and a lazy query would roll the
        // dice again, giving outlines that do not match the painted tufts.
        var crown = tufts.Select(tuft => Tuft(x + r * tuft.X * 1.05, top + r * tuft.Y, r * tuft.R)).ToList();
        // One joined outline puts the heavy ink round the crown as a whole instead of round each
        // tuft.
        var whole = Outline.Sum(crown.Select(tuft => tuft.Edge));
        var trunk = Taper([(x + height * .02, foot + 4), (x + 3, foot - height * .2), (x - 2, foot - height * .6)], [height * .15, height * .07, height * .06]);
        // The bough is built at x 120, and Moved takes the same 120 off again, so its root lands
        // on x. Keep the two numbers equal.
        Outline boughs = Pair(Taper([(120, 0), (120 + r * .25, -r * .4), (120 + r * .6, -r * .75)], [height * .05, height * .03, 2]))
            .Moved(x - 120, foot - height * .34);
        // Trunk and boughs are inked as one shape and then coloured, so no line shows where they
        // join. The crown comes afterwards and hides their upper ends.
        return Fill(trunk + boughs, ink, ink, 6) + Fill(trunk + boughs, Across("#C88A5A", "#8A4E28", "#4A220E"))
            + Line($"M{x - 3} {foot - 6}C{x - 8} {foot - height * .14:0} {x + 2} {foot - height * .22:0} {x - 4} {foot - height * .4:0}", "#3A1808", 2, .6)
            + Fill(whole, ink, ink, 7) + Each(crown, tuft => tuft.Drawing);

        (Outline Edge, Drawing Drawing) Tuft(double cx, double cy, double size)
        {
            // Larger tufts get more lobes: size 40 gives 9, and none has fewer than 6.
            var bumps = (int)(6 + size / 12);
            double turn = dice.Between(0, 90);
            // Three points make a lobe: a sharp notch at .84 of size, then two smooth points at
            // full size. With 9 lobes that is 27 points, 13.3 degrees apart, closing the circle.
            Outline edge = Shape([.. Enumerable.Range(0, bumps * 3).Select(i =>
                Around(cx, cy, size * (i % 3 == 0 ? .84 : 1), turn + 120.0 * i / bumps) with { Corner = i % 3 == 0 })]);
            // Runs from 0 at the top of the crown to 1 at its bottom: a tuft with Y -.78 gets .11,
            // one with .52 gets .76. The clamp keeps the mixes below within range.
            double height01 = Math.Clamp((cy - top) / r * .5 + .5, 0, 1);
            // Lower tufts take darker tones, so the crown as a whole looks lit from above.
            var (lit, body, deep) = (Mix(light, middle, height01 * .7), Mix(middle, dark, height01 * .45), Mix(dark, middle, .25 * (1 - height01)));
            Drawing leaves = Times((int)(size / 4) + 4, i =>
            {
                var (far, angle) = (size * dice.Between(.1, .86), dice.Between(0, 360));
                Point at = Around(cx, cy, far, angle);
                // Flecks in the upper half of the tuft are light and those in the lower half deep,
                // which repeats the light of the crown on a small scale.
                return Oval(at.X, at.Y, size * .11, size * .06, at.Y < cy ? Mix(lit, "#FFFFFF", .35) : deep, dice.Between(-60, 60), opacity: .55);
            });
            // A dark copy, lower by .07 of size, leaves a shadow under the tuft. The edge is
            // returned without that shift, for the joined outline.
            return (edge,
                Fill(edge, Mix(deep, ink, .5)).At(0, size * .07) + Fill(edge, Radial((0, lit), (.5, body), (1, deep)).In(cx: .4, cy: .24, r: .8)) + leaves);
        }
    }

    /// <summary>
    /// Draws a palm whose trunk curves over to (x + lean, foot - height), where the leaves and two
    /// nuts are fixed.
    /// </summary>
    public static Drawing Palm(double x, double foot, double height, double lean = 30, string light = "#B8F06A", string dark = "#0A6A3A")
    {
        var (tx, ty) = (x + lean, foot - height);
        // Halfway up, the trunk has moved only a fifth of lean, so it bends mostly near the top.
        Outline trunk = Taper([(x, foot), (x + lean * .2, foot - height * .5), (tx, ty)], [height * .1, height * .07, height * .05]);
        // One leaf is shaped at the origin, rising and then drooping to a point, and reused for
        // the whole crown.
        Outline leaf = Taper([(0, 0), (height * .22, -height * .13), (height * .42, height * .08)], [4, height * .13, 0]);
        // The rings follow the bend by i * i / 49: ring 3 sits at .47 of the height and .18 of
        // lean, close to the trunk's own .2 at half height. Six leaves form three mirrored pairs,
        // as flip also changes the sign of the turn; the seventh stands alone.
        return Fill(trunk, Across("#C88A4A", "#7A4218"), "#2A1004", 3)
            + Times(7, i => Line(Spoke(x + lean * i * i / 49, foot - height * (i + .5) / 7.5, 0, height * .05, 80), "#4A2408", 2.4, .6))
            + Each([(0, false), (-38, false), (34, false), (0, true), (-38, true), (34, true), (-78, false)], (turn, flip) =>
                Fill(leaf, Linear(light, dark), "#04302A", 3).At(tx, ty, turn: flip ? -turn : turn, flip: flip))
            + Circle(tx - 5, ty + 5, height * .035, "#6A3410") + Circle(tx + 6, ty + 6, height * .035, "#8A4A1C");
    }

    /// <summary>A pyramid lit from the left.</summary>
    public static Drawing Pyramid(double x, double foot, double width, string light = "#FFE08A", string dark = "#B8601E")
    {
        var (h, top) = (width * .62, foot - width * .62);
        // The courses are ruled on the lit face only. Each starts on the left slope and stops at
        // the edge of the shaded face: for width 200 the fifth lies halfway down, from x - 50 to x
        // + 12. The factors .05 and .012 are tenths of the .5 and .12 used for the corners, so
        // they belong together.
        return Fill(Polygon((x - width / 2, foot), (x, top), (x + width / 2, foot)), Linear(light, Mix(light, dark, .5)))
            + Fill(Polygon((x, top), (x + width / 2, foot), (x + width * .12, foot)), Linear(dark, Mix(dark, "#2A0A3A", .5)))
            + Line(Trails(9, i => $"M{x - width * .05 * (i + 1):0.#} {top + h * .1 * (i + 1):0.#}H{x + width * .012 * (i + 1):0.#}"), "#7A3A10", 2,
                .3);
    }

    /// <summary>A fairy-tale castle of five towers.</summary>
    public static Drawing Castle(double x, double foot, double size, string wall = "#C8B8FF", string shade = "#5A48B0", string roof = "#FF6A9A")
    {
        // All parts are measured in hundredths of size. The middle tower with its flag pole
        // reaches 150 of them, so a size of 200 stands 300 tall.
        double s = size / 100;
        // The outer towers come first and the tallest last, so the middle one stands in front.
        // Wall, battlements and gate then cover the feet of all five.
        return Each([(-34, 62, 15), (34, 62, 15), (-19, 84, 16), (19, 84, 16), (0, 108, 20)], (dx, tall, wide) =>
            {
                // Dividing by 2.0 keeps the half of odd breadths: a tower 15 wide starts 7.5 left
                // of its middle.
                var (left, top) = (x + (dx - wide / 2.0) * s, foot - tall * s);
                return Rect(left, top, wide * s, tall * s, 0, Across(Mix(wall, "#FFFFFF", .4), wall, shade))
                    + Fill($"M{left - 3 * s:0.#} {top + 2:0.#}L{x + dx * s:0.#} {top - 34 * s:0.#}L{left + (wide + 3) * s:0.#} {top + 2:0.#}Z",
                        Across(Mix(roof, "#FFFFFF", .45), roof, Mix(roof, "#2A0A4A", .6)))
                    + Fill($"M{x + (dx - 2) * s:0.#} {top + 20 * s:0.#}v-{7 * s:0.#}a{2 * s:0.#} {3 * s:0.#} 0 0 1 {4 * s:0.#} 0v{7 * s:0.#}Z",
                        "#FFE27A")
                    + Line($"M{x + dx * s:0.#} {top - 33 * s:0.#}v-{9 * s:0.#}", "#FFE98A", 2)
                        + Fill($"M{x + dx * s:0.#} {top - 42 * s:0.#}l{8 * s:0.#} {3 * s:0.#}l-{8 * s:0.#} {3 * s:0.#}Z", "#FFC93C");
            })
            + Rect(x - 46 * s, foot - 34 * s, 92 * s, 36 * s, 0, Linear(wall, shade))
            + Each([-42, -28, -14, 0, 14, 28, 42], dx => Rect(x + (dx - 4) * s, foot - 40 * s, 8 * s, 8 * s, 0, wall))
            + Fill($"M{x - 9 * s:0.#} {foot + 2:0.#}v-{18 * s:0.#}a{9 * s:0.#} {10 * s:0.#} 0 0 1 {18 * s:0.#} 0v{18 * s:0.#}Z",
                Linear("#FFE27A", "#E8742A"), "#3A1A6A", 3);
    }

    /// <summary>A temple of white columns under a pediment.</summary>
    public static Drawing Temple(double x, double foot, double width, int columns = 5, string light = "#FFFFFF", string shade = "#A8A0D8")
    {
        var (w, h) = (width, width * .62);
        var (left, top) = (x - w / 2, foot - h);
        // Columns stand from .07 to .93 of the width; five fall at .07, .285, .5, .715 and .93. At
        // least two are needed, because one would divide 0 by 0. The dark hall lies behind them,
        // while steps, beam and pediment follow and cover their ends. The pediment rises .08 of h
        // above top.
        return Rect(left + w * .04, top + h * .3, w * .92, h * .62, 0, Linear(Mix(shade, "#2A1A6A", .5), Mix(shade, "#FFB05A", .35)))
            + Times(columns, i =>
                Rect(left + w * (.07 + .86 * i / (columns - 1)) - w * .045, top + h * .3, w * .09, h * .62, 2, Across(shade, light, light, shade),
                Mix(shade, "#1A1050", .5), 2)
                + Rect(left + w * (.07 + .86 * i / (columns - 1)) - w * .06, top + h * .27, w * .12, h * .06, 2, light)
                    + Rect(left + w * (.07 + .86 * i / (columns - 1)) - w * .06, foot - h * .12, w * .12, h * .05, 2, light))
            + Rect(left - w * .02, foot - h * .08, w * 1.04, h * .09, 2, Linear(light, shade))
                + Rect(left, top + h * .2, w, h * .09, 2, Linear(light, shade))
            + Fill(Polygon((left - w * .03, top + h * .2), (x, top - h * .08), (left + w * 1.03, top + h * .2)), Linear(light, shade),
                Mix(shade, "#1A1050", .4), 2.4)
            + Fill(Polygon((left + w * .12, top + h * .165), (x, top - h * .01), (left + w * .88, top + h * .165)), Linear("#FFE27A", "#E08A10"));
    }

    /// <summary>
    /// Rings 16 thick stand 15 apart, so each overlaps the next by 1 and no gap shows; red is
    /// outermost at r and violet innermost at r - 75. They are full circles, so the lower half must
    /// fall outside the picture or behind something else.
    /// </summary>
    public static Drawing Rainbow(double x = 645, double y = 700, double r = 560, double strength = .55) =>
        Each([("#FF5A6A", 0), ("#FFA03A", 1), ("#FFE24A", 2), ("#5AE07A", 3), ("#4AA8FF", 4), ("#A06CFF", 5)],
            (colour, i) => Circle(x, y, r - 15 * i, Paint.None, colour, 16)).Blurred(2).Faded(strength);

    /// <summary>Northern lights.</summary>
    public static Drawing Aurora(string colour = "#5AFFC8", string second = "#8A6CFF", double strength = .6) =>
        (Fill("M-40 330C200 120 380 330 640 190S1060 60 1330 250V60C1060 -60 820 60 600 20S180 -20 -40 120Z",
            Linear((0, second, 0), (.5, second, .8), (1, colour, 1)))
            + Fill("M-40 420C240 240 460 440 720 300S1120 220 1330 360V250C1100 130 900 200 680 210S240 150 -40 320Z",
                Linear((0, colour, 0), (1, colour, .8)))).Blurred(16).Faded(strength);

    /// <summary>A planet, with a ring if it has a colour.</summary>
    public static Drawing Planet(double x, double y, double r, string light = "#FFD0A0", string middle = "#E0607A", string dark = "#3A0A5A",
        string? ring = null)
    {
        // The bands are wider than the globe and are clipped to it, so they end on its edge.
        Drawing globe = Circle(x, y, r, Radial((0, light), (.5, middle), (1, dark)).In(cx: .36, cy: .3, r: .75))
            + (Oval(x, y - r * .35, r * 1.1, r * .12, light, opacity: .35)
                + Oval(x, y + r * .2, r * 1.1, r * .16, dark, opacity: .3)).Clipped(Circle(x, y, r, "#000"));
        // Without a ring the globe is returned as it is, not tilted.
        if (ring is null)
            return globe;
        // Both arcs join the same two points and differ only in the sweep flag: 0 gives the lower
        // half, which passes in front, and 1 the upper half, which passes behind.
        Drawing band = Line($"M{x - r * 1.75:0.#} {y}A{r * 1.75:0.#} {r * .42:0.#} 0 0 0 {x + r * 1.75:0.#} {y}", ring, r * .17);
        // Far half, globe, near half: this order makes the ring go round the planet. All three are
        // then tilted together about its middle.
        return (Line($"M{x - r * 1.75:0.#} {y}A{r * 1.75:0.#} {r * .42:0.#} 0 0 1 {x + r * 1.75:0.#} {y}", Mix(ring, dark, .5), r * .17) + globe
            + band).Turned(-16, (x, y));
    }

    /// <summary>A lollipop as tall as a tree.</summary>
    public static Drawing Lollipop(double x, double foot, double height, string colour = "#FF5A9A", string second = "#FFFFFF")
    {
        // The middle of the disc is .72 of height above foot and its radius .26, so the sweet ends
        // at .98, plus a rim of 4.
        var (r, y) = (height * .26, foot - height * .72);
        // The stick starts at the middle of the disc, which hides its upper end. Each swirl is
        // drawn for a radius of 100 and scaled by r / 100; it takes about 35 of its 60 degrees at
        // the rim, and the second colour shows between.
        return Rect(x - height * .025, y, height * .05, height * .72, 4, Across("#FFFFFF", "#D8C8E8"), "#5A2A6A", 3)
            + Circle(x, y, r + 4, "#5A1A5A") + Circle(x, y, r, second)
            + Times(6, i => Fill("M0 0C30 -50 10 -90 -26 -96A100 100 0 0 1 34 -94C60 -60 40 -20 0 0Z", colour).At(x, y, r / 100, 60 * i))
            + Oval(x - r * .35, y - r * .45, r * .32, r * .2, "#fff", -30, opacity: .6);
    }

    /// <summary>Big dark leaves that hang in from both sides.</summary>
    public static Drawing Thicket(string material = "emerald", int seed = 1)
    {
        var dice = new Dice(seed);
        return Times(14, i =>
        {
            // Leaves climb from y 780 to 52. As the sides alternate, those on one side are 112
            // apart.
            var (y, length, turn) = (780 - 56 * i, dice.Between(120, 210), dice.Between(-30, 40));
            // Even leaves grow from 20 outside the left edge and odd ones from 20 outside the
            // right. The turn changes sign with the flip, so both sides droop alike.
            return Detail(Leaf((0, 0), (length, -length * .3), length * .34, material, veins: 4)).At(i % 2 == 0 ? -20 : Air.Wide + 20, y,
                turn: i % 2 == 0 ? turn : -turn, flip: i % 2 == 1);
        });
    }

    /// <summary>Water to the foot of the picture, with light on its waves.</summary>
    public static Drawing Water(double y = 560, string top = "#6AB8E8", string foot = "#0A2A6A", int seed = 1)
    {
        var dice = new Dice(seed);
        return Rect(0, y, Air.Wide, Air.Tall - y, 0, Linear(top, foot)) + Times(46, _ =>
        {
            // One roll sets both the place and the size of a glint, which is what gives the water
            // its distance.
            var (x, depth) = (dice.Between(0, Air.Wide), dice.Between(.02, 1));
            // Near the far shore a glint measures about 19 by 1.5, at the foot of the picture 68
            // by 4.
            return Oval(x, y + (Air.Tall - y) * depth, 18 + 50 * depth, 1.4 + 2.6 * depth, "#fff", opacity: dice.Between(.12, .45));
        });
    }

    /// <summary>A lake of glowing lava with dark shores.</summary>
    public static Drawing Lava(double y = 660) => Rect(0, y, Air.Wide, Air.Tall - y, 0, Linear("#FFE27A", "#FF8A1F", "#C81A14"))
        + Halo(645, y, 620, "#FF7A1F", .55)
        + Each([(120, 700, 190), (1160, 716, 220), (380, 770, 160), (900, 782, 180)],
            (x, top, width) => Oval(x, top, width / 2.0, 16, Linear("#5A1A2A", "#1A0614"), stroke: "#FFB03A", width: 3));
}
