namespace Art.Craft;

/// <summary>Small precious things that every picture uses: stones, pearls, coins, piles, stars.</summary>
public static class Treasure
{
    const string Crown = "M-15 10L-18 -9L-8 -1L0 -15L8 -1L18 -9L15 10Z";

    static Paint Reeded => Across("#8A4300", "#FFC93C", "#FFF3B0", "#FFC02E", "#C87400", "#7A3600");

    /// <summary>A polished stone in a gold collar.</summary>
    public static Drawing Stone(double x, double y, double r, string material = "ruby") => Stone(x, y, r, r, material);

    public static Drawing Stone(double x, double y, double rx, double ry, string material = "ruby")
    {
        var m = Material.Of(material);
        Drawing drawing = Oval(0, 0, rx + 5.4, ry + 5.4, "#4A1204") + Oval(0, 0, rx + 3.4, ry + 3.4, Metal) + Oval(0, 0, rx + .8, ry + .8, m.Ink)
            + Oval(0, 0, rx, ry, Radial((0, m.Light), (.45, m.Middle), (1, m.Deep)).In(cy: .75, r: .75))
            + Oval(-rx * .12, -ry * .42, rx * .55, ry * .32, Gloss(.95, .2));
        return Solid(Disc(x, y, rx + 3.4, ry + 3.4), drawing.Shared().At(x, y));
    }

    public static Drawing Pearl(double x, double y, double r)
    {
        Paint shine = Radial((0, "#fff"), (.4, "#FFF4F6"), (.7, "#E2CCEC"), (.88, "#A99AD6"), (1, "#CDB8EC")).In(fx: .36, fy: .28);
        Drawing drawing = Circle(0, 0, r + Math.Max(1.6, r * .1), "#2E1040") + Circle(0, 0, r, shine)
            + Oval(-r * .3, -r * .42, r * .34, r * .22, "#fff", turn: -24);
        return Solid(Disc(x, y, r), drawing.Shared().At(x, y));
    }

    /// <summary>A coral scallop in a gold rim; (x, y) is its hinge.</summary>
    public static Drawing Shell(double x, double y, double r, int ribs = 7, double spread = 150, double turn = 0)
    {
        Outline[] outlines = Fan(x, y, r, ribs, spread, turn);
        var whole = Outline.Sum(outlines);
        Paint flesh = Radial((0, "#8A0F4A"), (.45, "#FF3D6E"), (.8, "#FF8F7A"), (1, "#FFE0C4")).Round(x, y, r);
        return Solid(whole, Fill(whole, "#3D0A1E", "#3D0A1E", r * .12 + 8) + Fill(whole, Metal, Metal, r * .1 + 3)
            + Fill(whole, "#7A0B40", "#7A0B40", 2.4) + Each(outlines, rib => Fill(rib, flesh)).Filtered(Volume(3, "pink")));
    }

    /// <summary>A cut stone: flat faces coloured by their direction, a table in the middle.</summary>
    public static Drawing Gem(double x, double y, double r, string material = "ruby", int sides = 8)
    {
        var m = Material.Of(material);
        double step = 360.0 / sides;
        Point[] rim = Enumerable.Range(0, sides).Select(i => Around(x, y, r, step * (i + .5))).ToArray();
        Point[] table = Enumerable.Range(0, sides).Select(i => Around(x, y, r * .56, step * (i + 1))).ToArray();
        Drawing faces = Times(sides, i =>
        {
            double up = (y - rim[i].Y) / r;
            return Face(.5 + .42 * up, rim[i], rim[(i + 1) % sides], table[i])
                + Face(.38 + .42 * up, table[(i + sides - 1) % sides], rim[i], table[i]);
        });
        Outline top = Polygon(table);
        Outline whole = Polygon(rim);
        return Solid(whole, Fill(whole, m.Ink, m.Ink, r * .16 + 2) + faces
            + Fill(top, Linear((0, m.Light), (.5, m.Middle), (.55, m.Deep), (1, m.Middle)))
            + Fill($"M{x - r:0.#} {y - r:0.#}H{x + r * .15:0.#}L{x - r * .35:0.#} {y + r:0.#}H{x - r:0.#}Z", "#fff", opacity: .4)
                .Clipped(Fill(top, "#000")));

        Drawing Face(double place, params Point[] corners)
        {
            string colour = Ramp(m.Ramp, place);
            return Fill(Polygon(corners), colour, colour, .6);
        }
    }

    /// <summary>A lump of raw gold.</summary>
    public static Drawing Nugget(double x, double y, double r, double turn = 0)
    {
        double[] sizes = [1, .86, 1.05, .9, 1, .84, 1.08];
        Point[] ring = sizes.Select((size, i) => Around(x, y, r * size, 51.4 * i + turn)).ToArray();
        Point top = (x - r * .1, y - r * .15);
        Drawing faces = Times(ring.Length, i =>
        {
            var (a, b) = (ring[i], ring[(i + 1) % ring.Length]);
            string colour = Ramp(["#B45A04", "#F0960F", "#FFC62E", "#FFE56E", "#FFFBD6"],
                .5 + (2 * y - a.Y - b.Y) / r * .27 + (2 * x - a.X - b.X) / r * .08);
            return Fill(Polygon(top, a, b), colour, colour, .8);
        });
        return Solid(Polygon(ring), Fill(Polygon(ring), "#4A1204", "#4A1204", r * .16 + 2.4) + faces);
    }

    /// <summary>A coin with the crown; flat below 1 lays it down and shows its edge.</summary>
    public static Drawing Coin(double x, double y, double r, double turn = 0, double flat = 1)
    {
        double thick = r * .3 * (1 - flat);
        var (ink, edge) = ("#4A1204", r * .14 + 1);
        string side = $"M{-r:0.##} 0V{thick:0.#}A{r:0.##} {r * flat:0.#} 0 0 0 {r:0.##} {thick:0.#}V0Z";
        LinearPaint rim = Linear((0, "#FFFBE0"), (.3, "#FFE27A"), (.62, "#FFB824"), (1, "#C06A04"));
        Drawing drawing = (thick > .5 ? Line(side, ink, edge) + Fill(side, Reeded) : Drawing.None)
            + Oval(0, 0, r, r * flat, Paint.None, stroke: ink, width: edge) + Oval(0, 0, r, r * flat, rim)
            + Oval(0, 0, r * .78, r * .78 * flat, Linear("#8A4400", "#E8A020"))
            + Oval(0, r * .04, r * .71, r * .71 * flat, Linear("#E08A10", "#FFC53A"))
            + (Fill(Crown, "#8A4200").At(0, 2.4) + Fill(Crown, Linear("#FFFBE0", "#FFD34A"), "#FFF3B0", 1))
                .Group(("transform", $"scale({r / 30:0.###} {r / 30 * flat:0.###})"));
        return Solid(Disc(x, y, r, r * flat), drawing.Shared().At(x, y, turn: turn));
    }

    /// <summary>A mound of lying coins, back rows first; (x, y) is the middle of its foot.</summary>
    public static Drawing Heap(double x, double y, double width, double height, double r = 15, int seed = 5)
    {
        int rows = Math.Max(2, (int)Math.Round(height / (r * .62)));
        return Times(rows, row =>
        {
            double level = row / (rows - 1.0);
            double reach = width / 2 * (.12 + .88 * Math.Pow(level, .7)) - r;
            int count = Math.Max(1, (int)Math.Round(2 * reach / (r * 1.05)));
            return Times(count, i =>
            {
                double shift = (i * 37 + row * 53 + seed * 17) % 11 / 11.0 - .5;
                double along = (i + .5) / count * 2 - 1;
                return Coin(x + along * reach + shift * r * .5, y - height * (1 - level) - r * .5 + shift * r * .3, r,
                    shift * 34, (i + row) % 2 == 1 ? .6 : .54);
            });
        });
    }

    /// <summary>Stacks of coins for shops and prizes, level 1 to 3, 90 to 180 wide; the origin is the middle of the foot.</summary>
    public static Drawing Pile(int level)
    {
        (double X, double Y, int Count)[] stacks = level switch
        {
            1 => [(-14, -4, 3), (20, 0, 2)],
            2 => [(-6, -14, 6), (-38, -6, 4), (34, -8, 5), (6, 2, 2)],
            _ => [(-26, -22, 7), (24, -24, 9), (-62, -12, 5), (62, -12, 6), (-4, -8, 5), (-34, 0, 3), (36, 0, 3)],
        };
        (double X, double Y, double Turn)[] leaning = level switch
        {
            1 => [(-2, -14, -14)],
            2 => [(-18, -12, -16), (30, -4, 14)],
            _ => [(4, -10, -10), (-54, -4, -20), (56, -4, 18)],
        };
        Drawing flat = Fill("M-29 -9V0A29 11 0 0 0 29 0V-9Z", Reeded, "#4A1204", 3)
            + Oval(0, -9, 29, 11, Linear("#FFF9D6", "#FFB21F"), stroke: "#4A1204", width: 2.5)
            + Oval(0, -9, 21, 7.4, "#C87400") + Oval(0, -8.4, 20, 6.8, Linear("#DB7D06", "#FFCF4A"));
        return Oval(0, 4, 40 + 16 * level, 14, Radial((0, "#03021A", .8), (1, "#03021A", 0)))
            + Each(stacks, (x, y, count) => Times(count, i => flat.Shared().At(x + (i * 37 % 7 - 3) * .8, y - i * 9.5)))
            + Detail(leaning.Select(coin => Coin(coin.X, coin.Y, 20, coin.Turn)))
            + Sparkle(-20, -18 - 26 * level, 9 + 2 * level) + Sparkle(16 + 18 * level, -12 - 18 * level, 9 + 2 * level);
    }

    /// <summary>The gold star of levels and ratings.</summary>
    public static Drawing Award(double x, double y, double r)
    {
        Point[] points = Enumerable.Range(0, 10).Select(i => Around(x, y, i % 2 == 0 ? r : r * .48, 36 * i)).ToArray();
        string[] colours = ["#FFE27A", "#FFB21F", "#F59A10", "#E07F06"];
        Drawing faces = Times(10, i => Fill(Polygon((x, y), points[i], points[(i + 1) % 10]), colours[(i is 4 or 5 ? 2 : 0) + i % 2]));
        Outline whole = Polygon(points);
        return Solid(whole, Fill(whole, Metal, "#4A1204", r * .34) + Fill(whole, Metal, Metal, r * .18) + faces);
    }
}
