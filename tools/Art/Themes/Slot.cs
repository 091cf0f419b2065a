namespace Art.Themes;

/// <summary>
/// A place on the sheet of a machine. Every machine has the same places, so that the game can exchange one machine's
/// sheet for another's, or for the one of its free spins.
/// </summary>
/// <param name="Scale">Texture pixels for each layout pixel; what is soft needs fewer.</param>
sealed record Slot(string Name, int X, int Y, double Width, double Height, double Scale)
{
    /// <summary>The scale that the list of places states.</summary>
    public const double SheetScale = 1.5;

    public const int SheetWidth = 2048, SheetHeight = 3530;

    /// <summary>Follows the name of a symbol as it looks at full speed.</summary>
    public const string Fast = "-fast";

    const int Symbol = 184, Smear = 24;

    public static readonly IReadOnlyList<Slot> All =
    [
        .. Enumerable.Range(0, 14).Select(i => new Slot($"{i + 1}", 2 + 280 * (i % 7), 2 + 280 * (i / 7), Symbol, Symbol, SheetScale)),
        new("bg", 2, 562, 1290, 810, 1),
        new("reels", 1296, 562, 920, 552, .8),
        new("slots", 1296, 562, 920, 552, .8),      // the strips under the name they have on configurable machines
        new("title", 1296, 1008, 640, 150, 1.15),
        new("frame", 2, 1376, 1104, 634, SheetScale),
        new("tile", 1662, 1376, 240, 240, SheetScale),
        new("bar-top", 2, 2331, 1280, 44, SheetScale),
        new("bar-foot", 2, 2401, 1280, 70, SheetScale),
        .. Enumerable.Range(0, 14).Select(i => new Slot($"{i + 1}{Fast}", 2 + 140 * i, 2510, Symbol, Symbol + 2 * Smear, .75) { Margin = Smear }),
        .. Enumerable.Range(0, 21).Select(i => new Slot($"{i + 15}", 2 + 280 * (i % 7), 2690 + 280 * (i / 7), Symbol, Symbol, SheetScale)),
    ];

    /// <summary>The picture that it shows.</summary>
    public string Picture => Margin > 0 ? Name[..^Fast.Length] : Name;

    /// <summary>How far the picture reaches above and below its place on the screen.</summary>
    public int Margin { get; private init; }

    /// <summary>Opaque to its edges.</summary>
    public bool Filled => Name is "bg" or "reels" or "bar-top" or "bar-foot";

    public int PixelWidth => (int)Math.Round(Width * Scale);

    public int PixelHeight => (int)Math.Round(Height * Scale);
}
