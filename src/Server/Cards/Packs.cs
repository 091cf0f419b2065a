using System.Xml.Linq;
using Server.Machines;
using Server.Players;

namespace Server.Cards;

/// <summary>Where cards come from: spins, levels, purchases, and whoever else has a pack to give.</summary>
sealed class Packs(GameServer server)
{
    public const int MostWilds = 3;
    const int SpinsForOne = 180, LevelsForOne = 4, Cards = 8, SuperCardsForPrize = 5;

    static readonly TimeSpan s_wildLife = TimeSpan.FromHours(24);

    /// <summary>A wild card is written like a card of theme 0, up to its stars.</summary>
    public static string Write(CardCollection.Wild wild, int season) => $"{season}-0-{wild.Kind}-{wild.Kind}-0";

    [AddsTo(Shared.Spin)]
    void Drop(Request request)
    {
        if (request.Spin is { Bet: > 0 } && Album.IsOpenTo(request.Player) && server.Random.Next(SpinsForOne) == 0)
            request.Player.Get<CardCollection>().Owed += server.Random.Next(Cards - 2, Cards + 3);
        if (request.Spin is { HasTime: true })
            HandOver(request);
    }

    /// <summary>The first pack comes with the album, then one for every fourth level.</summary>
    [AddsTo(Shared.LevelUp)]
    void Congratulate(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        int level = request.Player.Account.Level;
        if (level < Math.Max(Album.From, cards.Level + LevelsForOne))
            return;
        if (cards.Level == 0)
            request.Add("cardUnlock", ("unlock", true));
        cards.Level = level;
        cards.Owed += Cards;
        if (!request.Player.Get<MachineStates>().InRun)
            HandOver(request);
    }

    /// <summary>
    /// Brings all that is owed: with a spin that has time for it, or in the lobby, whose button asks as soon as cards can be shown. The first
    /// pack of an album is a super pack.
    /// </summary>
    [AddsTo(Album.Refresh)]
    void HandOver(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        if (cards.Owed == 0)
            return;
        (int count, cards.Owed) = (cards.Owed, 0);
        bool isFirst = cards.Copies.Count == 0;
        if (isFirst || request.Action == Shared.LevelUp)
            Give(request, count, isFirst);
        else
            Put(request, Draw(request.Player, count), isBoxed: false);
    }

    /// <summary>Comes with every purchase.</summary>
    public void Thank(Request request) => Give(request, 6, isSuper: true);

    /// <summary>Puts a pack into the reply, if the player has the album. A super pack has a super card in it.</summary>
    public void Give(Request request, int count, bool isSuper = false)
    {
        if (Album.IsOpenTo(request.Player))
            Put(request, isSuper ? [.. Draw(request.Player, count - 1), .. Draw(request.Player, 1, card => card.Frame == Card.SuperFrame)]
                : Draw(request.Player, count), isBoxed: true, isSuper);
    }

    /// <summary>Draws cards of the newest season and of those that aren't complete yet.</summary>
    public List<Card> Draw(Player player, int count, Func<Card, bool>? among = null)
    {
        CardCollection cards = player.Get<CardCollection>();
        IEnumerable<Card> choice = cards.Unfinished.Append(cards.Season).SelectMany(season => Card.Of(season)).Where(among ?? (_ => true));
        Card[] urn = [.. choice.SelectMany(card => Enumerable.Repeat(card, card.Weight))];
        return [.. server.Random.GetItems(urn, count)];
    }

    /// <summary>Adds cards to the album and tells of them.</summary>
    public XElement Put(Request request, List<Card> won, bool isBoxed, bool isSuper = false)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        List<string> entries = [.. won.Select(card => card.Write(1, isNew: cards.Add(card)))];
        return request.Add("gainCard", ("season", cards.Season), ("showType", isBoxed ? 2 : 1), ("cardBag", isSuper ? 2 : 1),
            ("card", string.Join(',', entries)),
            ("superPro", CountSuperCards(request.Player, won.Count(card => card.Frame == Card.SuperFrame))));
    }

    /// <returns>Won-needed-prize; null when none were won.</returns>
    static string? CountSuperCards(Player player, int won)
    {
        if (won == 0)
            return null;
        CardCollection cards = player.Get<CardCollection>();
        int reached = Math.Min(cards.SuperCards += won, SuperCardsForPrize);
        long prize = 100 * player.Unit();
        if (reached == SuperCardsForPrize)
        {
            cards.SuperCards -= SuperCardsForPrize;
            player.Pay(prize, "Super cards");
        }
        return $"{reached}-{SuperCardsForPrize}-{prize}";
    }

    public void GiveWild(Request request, int kind)
    {
        var wild = new CardCollection.Wild(kind, server.Now + s_wildLife);
        CardCollection cards = request.Player.Get<CardCollection>();
        cards.Wilds.Add(wild);
        XElement pack = Put(request, [], isBoxed: false);
        pack.SetAttributeValue("card", Write(wild, cards.Season) + "-1-1");
        pack.SetAttributeValue("wildTime", $"{cards.Season},{kind}-{server.SecondsUntil(wild.Until)}");
    }

    /// <summary>Opens the album with enough in it to show all that it can do.</summary>
    public void Stock(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        cards.Level = request.Player.Account.Level;
        foreach (Card card in Card.Of(cards.Season, 1).Concat(Draw(request.Player, 120)))
            cards.Add(card);
        if (cards.WildsAt(server.Now).Count < MostWilds)
            GiveWild(request, 1);
    }
}
