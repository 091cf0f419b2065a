namespace Art.Scenery;

/// <summary>
/// Light and air of a background, 1290 x 810. The reels hide its middle: what matters stands within 180 of the sides.
/// </summary>
static class Air
{
    public const int Wide = 1290, Tall = 810;

    /// <summary>Colours from top to foot.</summary>
    public static Drawing Sky(string[] colours) => Rect(0, 0, Wide, Tall, 0, Linear([.. colours.Select(colour => (Stop)colour)]));

    /// <summary>A soft light.</summary>
    public static Drawing Glow(double x, double y, double r, string colour = "#FFC93C", double strength = .85) => Halo(x, y, r, colour, strength);

    /// <summary>Blurs what is in it and so moves it away.</summary>
    public static Drawing Far(Drawing content, double haze = 2) => content.Blurred(haze);

    /// <summary>Light that falls from above.</summary>
    public static Drawing Beams(string colour = "#BFF6FF", double strength = .5)
    {
        LinearPaint fade = Linear((0, colour, strength), (.6, colour, strength * .3), (1, colour, 0));
        return Each([(30, 40, -120), (140, 30, 10), (520, 60, 380), (700, 50, 740), (1090, 34, 1130), (1190, 50, 1250)],
            (top, width, foot) => Fill($"M{top} -20H{top + width}L{foot + width * 3} 800H{foot}Z", fade)).Blurred(7);
    }

    public static Drawing Vignette(double strength = .65, string colour = "#05021F") =>
        Rect(0, 0, Wide, Tall, 0, Radial((0, colour, 0), (.7, colour, 0), (1, colour, strength)).In(r: .72));

    /// <summary>Darkens from a height downwards, so that what the game lays over it stands out.</summary>
    public static Drawing Dusk(double y = 200, double strength = .5, string colour = "#0B0A3A") =>
        Rect(0, y, Wide, Tall - y, 0, Linear((0, colour, 0), (.2, colour, strength), (1, colour, strength)));

    /// <summary>A long cloud lit from below.</summary>
    public static Drawing Cloud(double x, double y, double width, string colour = "#FFB08A", double strength = .6) =>
        Each([(0, 0, .5, .05), (-.16, .03, .2, .06), (.1, .045, .24, .075), (.3, .015, .16, .045)],
            (along, rise, rx, ry) => Oval(x + width * along, y - width * rise, width * rx, width * ry, colour)).Blurred(5).Faded(strength);

    /// <summary>A heaped cloud: white tops, bluish folds, a flat foot.</summary>
    public static Drawing Cumulus(double x, double y, double width, string light = "#FFFFFF", string shade = "#A8C0F0", int seed = 1)
    {
        var dice = new Dice(seed);
        var puffs = Enumerable.Range(0, 3).SelectMany(row => Enumerable.Range(0, 7 - 2 * row).Select(i =>
            (X: x + width * ((i - (6 - 2 * row) / 2.0) * .125 + dice.Between(-.025, .025)), Y: y - width * (.03 + .075 * row),
                R: width * dice.Between(.075, .115))))
            .OrderBy(puff => puff.Y).ToList();
        return Each(puffs, (px, py, r) => Circle(px, py, r, Radial((0, light), (.36, light), (1, shade)).In(cx: .42, cy: .2, r: .82))
                + Oval(px - r * .1, py + r * .5, r * .8, r * .34, shade, opacity: .35)).Blurred(1.4)
            + Oval(x, y + width * .045, width * .44, width * .03, shade, opacity: .55).Blurred(7);
    }

    public static Drawing Sun(double x, double y, double r = 120, string top = "#FFF6C0", string foot = "#FFC24A") =>
        Circle(x, y, r, Linear(top, foot));

    /// <summary>A full moon with two craters.</summary>
    public static Drawing Moon(double x, double y, double r = 74, string top = "#FFFDF0", string foot = "#FFE0B8", string spots = "#E8C8A8") =>
        Circle(x, y, r, Linear(top, foot)) + Circle(x - r * .32, y - r * .27, r * .16, spots, opacity: .5)
            + Circle(x + r * .3, y + r * .35, r * .12, spots, opacity: .5);

    /// <summary>Small things in the air, which keep to the sides unless told otherwise: bubbles, snow, embers, petals, dust, stars.</summary>
    public static Drawing Drift(string kind, int count = 40, int seed = 1, bool sides = true)
    {
        Func<double, double, Dice, Drawing> draw = kind switch
        {
            "bubbles" => Bubble,
            "embers" => Ember,
            "petals" => Petal,
            "snow" => (x, y, dice) => Circle(x, y, dice.Between(1.5, 4.5), "#fff", opacity: dice.Between(.4, .95)),
            "dust" => (x, y, dice) => Circle(x, y, dice.Between(1.2, 3), "#FFE9B0", opacity: dice.Between(.3, .8)),
            "stars" => (x, y, dice) => Twinkle(x, y * .7, dice),
            _ => throw new UnknownName("kind of drift", kind, ["bubbles", "embers", "petals", "snow", "dust", "stars"]),
        };
        var dice = new Dice(seed);
        return Times(count, _ =>
        {
            var (left, right) = sides ? (dice.Between(4, 170), dice.Between(1120, 1286)) : (0, 0);
            double x = !sides ? dice.Between(0, Wide) : dice.Toss() ? right : left;
            return draw(x, dice.Between(60, 760), dice);
        });
    }

    static Drawing Bubble(double x, double y, Dice dice)
    {
        double size = dice.Between(3, 11);
        return Circle(x, y, size, Radial((0, "#BFF6FF", .05), (.7, "#8CDCFF", .18), (1, "#D9FBFF", .75)))
            + Oval(x - size * .35, y - size * .42, size * .28, size * .18, "#fff", -30);
    }

    static Drawing Ember(double x, double y, Dice dice)
    {
        double size = dice.Between(1.6, 4);
        return Halo(x, y, size * 3, "#FF8A2A", .7) + Circle(x, y, size, "#FFE9A0");
    }

    static Drawing Petal(double x, double y, Dice dice)
    {
        var (turn, size) = (dice.Between(0, 360), dice.Between(.6, 1.2));
        return Fill("M0 -8C8 -6 8 6 0 9C-8 6 -8 -6 0 -8Z", Linear("#FFE6F2", "#FF7AB8")).At(x, y, size, turn);
    }

    static Drawing Twinkle(double x, double y, Dice dice)
    {
        double size = dice.Between(1, 3);
        return size > 2.6 ? Sparkle(x, y, size * 3) : Circle(x, y, size, "#fff", opacity: dice.Between(.4, 1));
    }
}
