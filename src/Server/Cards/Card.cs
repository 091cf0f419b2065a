namespace Server.Cards;

/// <summary>A card of the album. Later ones in a theme, and those of later themes, are rarer.</summary>
readonly record struct Card(int Season, int Theme, int Icon)
{
    public const int Seasons = 4, Themes = 15, InATheme = 10, InASeason = Themes * InATheme;
    public const int BonusFrame = 2, SuperFrame = 3;

    public static IEnumerable<Card> Of(int season) => Enumerable.Range(1, Themes).SelectMany(theme => Of(season, theme));

    public static IEnumerable<Card> Of(int season, int theme) => Enumerable.Range(1, InATheme).Select(icon => new Card(season, theme, icon));

    /// <summary>Reads a card that is written as season-theme-icon; null when there is no such card.</summary>
    public static Card? Read(string[] parts) =>
        parts is [var first, var second, var third, ..] && int.TryParse(first, out int season) && int.TryParse(second, out int theme)
        && int.TryParse(third, out int icon) && season is >= 1 and <= Seasons && theme is >= 1 and <= Themes && icon is >= 1 and <= InATheme
            ? new Card(season, theme, icon) : null;

    /// <summary>The number under which the card is saved.</summary>
    public int Number => NumberOf(Season, Theme) * 100 + Icon;

    /// <summary>The number under which a theme is saved.</summary>
    public static int NumberOf(int season, int theme) => (season - 1) * 100 + theme;

    public int Stars => 1 + (Icon - 1) / 4 + (Theme - 1) / 5;

    public int Frame => Icon switch { <= 4 => 1, <= 6 => 4, 7 => 5, 8 => 6, 9 => BonusFrame, _ => SuperFrame };

    /// <summary>What a spare copy counts in the trade machine.</summary>
    public int Worth => Frame == SuperFrame ? 2 * Stars : Stars;

    /// <summary>How often the card comes, against the others.</summary>
    public int Weight => 1 << (5 - Stars);

    public string Write(int count, bool isNew = false) => $"{Season}-{Theme}-{Icon}-{Frame}-{Stars}-{count}-{(isNew ? 1 : 0)}";
}
