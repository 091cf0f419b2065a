/*
 * Paints two large sceneries in layers from back to front. Wreck uses fixed coordinates and takes
 * only colours, while Cave computes its rock from Dice and leaves a real hole, so whatever should
 * show through must be painted before it. Local functions draw the repeated parts with the colours
 * of the enclosing method.
 */
namespace Art.Scenery;

/// <summary>Where treasure lies and nobody is meant to look.</summary>
static class Hideouts
{
    /// <summary>A galleon on the sea floor: the stern with its lit windows on the left, the bow on the right.</summary>
    public static Drawing Wreck(string light = "#A88AA0", string middle = "#54407A", string dark = "#17103E", string lamp = "#FFD25A",
        string sail = "#9AB8D8")
    {
        string ink = Mix(dark, "#000000", .5);
        var hull = Shape("-60,336* 158,352* 166,478* 430,560 860,580 1130,520* 1190,470 1340,410* 1340,860* -60,860*");
        Drawing planks = Times(9, i => Line(Thread((-60, 420 + 44 * i), (430, 590 + 34 * i), (860, 606 + 34 * i), (1340, 450 + 48 * i)), ink, 4, .5)
            + Line(Thread((-60, 425 + 44 * i), (430, 595 + 34 * i), (860, 611 + 34 * i), (1340, 455 + 48 * i)), light, 2, .3));
        // Masts, sails and ropes come first so that the hull covers their feet; rails and lit
        // windows go on top of the planks.
        return Mast("96,350 92,200 78,30") + Mast("1216,470 1200,250 1196,20") + Mast("1190,500 1270,400 1350,330")
            + Sail("0,96* 90,108 168,92* 176,150 156,196* 146,178* 128,232* 112,206* 84,262* 66,214* 40,248* 30,210* 4,226* -8,160")
            + Sail("1112,110* 1196,124 1286,104* 1296,180 1270,252* 1256,226* 1236,300* 1214,250* 1186,290* 1170,238* 1140,262* 1110,196")
            + Line("M1196 60L1330 340M78 60L-30 330M92 220L168 350", ink, 4)
            + Fill(hull, Linear(light, middle, dark), ink, 8) + planks.Clipped(Fill(hull, "#000"))
            + Rail("-60,336 158,352") + Rail("166,478 430,560 860,580 1130,520 1190,470 1340,410") + Rail("-60,500 60,512 170,540")
            + Each([(12, 384), (62, 388), (112, 392), (12, 548), (62, 556), (112, 566)], Window);

        // Three widths belong to three points, from the foot up.
        Drawing Mast(string points) => Fill(Taper(points, [26, 20, 13], 8), Linear(light, middle), ink, 5);

        Drawing Sail(string points) => Fill(Shape(points), Linear(sail, Mix(sail, dark, .55)), ink, 4)
            + Line(Shape(points), "#FFFFFF", 1.6, .25);

        Drawing Rail(string points) => Line(Thread(points), ink, 17) + Line(Thread(points), Mix(light, lamp, .35), 9)
            + Line(Thread(points).Moved(0, -2), "#FFFFFF", 2, .4);

        // (x, y) is the upper left corner of a window 34 wide and 58 high.
        Drawing Window(int x, int y) => Halo(x + 17, y + 30, 52, lamp, .55)
            + Fill($"M{x} {y + 58}V{y + 17}Q{x} {y} {x + 17} {y}Q{x + 34} {y} {x + 34} {y + 17}V{y + 58}Z", Linear("#FFFBD0", lamp, "#E8782A"), ink, 6)
            + Line($"M{x + 17} {y + 2}V{y + 56}M{x + 2} {y + 30}H{x + 32}", ink, 3.4);
    }

    /// <summary>Rock all round, and a way out at (x, y) through which one sees what lies behind.</summary>
    public static Drawing Cave(double x = 1196, double y = 320, double width = 190, double height = 440, string light = "#9A6AA8",
        string middle = "#4A2A6A", string dark = "#140A30", int seed = 1)
    {
        var dice = new Dice(seed);
        // Both rings draw from the same dice before the stones do, 34 numbers each, so a different
        // number of points would also move each stone.
        Point[] lip = Ring(1), edge = Ring(1.16);
        string ink = Mix(dark, "#000000", .5);
        // The box reaches 20 past the picture on all sides, which keeps its outer edge out of
        // sight.
        Outline hole = Polygon(lip), wall = Box(-20, -20, Air.Wide + 40, Air.Tall + 40) - hole;
        Drawing stones = Times(70, i =>
        {
            // Each stone gets its own cell of a grid of 14 by 5 and a random place in it: stone 30
            // falls in column 2, row 2. That spreads them evenly without a visible pattern.
            var (cx, cy, size) = (Air.Wide * (i % 14 + dice.Between(0, 1)) / 14, Air.Tall * (i / 14 + dice.Between(0, 1)) / 5, dice.Between(34, 80));
            Point[] ring = [.. Enumerable.Range(0, 6).Select(k => Around(cx, cy, size * dice.Between(.7, 1.1), 60 * k))];
            return Fill(Polygon(ring), Linear(Mix(light, middle, .5), middle, dark), ink, 3, .7)
                + Fill(Polygon(ring[5], ring[0], ring[1], (cx, cy)), light, opacity: .3);
        });
        // Joins lip and edge by four-cornered facets; the remainder closes the ring at the last
        // one. Shades run 2/9, 0, 5/9, 3/9 and so on, so adjoining facets differ.
        return Fill(wall, Linear(middle, dark)) + stones.Clipped(Fill(wall, "#000"))
            + Times(lip.Length, i => Fill(Polygon(lip[i], lip[(i + 1) % lip.Length], edge[(i + 1) % lip.Length], edge[i]),
                Mix(light, dark, (i * 5 + 2) % 7 / 9.0), ink, 2.4))
            + Line(hole, "#FFF0D8", 3, .6);

        Point[] Ring(double size) => [.. Enumerable.Range(0, 17).Select(i => Around(0, 0, size, 360.0 / 17 * i)).Select(at =>
            new Point(x + at.X * width / 2 * dice.Between(.88, 1.06), y + at.Y * height / 2 * dice.Between(.9, 1.05)))];
    }
}
