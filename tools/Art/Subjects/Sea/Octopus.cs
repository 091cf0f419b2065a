/*
 * Draws a purple octopus holding treasure. Draw places three mirrored pairs of arms, then the head
 * over their roots, then face, coins and a stone.
 */
namespace Art.Subjects.Sea;

sealed class Octopus : ISubject
{
    const string Ink = "#22064A";

    public static Drawing Draw()
    {
        Drawing spots = Each([(90, 70, 7, 5), (102, 58, 4.5, 3.2), (154, 76, 6, 5), (146, 60, 4, 3)],
            (x, y, rx, ry) => Oval(x, y, rx, ry, "#E7B2FF", opacity: .55));
        Drawing grin = Fill(Centred("M-20 14C-10 24 10 24 20 14C18 32 -18 32 -20 14Z"), "#3A0626", Ink, 2.5)
            + Fill(Centred("M-16 17C-8 23 8 23 16 17L14 22C6 26 -6 26 -14 22Z"), "#fff");
        // The first arms curl around (182, 88), where a coin is placed later to look held. The
        // bottom coins lean outward by x * .2, so x = -62 tilts by -12.4.
        return Figure(
            Arms("134,140 164,144 192,126 204,96 192,74 176,80 178,92", [26, 24, 20, 16, 12, 9, 7], [(176, 148, 4), (196, 122, 3.6), (202, 98, 3)]),
            Arms("138,146 164,166 190,166 204,150 198,136 188,140", [26, 24, 20, 15, 10, 8], [(164, 174, 4), (188, 172, 3.6), (206, 158, 3)]),
            Arms("130,148 148,176 172,186 192,182", [26, 24, 18, 10], [(146, 184, 4), (166, 192, 3.4)]),
            Part(Centred("M0 -78C34 -78 56 -54 54 -22C53 -4 44 4 42 16C38 36 20 40 0 40C-20 40 -38 36 -42 16C-44 4 -53 -4 -54 -22C-56 -54 -34 -78 0 -78Z"),
                "amethyst", fill: Radial((0, "#E3A2FF"), (.35, "#A94DF5"), (.8, "#6A1CC4"), (1, "#43108A")).In(cx: .42, cy: .28, r: .8), marks: spots,
                gloss: Oval(104, 60, 17, 8, Radial((0, "#fff", .9), (1, "#fff", .1)), -18)),
            RoundEyes(139, 110, 15.5),
            Fill(Pair(Centred("M1 -30C14 -36 30 -34 38 -22C28 -26 14 -24 3 -16Z")), Linear("#7A25D6", "#4A0F9A"), Ink, 2.2),
            grin, Coin(182, 88, 18, 12), Stone(46, 140, 10),
            Each([(-62, 196), (62, 196), (-24, 202), (24, 202)], (x, y) => Coin(120 + x, y, 16, x * .2, .55)));
    }

    /// <summary>
    /// Points and cups are given for the right side and mirrored here; widths holds one entry for
    /// each point.
    /// </summary>
    static Drawing Arms(string points, double[] widths, (double X, double Y, double R)[] cups)
    {
        // The pink line is the arm's path moved 5 down, so it runs along the underside. Each cup
        // gets a darker dot of .45 its radius.
        Drawing spots = Line(Pair(Thread(points)).Moved(0, 5), "#FF9ED8", 6, .85)
            + Each(cups, (right, y, r) => Twice(right, x => Circle(x, y, r, "#FFE0F2") + Circle(x, y + .4, r * .45, "#C0468F")));
        return Part(Pair(Taper(points, widths, 12, blunt: true)), "amethyst", fill: Linear("#C77BFF", "#8B2FE0", "#4A0F9A"), shade: 6, marks: spots);
    }
}
