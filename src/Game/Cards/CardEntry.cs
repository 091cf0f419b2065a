namespace Game.Cards;

/// <summary>A card as the server lists it: season-theme-icon-kuang-stars-count-new.</summary>
/// <param name="Kuang">Its frame, 1 to 6.</param>
public sealed record CardEntry(int Season, int Theme, int Icon, int Kuang, int Stars, int Count = 1, bool IsNew = false)
{
    public const int BonusFrame = 2, SuperFrame = 3;

    public static CardEntry Read(Fields card) =>
        new(card.Int(0), card.Int(1), card.Int(2), card.Int(3), card.Int(4), card.Int(5), card.Has(6) && card[6] == "1");

    public static CardEntry Read(string text, char separator = '-') => Read(new Fields(text, separator, "card"));

    public static List<CardEntry> ReadAll(Fields cards) => [.. cards.Each('-').Where(card => card.Has(0)).Select(Read)];

    /// <summary>A wild card belongs to no theme; its frame is its kind.</summary>
    public bool IsWild => Theme == 0;

    /// <summary>What a copy counts in the trade machine.</summary>
    public int Worth => Kuang == SuperFrame ? 2 * Stars : Stars;

    /// <summary>What all its copies have in common.</summary>
    public string Kind => $"{Season}-{Theme}-{Icon}-{Kuang}-{Stars}";

    public bool IsBeyond(int wildType) => (wildType, Kuang) is (1, BonusFrame or SuperFrame) or (2, SuperFrame);
}
