namespace Art.Scenery;

/// <summary>
/// The velvet curtain of the stage: two halves whose golden borders meet in the middle, with a fringe at their foot. Its pictures go on
/// seamlessly beside themselves.
/// </summary>
static class StageCurtain
{
    const double Width = 1280, Middle = Width / 2;

    /// <summary>Half of what the borders in the middle take.</summary>
    const double Border = 40;

    /// <summary>Height after which the folds repeat.</summary>
    const double Length = 500;

    /// <summary>Where the braid on the hem begins, its height, and that of the fringe.</summary>
    const double Hem = 62, Braid = 24, Fringe = 50;

    const string Shade = "#26020F", Edge = "#4A1204";

    static readonly double[] s_furrows =
        [0, 94, 166, 282, 352, 462, 530, Middle - Border, Middle, Middle + Border, 762, 834, 950, 1018, 1130, 1200, Width];

    /// <summary>Across a fold.</summary>
    static readonly string[] s_velvet = [Shade, "#5A0824", "#7E0E31", "#A2173D", "#CA2349", "#F0506A", "#EC4861", "#BA1E42", "#8E1433", "#6E0E2B",
        "#921A3B", "#74102D", Shade];

    static readonly LinearPaint s_gold = Across((0, "#7A3400"), (.14, "#C87A08"), (.32, "#FFC93C"), (.46, "#FFF6C0"), (.58, "#FFDF70"),
        (.78, "#DB8A0E"), (1, "#7A3400"));

    /// <summary>From one furrow to the next.</summary>
    static IEnumerable<(double Left, double Right)> Folds => s_furrows.Zip(s_furrows.Skip(1));

    /// <summary>The cloth above the hem. Its folds hardly change on their way down, so the game shows it four times as high as it is drawn.</summary>
    public static Drawing Velvet(double height)
    {
        const double Flat = .25;
        return Cloth(Flat).At(0, height - Length * Flat);
    }

    /// <summary>The lower end of the cloth, with braid, fringe and tassels.</summary>
    public static Drawing VelvetHem()
    {
        string cloth = string.Concat(Folds.Select(fold => Swag(fold, -Hem - 20, Braid / 2)));
        return Rect(0, Hem + Braid + 30, Width, 66, 0, Linear((0, Night, .6), (1, Night, 0)))
            + Cloth(1).Clipped(Fill(cloth, "#000"))
            + Each([(0, Middle - Border, Shade), (Middle - Border, 2 * Border, Edge), (Middle + Border, Middle - Border, Shade)],
                (x, wide, dark) => Rect(x, Hem - 46, wide, 80, 0, Linear((0, dark, 0), (.35, dark, .2), (.75, dark, .7), (1, dark, .7))))
            + Each(Folds, Cords)
            + Each(Folds, fold => Fill(Swag(fold, Braid - 4, Braid + 14), Linear((0, Edge, .8), (1, Edge, 0))) + Fill(Swag(fold, -3, Braid + 3), Edge))
            + Each(Folds, fold => Fill(Swag(fold, 0, Braid), s_gold) + Fill(Swag(fold, 1, 2.4), "#fff", opacity: .55)
                + Fill(Swag(fold, 4.5, 6) + Swag(fold, Braid - 6, Braid - 4.5), Edge, opacity: .6))
            + Tassel(Middle - 20) + Tassel(Middle + 20);
    }

    /// <param name="flat">The part of its height in which it is drawn.</param>
    static Drawing Cloth(double flat)
    {
        return Each(Folds, fold => Fold(fold, flat)) + Upright(-Border, 2 * Border, Shade)
            + Each([(-36.5, 6.0), (-26.5, 23), (3.5, 23), (30.5, 6)], (x, wide) => Upright(x - 2.5, wide + 5, Edge) + Upright(x, wide, s_gold));

        static Drawing Upright(double x, double wide, Paint paint) => Rect(Middle + x, -Length, wide, 3 * Length, 0, paint);
    }

    /// <summary>Thread by thread, each with all that lies right of it: nothing shines through between two.</summary>
    static Drawing Fold((double Left, double Right) fold, double flat)
    {
        const int Bends = 20;
        int threads = (int)(fold.Right - fold.Left);
        return Times(threads, i =>
        {
            double part = (double)i / threads;
            IEnumerable<Point> thread = Enumerable.Range(-Bends, 3 * Bends + 1).Select(place =>
                new Point(double.Lerp(Hang(fold.Left, place), Hang(fold.Right, place), part), Length * flat * place / Bends));
            return Fill(Polygon([.. thread, new(Width, 2 * Length * flat), new(Width, -Length * flat)]), Ramp(s_velvet, part));
        });

        // velvet never hangs quite straight
        static double Hang(double x, int place) =>
            x % Width == 0 || Math.Abs(x - Middle) <= Border ? x : x + 3.5 * Math.Sin(Math.Tau * place / Bends + x);
    }

    /// <summary>A band along the hem, which hangs lowest in the middle of a fold.</summary>
    static string Swag((double Left, double Right) fold, double top, double foot)
    {
        double wide = fold.Right - fold.Left, sag = 2 * Sag(fold, .5);
        return $"M{fold.Left:0.#} {Hem + top:0.#}q{wide / 2:0.#} {sag:0.#} {wide:0.#} 0v{foot - top:0.#}q{-wide / 2:0.#} {sag:0.#} {-wide:0.#} 0Z";
    }

    static double Sag((double Left, double Right) fold, double part) => .6 * (fold.Right - fold.Left) * part * (1 - part);

    /// <summary>The fringe of a fold, brightest where that comes forward.</summary>
    static Drawing Cords((double Left, double Right) fold)
    {
        const double Thick = 3.4;
        string[] gold = ["#8A4200", "#D07A08", "#FFC02A", "#FFE07A", "#FFF3B0"];
        var dice = new Dice((int)fold.Left);
        int count = (int)Math.Round((fold.Right - fold.Left) / 4.6);
        string all = "";
        Drawing cords = Times(count, i =>
        {
            double part = (i + .5) / count, light = .92 * Math.Sin(Math.PI * Math.Pow(part, .9)) - i % 2 * .16, length = Fringe + dice.Between(-2, 2);
            string start = $"M{double.Lerp(fold.Left, fold.Right, part):0.#} {Hem + Braid - 4 + Sag(fold, part):0.#}", cord = $"{start}v{length:0.#}";
            all += cord;
            return Line(cord, Ramp(gold, light - .22), Thick) + Line($"{start}v{length * .62:0.#}", Ramp(gold, light), Thick);
        });
        return Line(all, Edge, 9.5) + Line(all, "#9A4E00", 5) + cords;
    }

    static Drawing Tassel(double x)
    {
        const string Skirt = "M-9 24C-15 50 -16 70 -17 88q17 8 34 0C16 70 15 50 9 24Z";
        return (Fill(Skirt, Edge, Edge, 6) + Fill(Skirt, s_gold)
            + Line(Trails(7, i => $"M{2.5 * i - 7.5:0.#} 28L{4.8 * i - 14.4:0.#} 91"), "#8A4200", 1.3, .75)
            + Rect(-12, 17, 24, 10, 5, Edge) + Rect(-10, 19, 20, 6, 3, s_gold)
            + Circle(0, 8, 13, Edge) + Circle(0, 8, 10.5, Ball("gold")) + Circle(-3, 4, 2.6, "#fff", opacity: .8)).At(x, Hem + Braid + 2);
    }
}
