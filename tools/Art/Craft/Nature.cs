using System.Numerics;

namespace Art.Craft;

/// <summary>What living things share: leaves, flames, eyes, fangs, the jewel on the forehead.</summary>
public static class Nature
{
    public static readonly string[] Amber = ["#FFF9B0", "#FFC81E", "#E06A00"];
    public static readonly string[] Aqua = ["#D8FFF8", "#2FE0D0", "#067A9A"];

    /// <summary>Slanted eyes in thick dark lids; x is the right one, the twin follows.</summary>
    /// <param name="iris">Three colours, the lowest first.</param>
    public static Drawing FierceEyes(double x, double y, double width, double height, double tilt, string[]? iris = null,
        string ink = "#1A0610", bool slit = true, double lid = 5)
    {
        Outline right = Shape(new(x - width, y + height * .35, true), (x - width * .2, y - height * .75),
            new(x + width, y - height * .35, true), (x + width * .25, y + height * .85)).Turned(tilt, (x, y));
        return Eye(right, x) + Eye(right.Mirrored(), 2 * Middle - x);

        Drawing Eye(Outline lids, double middle)
        {
            Drawing pupil = slit ? Oval(middle, y, height * .34, height * .82, ink) : Circle(middle, y, height * .62, ink);
            Drawing shade = Line(lids, ink, height * .5, .45).At(0, height * .12);
            return Fill(lids, ink, ink, lid)
                + (Fill(lids, Linear([.. (iris ?? Amber).Reverse()])) + pupil + shade).Clipped(Fill(lids, "#000"))
                + Circle(middle - height * .3, y - height * .26, height * .24, "#fff");
        }
    }

    /// <summary>Big friendly eyes that look a little towards each other.</summary>
    public static Drawing RoundEyes(double x, double y, double r, string bright = "#FFE27A", string deep = "#F08A00",
        string ink = "#1A0A2E", double look = 3)
    {
        return Eye(x, x - look) + Eye(2 * Middle - x, 2 * Middle - x + look);

        Drawing Eye(double middle, double pupil)
        {
            double inner = r * .68;
            return Circle(middle, y, r + 2.4, ink) + Circle(middle, y, r, Linear("#CFD8FF", "#fff", "#fff"))
                + Circle(pupil, y + 1, inner, ink) + Circle(pupil, y + 1, inner - 1.3, Radial(bright, deep).In(cy: .85, r: .8))
                + Circle(pupil, y + 1, inner * .52, ink) + Circle(pupil - inner * .35, y + 1 - inner * .42, inner * .34, "#fff")
                + Circle(pupil + inner * .36, y + 1 + inner * .38, inner * .17, "#fff", opacity: .85);
        }
    }

    /// <summary>A pair of teeth from the outline of the right one.</summary>
    public static Drawing Fangs(Outline outline, double edge = 2.2) =>
        Detail(Part(Pair(outline), "cream", fill: Linear("#fff", "#fff", "#F0D8C0"), edge: edge, rim: 0, shade: 0));

    /// <summary>The gold jewel every guardian wears.</summary>
    public static Drawing ForeheadJewel(double y, double r, string material = "ruby")
    {
        Outline wing = Half(new(120, y - r * 2.3, true), (120 + r * .62, y - r * 1.35), new(120 + r * 1.3, y - r * 1.55, true),
            (120 + r * 1.42, y - r * .5), new(120 + r * 2.2, y - r * .1, true), (120 + r * 1.35, y + r * .75),
            (120 + r * .7, y + r * 1.35), new(120, y + r * 2.3, true));
        return Detail(Part(wing, edge: 2.6, rim: 1.7, shade: 3), Stone(120, y, r, material));
    }

    /// <summary>A pair of feelers with knobs, from the line of the right one.</summary>
    public static Drawing Feelers(string points, string knob = "#FFC93C")
    {
        var tip = Point.Read(points)[^1];
        return Part(Pair(Taper(points, [6, 5], 8)), "onyx", edge: 2, rim: 0, shade: 0)
            + Twice(tip.X, x =>
                Solid(Disc(x, tip.Y, 6), Circle(x, tip.Y, 8, "#070418") + Circle(x, tip.Y, 5.6, knob) + Circle(x - 1.6, tip.Y - 2, 1.8, "#fff")));
    }

    /// <summary>Tufts of fire round the centre, each with its twin, gold to crimson.</summary>
    public static Drawing Flames((double Turn, double Reach, double Width, double Bend)[] tufts, double x = 120, double y = 126,
        double start = 42, string[]? colours = null)
    {
        List<Outline> outlines = [], cores = [];
        foreach (var (turn, reach, width, bend) in tufts)
        {
            double length = reach - start;
            Outline tuft = Taper([(x, y - start), (x - bend * .22, y - start - length * .42), (x + bend * .12, y - start - length * .76),
                (x + bend, y - reach)], [width * .8, width * 1.05, width * .74, 0], 5).Turned(turn, (x, y));
            Outline core = Taper([(x, y - start), (x - bend * .2, y - start - length * .4), (x + bend * .6, y - start - length * .86)],
                [width * .3, width * .42, 0], 3).Turned(turn, (x, y));
            outlines.Add(turn % 180 == 0 ? tuft : Pair(tuft));
            cores.Add(turn % 180 == 0 ? core : Pair(core));
        }
        colours ??= ["#FFE06A", "#FFB02E", "#FF5A3C", "#C8124A"];
        Paint fill = Radial((0, colours[0]), (.5, colours[1]), (.72, colours[2]), (1, colours[3])).Round(x, y, 126);
        return Part(Outline.Sum(outlines), "ruby", fill: fill, rim: 1.8, shade: 4, marks: Fill(Outline.Sum(cores), "#FFF3B0", opacity: .5));
    }

    /// <summary>A leaf between two points: light upper half, dark lower half, pale veins.</summary>
    public static Drawing Leaf(Point stalk, Point tip, double width, string material = "emerald", double bend = .14, int veins = 3)
    {
        var (a, b) = (stalk.Complex, tip.Complex);
        Complex up = (b - a) * -Complex.ImaginaryOne / Complex.Abs(b - a);
        up = up.Imaginary < 0 ? up : -up;
        double rise = bend * Complex.Abs(b - a);

        var (start, end) = (stalk with { Corner = true }, tip with { Corner = true });
        Point[] low = [At(.62, rise * .9 - width * .42), At(.3, rise * .6 - width * .5)];
        Point[] spine = [At(.35, rise * .62), At(.68, rise * .85)];
        var m = Material.Of(material);
        Drawing marks = Fill(Shape(start, spine[0], spine[1], end, low[0], low[1]), m.Deep, opacity: .75)
            + Line(Thread(stalk, spine[0], spine[1], tip), m.Light, 2.6)
            + Times(veins, i => Vein(.26 + i * .2, 1) + Vein(.26 + i * .2, -1));
        Outline outline = Shape(start, At(.28, width * .52 + rise * .6), At(.6, width * .5 + rise * .9), end, low[0], low[1]);
        return Part(outline, material, rim: 2, shade: 4, marks: marks);

        Point At(double along, double across) => Point.At(a + (b - a) * along + up * across);

        Drawing Vein(double t, int side) =>
            Line(Thread(At(t, rise * (.55 + .45 * t)), At(t + .13, rise * (.6 + .4 * t) + side * width * .33)), m.Light, 1.6, .55);
    }
}
