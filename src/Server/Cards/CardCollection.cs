namespace Server.Cards;

/// <summary>What a player has in his album. Cards go by their numbers.</summary>
public sealed class CardCollection
{
    /// <param name="Kind">1 takes plain cards, 2 bonus cards too.</param>
    public sealed record Wild(int Kind, DateTime Until);

    /// <summary>The level that has brought him a pack last; 0 before the album has opened.</summary>
    public int Level;

    /// <summary>Cards that are won, but not drawn yet: they come with the next spin that has time for them, or in the lobby.</summary>
    public int Owed;

    /// <summary>The newest that is open, and since when.</summary>
    public int Season = 1;

    public DateTime SeasonSince;

    public Dictionary<int, int> Copies = [];
    public HashSet<int> Unseen = [];
    public HashSet<int> PaidThemes = [];

    /// <summary>The newest season is complete, and its prize is paid.</summary>
    public bool HasSeasonPrize;

    /// <summary>Older seasons whose prize is still to be won.</summary>
    public SortedSet<int> Unfinished = [];

    /// <summary>The prize of a season is paid. What it was worth then isn't kept.</summary>
    internal bool IsPaid(int season) => season == Season ? HasSeasonPrize : !Unfinished.Contains(season);

    public List<Wild> Wilds = [];

    /// <summary>The one that the player is exchanging: he may take his time.</summary>
    public Wild? Open;

    /// <summary>Spins of the wheel that wait, by theme.</summary>
    public Dictionary<int, int> Spins = [];

    /// <summary>Won since their prize was last paid.</summary>
    public int SuperCards;

    public DateTime NextTrade;

    /// <summary>True for its first copy.</summary>
    internal bool Add(Card card)
    {
        if (card.Frame == Card.SuperFrame)
        {
            int theme = Card.NumberOf(card.Season, card.Theme);
            Spins[theme] = Spins.GetValueOrDefault(theme) + 1;
        }
        return (Copies[card.Number] = CountOf(card) + 1) == 1 && Unseen.Add(card.Number);
    }

    internal int CountOf(Card card) => Copies.GetValueOrDefault(card.Number);

    internal int SparesOf(Card card) => Math.Max(0, CountOf(card) - 1);

    internal int Collected(IEnumerable<Card> cards) => cards.Count(card => CountOf(card) > 0);

    /// <summary>The seasons that are open to the player.</summary>
    internal IEnumerable<int> Seasons => Enumerable.Range(1, Season);

    internal int SpareStars() => Seasons.SelectMany(season => Card.Of(season)).Sum(card => SparesOf(card) * card.Worth);

    internal List<Wild> WildsAt(DateTime now)
    {
        Wilds.RemoveAll(wild => wild.Until <= now);
        return Wilds;
    }

    internal string WriteTheme(int season, int theme)
    {
        int number = Card.NumberOf(season, theme);
        return $"{season}-{theme}-{Collected(Card.Of(season, theme))}-{Card.InATheme}"
            + $"-{(Spins.ContainsKey(number) ? 1 : 0)}-{(Unseen.Any(card => card / 100 == number) ? 1 : 0)}";
    }

    internal string WriteCards(int season, int theme) =>
        string.Join(',', Card.Of(season, theme).Select(card => card.Write(CountOf(card), Unseen.Contains(card.Number))));
}
