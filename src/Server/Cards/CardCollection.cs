namespace Server.Cards;

/// <summary>What a player has in his album. Cards go by their numbers.</summary>
public sealed class CardCollection
{
    /// <param name="Kind">1 takes plain cards, 2 bonus cards too.</param>
    public sealed record Wild(int Kind, DateTime Until);

    /// <summary>The level that has brought him a pack last; 0 before the album has opened.</summary>
    public int Level;

    public Dictionary<int, int> Copies = [];
    public HashSet<int> Unseen = [];
    public HashSet<int> PaidThemes = [];
    public bool HasSeasonPrize;
    public List<Wild> Wilds = [];

    /// <summary>Spins of the wheel that wait, by theme.</summary>
    public Dictionary<int, int> Spins = [];

    /// <summary>Won since their prize was last paid.</summary>
    public int SuperCards;

    public DateTime NextTrade;

    /// <summary>True for its first copy.</summary>
    internal bool Add(Card card)
    {
        if (card.Frame == Card.SuperFrame)
            Spins[card.Theme] = Spins.GetValueOrDefault(card.Theme) + 1;
        return (Copies[card.Number] = CountOf(card) + 1) == 1 && Unseen.Add(card.Number);
    }

    internal int CountOf(Card card) => Copies.GetValueOrDefault(card.Number);

    internal int SparesOf(Card card) => Math.Max(0, CountOf(card) - 1);

    internal int Collected(int theme) => Card.Of(theme).Count(card => CountOf(card) > 0);

    internal int SpareStars() => Card.All.Sum(card => SparesOf(card) * card.Worth);

    internal List<Wild> WildsAt(DateTime now)
    {
        Wilds.RemoveAll(wild => wild.Until <= now);
        return Wilds;
    }

    internal string WriteTheme(int theme) =>
        $"{Card.Season}-{theme}-{Collected(theme)}-{Card.InATheme}-{(Spins.ContainsKey(theme) ? 1 : 0)}-{(Unseen.Any(card => card / 100 == theme) ? 1 : 0)}";

    internal string WriteCards(int theme) => string.Join(',', Card.Of(theme).Select(card => card.Write(CountOf(card), Unseen.Contains(card.Number))));
}
