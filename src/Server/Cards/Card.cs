namespace Server.Cards;

/// <summary>A card of the season. Later ones in a theme, and those of later themes, are rarer.</summary>
readonly record struct Card(int Theme, int Icon)
{
    public const int Season = 1, Themes = 15, InATheme = 10;
    public const int BonusFrame = 2, SuperFrame = 3;

    public static readonly Card[] All = [.. Enumerable.Range(1, Themes).SelectMany(Of)];

    public static IEnumerable<Card> Of(int theme) => Enumerable.Range(1, InATheme).Select(icon => new Card(theme, icon));

    /// <summary>From season-theme-icon; null when there is no such card.</summary>
    public static Card? Read(string[] parts) =>
        parts is ["1", var first, var second, ..] && int.TryParse(first, out int theme) && int.TryParse(second, out int icon)
        && theme is >= 1 and <= Themes && icon is >= 1 and <= InATheme ? new Card(theme, icon) : null;

    /// <summary>Under which it is saved.</summary>
    public int Number => Theme * 100 + Icon;

    public int Stars => 1 + (Icon - 1) / 4 + (Theme - 1) / 5;

    public int Frame => Icon switch { <= 4 => 1, <= 6 => 4, 7 => 5, 8 => 6, 9 => BonusFrame, _ => SuperFrame };

    /// <summary>What a spare copy counts in the trade machine.</summary>
    public int Worth => Frame == SuperFrame ? 2 * Stars : Stars;

    /// <summary>How often it comes, against the others.</summary>
    public int Weight => 1 << (5 - Stars);

    public string Write(int count, bool isNew = false) => $"{Season}-{Theme}-{Icon}-{Frame}-{Stars}-{count}-{(isNew ? 1 : 0)}";
}
