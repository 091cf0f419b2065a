namespace Game.Cards;

/// <summary>A theme as the server lists it: season-theme-collected-total-super-new.</summary>
public sealed record ThemeEntry(int Season, int Theme, int Collected = 0, int Total = 0, bool HasSuper = false, bool HasNew = false)
{
    public const int InASeason = 15, Cards = 10;

    public static ThemeEntry Read(Fields theme) => new(theme.Int(0), theme.Int(1), theme.Int(2), theme.Int(3), theme[4] == "1", theme[5] == "1");

    /// <summary>The theme as it stands above its own cards.</summary>
    public ThemeEntry WithoutBadges => this with { HasSuper = false, HasNew = false };
}
