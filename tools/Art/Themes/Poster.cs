using Art.Scenery;
using Art.Subjects;

namespace Art.Themes;

/// <summary>Pictures that advertise a machine: its hero before its scenery, with its title.</summary>
static class Poster
{
    public static Drawing Draw(Theme theme, double width, double height)
    {
        var ground = Ground.Of(theme.Tile.Ground);
        double scale = Math.Max(width / Air.Wide, height / Air.Tall);
        var scenery = Drawing.Sum(theme.Layers.Select(layer => layer())).At((width - Air.Wide * scale) / 2, (height - Air.Tall * scale) / 2, scale);
        var (middle, size) = (width / 2, Math.Min(width * .82, height * .66));
        var (small, foot) = (size * .5, height * .76);
        Drawing picture = scenery + Rect(0, 0, width, height, 0, ground.Depth, opacity: .25) + Halo(middle, height * .4, size * .85, ground.Light, .9)
            + Rays(middle, height * .4, Math.Max(width, height) * .75, 14, ground.Ray, .5)
            + (width > height ? Hero(theme.Symbols[1], middle - size * .66, foot - small * .55, small)
                + Hero(theme.Symbols[2], middle + size * .66, foot - small * .55, small) : Drawing.None)
            + Hero(theme.Tile.Subject, middle, height * .4, size)
            + Rect(0, height * .6, width, height * .4, 0, Linear((0, ground.Depth, 0), (1, ground.Depth, .9)))
            + Title(theme, middle, height * .8, width * .86);
        return Frame(width, height, picture);
    }

    /// <summary>For the lobby's first place: the hero fills the frame, and below the title there is room for what the lobby adds.</summary>
    public static Drawing Large(Theme theme, double size)
    {
        var ground = Ground.Of(theme.Tile.Ground);
        string[] words = theme.Title.ToUpperInvariant().Split(' ', 2);
        Drawing picture = Rect(0, 0, size, size, 0, Radial((0, ground.Light), (.5, ground.Body), (1, ground.Depth)).In(cy: .36, r: .8))
            + Rays(size / 2, size * .36, size, 18, ground.Ray, .5) + Halo(size / 2, size * .38, size * .5, ground.Light, .8)
            + Scallop(ground, size / 2, size * .62, size * .52)
            + Hero(theme.Tile.Subject, size / 2, size * .335, size * .76)
            + Rect(0, size * .5, size, size * .5, 0, Linear((0, ground.Depth, 0), (.5, ground.Depth, .75), (1, ground.Depth, .95)))
            + Treasure(size * .13, size * .965, size * .0018) + Treasure(size * .87, size * .965, size * .0018, flip: true)
            + Words(size / 2, size * (words.Length > 1 ? .585 : .67), size * .52, words);
        return Frame(size, size, picture, 2.1);
    }

    static Drawing Scallop(Ground ground, double x, double y, double r) =>
        Each(Fan(x, y, r, 9, 190), rib => Fill(rib, Radial((0, ground.Depth), (.7, ground.Body), (1, ground.Light)).Round(x, y, r), "#FFC93C", 4));

    /// <summary>Stands behind the numbers when free spins are won and when they have ended; 700 x 552.</summary>
    public static Drawing FreeSpins(Theme theme)
    {
        const double width = 700, height = 552, head = 164, middle = width / 2;
        var ground = Ground.Of(theme.Tile.Ground);
        Drawing board = Frame(width - 40, height - head,
            Rect(0, 0, width, height, 0, Radial((0, ground.Light), (.5, ground.Body), (1, ground.Depth)).In(cy: .1, r: .9))
            + Rays(middle - 20, 10, width, 18, ground.Ray, .4)
            + Rect(70, 112, width - 180, 166, 24, Linear((0, "#05031C", .72), (1, "#05031C", .42))), 1.4);
        return Halo(middle, head, 230, ground.Light, .8) + board.At(20, head)
            + Hero(theme.Symbols[1], middle - 212, head - 8, 170) + Hero(theme.Symbols[2], middle + 212, head - 8, 170)
            + Hero(theme.Tile.Subject, middle, head - 24, 246)
            + Craft.Letters.Title("FREE SPINS", 500, 76, middle, head + 62, glow: theme.TitleLook.Glow, plate: theme.TitleLook.Plate);
    }

    static Drawing Treasure(double x, double y, double scale, bool flip = false) =>
        (Pile(3) + Gem(-52, -12, 17) + Gem(2, -6, 15, "teal") + Gem(50, -14, 17, "amethyst") + Pearl(-24, 2, 9) + Pearl(28, 4, 9))
        .At(x, y, scale, flip: flip);

    /// <summary>Stands in while the picture of a machine is on its way.</summary>
    public static Drawing ComingSoon(double width, double height)
    {
        var ground = Ground.Of("violet");
        double size = Math.Min(width, height);
        return Frame(width, height, Rect(0, 0, width, height, 0, Radial((0, ground.Light), (.5, ground.Body), (1, ground.Depth)).In(cy: .4, r: .8))
            + Rays(width / 2, height * .42, Math.Max(width, height), 14, ground.Ray, .35)
                + Kit.Signs.Crest().At(width / 2, height * .3 + size * .18, size / 160)
            + Words(width / 2, height * .66, size * .64, "COMING", "SOON"));
    }

    static Drawing Hero(string subject, double x, double y, double size) =>
        Catalogue.Draw(subject).At(x - size / 2, y - size / 2, size / 240);

    /// <summary>On one line, or one for each word where the picture is narrow.</summary>
    static Drawing Title(Theme theme, double x, double y, double width)
    {
        string title = theme.Title.ToUpperInvariant();
        return width > 380 || !title.Contains(' ')
            ? Craft.Letters.Title(title, width, Math.Min(84, width * 1.15 / title.Length), x, y, glow: theme.TitleLook.Glow,
                plate: theme.TitleLook.Plate)
            : Words(x, y - width * .1, width, title.Split(' ', 2));
    }

    static Drawing Words(double x, double y, double width, params string[] lines) => Each(lines.Index(), (i, line) =>
    {
        double tall = Math.Min(width * .26, width * 1.15 / line.Length);
        return Gold(Spell(line, Math.Min(width, tall * line.Length * .95), tall, x, y + i * width * .26, arch: i == 0 ? 6 : 0), size: tall / 60);
    });

    /// <summary>The gold frame of the lobby, from outside in.</summary>
    static Drawing Frame(double width, double height, Drawing picture, double bulk = 1)
    {
        double round = Math.Min(width, height) * .09;
        Drawing Inset(double by, double corner, Paint fill) => Rect(by, by, width - 2 * by, height - 2 * by, corner, fill);
        return Inset(1, round + 6, "#3A0D08") + Inset(3, round + 4, Metal)
            + Inset(3 + 4.5 * bulk, round + 2 - 2 * bulk, Linear("#B86B00", "#D98A0A", "#FFD65A", "#FFF3B0"))
            + Inset(3 + 8 * bulk, round - 1 - 2 * bulk, "#2A0714") + picture.Clipped(Inset(4.5 + 8 * bulk, round - 2 - 2 * bulk, "#000"));
    }
}
