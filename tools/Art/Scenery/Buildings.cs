/*
 * Builds houses, towers, walls and hangings, each as one Drawing computed from a few measurements.
 * Parts added later cover earlier ones, so the order of the sums matters. PalaceTower and Pagoda
 * take the height of their top and run down to Air.Tall, while StepPyramid, FrontierHouse and
 * Gallery stand on a given foot. Lockers, Masonry and Bunting take no x, because they spread
 * across the picture. Windows serves the tower and the pagoda, and only Masonry draws on Dice.
 */
namespace Art.Scenery;

/// <summary>What people built, and the lanterns they hung up.</summary>
static class Buildings
{
    /// <summary>A round tower under an onion dome.</summary>
    public static Drawing PalaceTower(double x, double top, double width, string[]? dome = null, string[]? wall = null)
    {
        // Arrays cannot be default values of parameters, so null stands for the usual colours here
        // and in the methods below.
        dome ??= ["#FFC0A8", "#F0527E", "#7A1F8A"];
        wall ??= ["#1F1470", "#6F60E8", "#1B1060"];
        double w = width;
        // The curve starts .6 of the width left of the middle, swells, and meets its mirror image
        // at the tip: a tower 100 wide with top 300 has its tip at y = 150.
        string onion = $"M{x - w * .6:0} {top}C{x - w:0} {top - w * .62:0} {x - w * .25:0} {top - w * .85:0} {x} {top - w * 1.5:0}"
            + $"C{x + w * .25:0} {top - w * .85:0} {x + w:0} {top - w * .62:0} {x + w * .6:0} {top}Z";
        // Three ribs start at the foot of the dome and meet at 1.44 widths up, just under the tip
        // at 1.5. The middle one is straight because its k is 0.
        var ribs = string.Concat(new[] { -.36, 0, .36 }.Select(k =>
            $"M{x + k * w:0} {top}Q{x + k * w * 1.4:0} {top - w * .72:0} {x} {top - w * 1.44:0}"));
        // The metal ring comes last because it hides the joint of dome and wall: it spans top - 4
        // to top + 6 and is a little wider than the dome's foot.
        return Rect(x - w / 2, top, w, Air.Tall - top, 0, Across([.. wall.Select(colour => (Stop)colour)])) + Windows(x, top, w, Air.Tall - top)
            + Fill(onion, Linear([.. dome.Select(colour => (Stop)colour)])) + Line(ribs, "#5A0F4A", w * .05, .6)
            + Oval(x - w * .26, top - w * .5, w * .1, w * .26, "#fff", 14, opacity: .4) + Circle(x, top - w * 1.55, w * .11, "#FFE9A0")
            + Rect(x - w * .64, top - 4, w * 1.28, 10, 4, Metal);
    }

    /// <summary>A tower of curved roofs, wider from floor to floor.</summary>
    public static Drawing Pagoda(double x, double top, double width, int floors = 4, string[]? roof = null, string[]? wall = null)
    {
        roof ??= ["#7CF0B0", "#128A6A", "#04403C"];
        wall ??= ["#7A0A2E", "#F0504A", "#5A0828"];
        // The lowest floor is painted first. A wall ends at y + 84 while the roof below starts at
        // y + 66, so each wall has to cover the ridge it stands on.
        return Each(Enumerable.Range(0, floors).Reverse(), i =>
        {
            // Widths grow evenly from half to full: four floors get .5, .67, .83 and 1. Math.Max
            // keeps a single floor from dividing 0 by 0, which would make its width NaN; it gets
            // half the width instead.
            var (w, y) = (width * (.5 + .5 * i / Math.Max(floors - 1, 1)), top + 78 * i);
            Outline slope = Shape(new(x - w * .2, y - 12, true), new(x + w * .2, y - 12, true), (x + w * .34, y + 8), new(x + w * .66, y + 8, true),
                (x + w * .6, y + 24), (x, y + 28), (x - w * .6, y + 24), new(x - w * .66, y + 8, true), (x - w * .34, y + 8));
            // Only the lowest wall is Air.Tall high, so that it reaches the bottom of the picture
            // wherever the pagoda stands. A height of 62 with a gap of 60 gives one row of windows
            // per floor.
            return Rect(x - w * .36, y + 20, w * .72, i < floors - 1 ? 64 : Air.Tall, 0, Across([.. wall.Select(colour => (Stop)colour)]))
                + Windows(x, y + 12, w * .8, 62, gap: 60) + Fill(slope, Linear([.. roof.Select(colour => (Stop)colour)]), "#1A0A2A", 2)
                + Line(Thread((x - w * .66, y + 8), (x - w * .58, y + 23), (x, y + 27), (x + w * .58, y + 23), (x + w * .66, y + 8)), "#FFC93C", 4);
        }) + Fill($"M{x - 4} {top - 12}L{x} {top - 40}L{x + 4} {top - 12}Z", "#FFC93C");
    }

    /// <summary>A stepped pyramid, lit from the left, with a stair up to its shrine; (x, foot) is the middle of its base.</summary>
    public static Drawing StepPyramid(double x, double foot, double width, string light = "#FFD89A", string middle = "#D0703A", string dark = "#5A1E3A")
    {
        const int Steps = 6;
        // Everything is a share of the width: at 500 a step rises 60 and the shrine, 150 wide,
        // stands 360 above the foot.
        var (rise, w, top) = (width * .12, width * .3, foot - width * .12 * Steps);
        return Times(Steps, i =>
            {
                // Half the width shrinks from .5 to .2 of the whole. The top step still measures
                // .38 across its upper edge, which leaves room for the shrine of .3 and its slab
                // of .36.
                var (half, y) = (width * (.5 - .06 * i), foot - rise * i);
                return Fill(Polygon((x - half, y), (x - half * .95, y - rise), (x + half * .95, y - rise), (x + half, y)), Across(light, middle, dark), dark, 3)
                    + Line($"M{x - half * .94:0} {y - rise + 3:0}H{x + half * .3:0}", "#FFF6D0", 4, .8);
            })
            + Fill(Polygon((x - width * .09, foot), (x - width * .06, top), (x + width * .06, top), (x + width * .09, foot)), Across(light, middle), dark, 3)
            + Line(Trails(Steps * 4, i => $"M{x - width * (.088 - .0012 * i):0} {foot - rise * i / 4:0}H{x + width * (.088 - .0012 * i):0}"), dark, 2, .6)
            + Rect(x - w / 2, top - rise * 1.2, w, rise * 1.2, 0, Across(light, middle, dark), dark, 3)
            + Rect(x - w * .16, top - rise * .85, w * .32, rise * .85, 0, dark)
            + Rect(x - w * .6, top - rise * 1.5, w * 1.2, rise * .4, 3, Across("#FFF0C0", light, middle), dark, 3);
    }

    /// <summary>A wooden house with a tall front, a porch and lit windows; (x, foot) is the middle of its base.</summary>
    public static Drawing FrontierHouse(double x, double foot, double width, double height, string wall = "#8A4A6A", string shade = "#4A1E4A",
        string lamp = "#FFC24A", double gable = 0)
    {
        var (left, top) = (x - width / 2, foot - height);
        var (dark, pale) = (Mix(shade, "#0A0420", .5), Mix(wall, "#FFE0B0", .35));
        // Runs from the left foot over the roofline to the right foot. The eaves below take points
        // 1 to 7 by index, so a point added here shifts that slice; a gable of 0 leaves the top
        // flat.
        Point[] front = [(left, foot), (left, top + 16), (left + width * .22, top + 16), (left + width * .22, top), (x, top - gable),
            (left + width * .78, top), (left + width * .78, top + 16), (left + width, top + 16), (left + width, foot)];
        // Rounding up counts the lines that lie strictly above the foot: a height of 200 gives 172
        // / 13, so 14 lines, the last 197 below the top.
        string planks = Trails((int)Math.Ceiling((Math.Round(foot) - Math.Round(top) - 28) / 13),
            i => $"M{left} {Math.Round(top) + 28 + 13 * i}h{width}");
        string eaves = "M" + string.Join('L', front[1..8].Select(point => $"{point.X:0.#} {point.Y:0.#}"));
        // Door, porch and posts have fixed heights and cover the front. Windows start at .3 of the
        // height and reach 35 further, so they clear the porch roof, 92 above the foot, only from
        // a height of about 182.
        return Fill(Polygon(front), Linear(wall, shade), dark, 3) + Line(planks, dark, 1.6, .45) + Line(eaves, pale, 4)
            + Each([-.27, .27], side => Window(x + width * side, top + height * .3)) + Halo(x, foot - 30, width * .36, lamp, .6)
            + Rect(x - width * .1, foot - 58, width * .2, 58, 0, Linear("#FFE08A", "#E8742A")) + Line($"M{x} {foot - 58}v58", dark, 2.4)
            + Fill($"M{left - 12} {foot - 74}L{left + 4} {foot - 92}H{left + width - 4}L{left + width + 12} {foot - 74}Z", Linear(pale, shade), dark,
                2.4)
            + Each([left - 4, left + width * .32, left + width * .68, left + width + 4],
                post => Rect(post - 3, foot - 74, 6, 74, 0, pale, dark, 1.6));

        // (gx, gy) is the middle of the upper edge of the pane. Its width follows the house, but
        // its height stays 32.
        Drawing Window(double gx, double gy)
        {
            double w = width * .2;
            return Halo(gx, gy + 16, width * .28, lamp, .7) + Rect(gx - w / 2 - 3, gy - 3, w + 6, 38, 2, dark)
                + Rect(gx - w / 2, gy, w, 32, 0, Linear("#FFF0A8", lamp)) + Line($"M{gx} {gy}v32M{gx - w / 2} {gy + 15}h{w}", dark, 2.4);
        }
    }

    /// <summary>The way into a mine: light between timbers, rails that come out; (x, foot) is the middle of its base.</summary>
    public static Drawing Gallery(double x, double foot, double width, double height, string lamp = "#FFC24A", string dark = "#1A0806")
    {
        var (left, top, beam) = (x - width / 2, foot - height, width * .15);
        LinearPaint wood = Across("#E0A468", "#A8662E", "#5A2A10");
        // The rails vanish here, .3 of the height above the foot. Sleepers grow longer and thicker
        // from this line towards the viewer, from .07 to .41 of the width on either side, and so
        // stay wider than the rails.
        double end = foot - height * .3;
        // Painted from the back forwards: light, sleepers, rails, braces and posts, then the
        // lintel over the tops of the posts. Rails and braces are drawn twice, with a wider dark
        // line beneath as their edge.
        return Rect(left, top, width, height, 0, Radial((0, "#FFF3C0"), (.22, lamp), (.62, Mix(lamp, dark, .72)), (1, dark)).In(cy: .64, r: .62))
            + Times(5, i => Line($"M{x - width * (.07 + .085 * i):0} {end + height * .07 * i:0}H{x + width * (.07 + .085 * i):0}", "#6A3414", 4 + 1.6 * i))
            + Each([-1, 1], side => Line($"M{x + side * width * .04:0} {end - 6:0}L{x + side * width * .34:0} {foot + 8:0}", dark, 10)
                + Line($"M{x + side * width * .04:0} {end - 6:0}L{x + side * width * .34:0} {foot + 8:0}", "#B8C4E0", 5))
            + Each([-1, 1], side => Line($"M{x + side * width * .48:0} {top + height * .34:0}L{x + side * width * .2:0} {top + 4:0}", dark, beam * .75)
                + Line($"M{x + side * width * .48:0} {top + height * .34:0}L{x + side * width * .2:0} {top + 4:0}", "#8A4E22", beam * .5)
                + Rect(x + side * width / 2 - beam / 2, top, beam, height + 6, 3, wood, dark, 3.4))
            + Rect(left - beam * 1.2, top - beam * .7, width + beam * 2.4, beam * 1.25, 4, Linear("#F0B878", "#A8662E", "#5A2A10"), dark, 3.4)
            + Line($"M{left - beam:0} {top - beam * .2:0}H{left + width + beam:0}", dark, 2, .45)
            + Each([left, left + width], at => Circle(at, top - beam * .08, beam * .2, "#C8D0E8", dark, 2));
    }

    /// <summary>A paper lantern on a string.</summary>
    public static Drawing Lantern(double x, double y, double size = 1, string top = "#FFE98A", string middle = "#FF8A3A", string foot = "#E0302A") =>
        (Line("M0 -400V-20", "#3A0A2A", 3) + Halo(0, 0, 62, "#FF9A3A", .8)
            + Fill("M-14 -16C-30 -8 -30 12 -14 20H14C30 12 30 -8 14 -16Z", Linear(top, middle, foot), "#4A0A1A", 3)
            + Line("M-7 -15C-14 -6 -14 10 -7 19M7 -15C14 -6 14 10 7 19", "#A01A1A", 2, .6) + Line("M0 24V42", "#FFC93C", 5)
            + Rect(-12, -21, 24, 7, 3, Metal) + Rect(-12, 17, 24, 7, 3, Metal)).At(x, y, size);

    /// <summary>A wall of steel boxes, each with its lock and number plate.</summary>
    public static Drawing Lockers(string light = "#C8D8FF", string middle = "#6A7EC0", string dark = "#1E2A6A", double width = 108, double height = 74)
    {
        // One box is drawn at the origin, shared and placed many times. The inner panel turns the
        // gradient of the door round, which sets it off from the rim.
        Drawing box = (Rect(0, 0, width, height, 0, Mix(dark, "#05031C", .5)) + Rect(4, 4, width - 8, height - 8, 6, Linear(light, middle, dark))
            + Rect(9, 9, width - 18, height - 18, 4, Linear(dark, middle, light), opacity: .45) + Rect(width * .36, 15, width * .28, 11, 2, Metal)
            + Circle(width / 2, height * .62, 11, Mix(dark, "#05031C", .6)) + Circle(width / 2, height * .62, 9, Metal)
            + Line($"M{width / 2} {height * .62 - 4}v9", "#3A1404", 4)).Shared();
        // The extra row and column cover the remainder that the cast drops: 1000 over 108 gives 9,
        // and a tenth box closes the gap. Both sizes must be above zero.
        return Times((int)(Air.Tall / height) + 1, row => Times((int)(Air.Wide / width) + 1, column => box.At(column * width, row * height)));
    }

    /// <summary>A wall of hewn blocks with signs carved into some.</summary>
    public static Drawing Masonry(string light = "#F0B86A", string middle = "#A8642E", string dark = "#3A1812", int seed = 1)
    {
        const double Width = 128, Height = 90;
        string[] signs = ["M0 26V2M0 2C-15 -24 15 -24 0 2M-13 7H13", "M-28 0C-14 -17 14 -17 28 0C14 13 -14 13 -28 0M0 12V24M10 9C14 22 24 22 26 14",
            "M-26 -8L-13 6L0 -8L13 6L26 -8M-26 6L-13 20L0 6L13 20L26 6", "M-18 20V-18H18V8H-4V-4"];
        var dice = new Dice(seed);
        return Times(10, row => Times(12, column =>
        {
            // Odd rows start half a block to the left, at -64, so that joints do not line up.
            // Twelve columns then end at 1472 in those rows, which is the width the wall can
            // cover.
            var (x, y) = (column * Width - row % 2 * Width / 2, row * Height);
            // A second number is drawn only for a block with a sign, so changing the chance or the
            // order of calls alters the blocks that follow for the same seed.
            string sign = dice.Between(0, 1) < .5 ? signs[(int)dice.Between(0, signs.Length)] : "";
            // The dark rectangle shows as mortar, 2 wide at the left and top and 3 at the right
            // and bottom. The light copy of the sign lies 2 lower than the dark one, which makes
            // it look cut in.
            return Rect(x, y, Width, Height, 0, dark)
                + Rect(x + 2, y + 2, Width - 5, Height - 5, 7, Linear(light, middle, Mix(middle, dark, dice.Between(.3, .7))))
                + (sign == "" ? Drawing.None : (Line(sign, light, 6).At(0, 2) + Line(sign, dark, 4.5)).At(x + Width / 2, y + Height / 2));
        }));
    }

    /// <summary>Flags of cut paper on a string from side to side.</summary>
    public static Drawing Bunting(double y, double sag = 60, string[]? colours = null)
    {
        colours ??= ["#FF4A9A", "#FFC93C", "#2FE0D0", "#FF7A2A", "#8AF04A", "#B06CFF"];
        const int Count = 19;
        // A quadratic curve passes halfway to its control point, so the control lies 2 * sag down
        // for a dip of sag.
        return Line($"M-10 {y}Q{Air.Wide / 2} {y + 2 * sag} {Air.Wide + 10} {y}", "#3A0A2A", 3) + Times(Count, i =>
        {
            // Flags hang at the middle of equal shares. The term 4 * sag * along * (1 - along)
            // follows the string: with sag 60 the first flag hangs about 6 below y and the tenth,
            // at .5, exactly 60.
            double along = (i + .5) / Count;
            Drawing hole = Fill(Star(0, 26, 4, 14, 6), "#3A0A2A", opacity: .45) + Circle(-17, 12, 3.5, "#3A0A2A", opacity: .45)
                + Circle(17, 12, 3.5, "#3A0A2A", opacity: .45);
            // Six zigzags of 9 lead from 27 back to -27. Colours repeat by remainder, so the
            // palette may have any length but zero.
            return (Fill("M-27 0H27V46l-9 9l-9 -9l-9 9l-9 -9l-9 9l-9 -9Z",
                Linear(Mix(colours[i % colours.Length], "#FFFFFF", .3), colours[i % colours.Length]),
                "#3A0A2A", 2) + hole).At(Air.Wide * along, y + 4 * sag * along * (1 - along), turn: (.5 - along) * -10);
        });
    }

    /// <summary>Lit windows with round tops between two floors, in one or two rows.</summary>
    static Drawing Windows(double x, double y, double width, double height, string colour = "#FFC24A", int gap = 36)
    {
        // A narrow wall has room for one column in the middle only.
        double[] columns = width > 34 ? [-.22, .22] : [0];
        double first = Math.Round(y) + 24;
        // Counts the windows whose top lies above the lower limit: y 300 and height 420 give 376 /
        // 36, so 11 rows from 324 to 684, under the limit of 700. Math.Max turns a wall too short
        // for a window into zero rows.
        var rows = (int)Math.Max(0, Math.Ceiling((Math.Round(y + height) - 20 - first) / gap));
        return Times(rows, i => Each(columns, k => Oval(x + width * k, first + gap * i + 8, 12, 16, Radial((0, colour, .55), (1, colour, 0)))
            + Fill($"M{x + width * k - 4:0} {first + gap * i + 16}v-11a4 5 0 0 1 8 0v11Z", colour)));
    }
}
