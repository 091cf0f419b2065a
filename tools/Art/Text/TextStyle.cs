using Art.Sources;

namespace Art.Text;

/// <summary>How a text looks: its letters, their face, a dark outline behind.</summary>
sealed record TextStyle(string Name, ILettering Lettering, double Size)
{
    /// <summary>Latin letters and the punctuation of good texts.</summary>
    static readonly string s_latin = string.Concat(Enumerable.Range(32, 95).Concat(Enumerable.Range(160, 96)).Select(code => (char)code))
        + "–—‘’“”„…•‹›€™−";

    /// <summary>Gold from the game's own workshop in place of plain colours: carved flat, or cast with walls that go into the depth.</summary>
    public bool Gold { get; init; }

    public bool Cast { get; init; }

    public IReadOnlyList<Stop> Face { get; init; } = ["#fff"];

    public string? Outline { get; init; }

    public bool HasGround => Cast || Outline is not null;

    /// <summary>Width of the outline's stroke, and of the one that makes the face heavier.</summary>
    public double Width { get; init; }

    public double Weight { get; init; }

    public double Spacing { get; init; }

    /// <summary>Figures of one width, so that a running counter stands still.</summary>
    public bool EvenFigures { get; init; }

    /// <summary>Sums of coins: their "$" is a small golden coin, as high as the capitals. Prices in money have another style.</summary>
    public bool Coins { get; init; }

    public string Characters { get; init; } = s_latin;

    public static TextStyle Read(Source style)
    {
        style.Allow("name", "size", "weight", "letters", "face", "outline", "width", "heavy", "spacing", "figures", "characters", "cast", "coins");
        double size = style.Number("size", 22);
        string? outline = style.Text("outline");
        string? letters = style.Text("letters");
        return new TextStyle(style.Need("name"), letters is null
            ? new PrintLettering((int)style.Number("weight", 700), size) : new CarvedLettering(letters, size), size)
        {
            Gold = letters is not null,
            Cast = style.Text("cast") == "yes",
            Face = style.Text("face") is null ? ["#fff"] : Colours(style),
            Outline = outline,
            Width = size * style.Number("width", .24),
            Weight = size * style.Number("heavy", outline is null ? 0 : .035),
            Spacing = size * style.Number("spacing", outline is null || letters is not null ? 0 : .035),
            EvenFigures = style.Text("figures") == "even",
            Coins = style.Text("coins") == "yes",
            Characters = style.Text("characters") is "ascii" ? s_latin[..95] : style.Text("characters") ?? s_latin,
        };
    }

    public bool IsCoin(char character) => Coins && character == '$';

    /// <summary>Null when the letters have no such character.</summary>
    public (Outline Outline, double Advance)? Find(char character)
    {
        if (!IsCoin(character))
            return Lettering.Find(character);
        double high = Lettering.Heights.Capitals, r = high * .54;
        return (Disc(r, -high / 2, r), 2.24 * r);
    }

    /// <summary>What lies behind all letters of a text.</summary>
    public Drawing Ground(Outline letter)
    {
        if (letter.Contours.Length == 0)
            return Drawing.None;
        if (Cast)
            return Casting.Walls(letter, Size / 226, (letter.Bounds.Middle.X, 12 * Size));
        return Outline is null ? Drawing.None : Fill(letter, Outline, Outline, Width).At(0, Gold ? .02 * Size : .05 * Size);
    }

    public Drawing Top(Outline letter, char character)
    {
        double capitals = Lettering.Heights.Capitals;
        if (letter.Contours.Length == 0)
            return Drawing.None;
        if (IsCoin(character))
            return Coin(letter.Bounds.Middle.X, letter.Bounds.Middle.Y, letter.Bounds.Width / 2);
        if (Cast)
            return Casting.Front(letter, Size / 226, -capitals, 0);
        if (Gold)
            return GoldFace(letter, -capitals, 0, Size / 60);
        Paint colours = Face.Count == 1 ? (Paint)Face[0].Colour : Linear(Face).Between(-capitals, 0);
        return Fill(letter, colours, Weight > 0 ? colours : null, Weight);
    }

    /// <summary>Colours from top to foot, each after its place if it has one: <c>#fff .5 #FFE27A #FF9F1A</c>.</summary>
    static List<Stop> Colours(Source style)
    {
        var stops = new List<Stop>();
        double? place = null;
        foreach (string word in style.List("face"))
            if (word[0] == '#')
            {
                stops.Add(new Stop(place, word));
                place = null;
            }
            else
                place = double.TryParse(word, out double number) ? number : throw style.Fault($"face has \"{word}\", not a colour or a place");
        return stops;
    }
}
