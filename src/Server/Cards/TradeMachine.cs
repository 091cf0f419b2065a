/*
 * Shows the tiers and the player's spare cards, and trades some of them for a prize. Trade checks
 * the whole offer before it changes anything, then takes the copies, starts the rest and spins the
 * reel. Coins are paid directly, while packs and wild cards come through Packs.
 */
using Server.Players;

namespace Server.Cards;

/// <summary>Takes spare cards for a spin of a reel. A bonus card among them doubles the prize.</summary>
sealed class TradeMachine(GameServer server)
{
    const int Coins = 1, WithPack = 2, WithWild = 3;

    static readonly TimeSpan s_rest = TimeSpan.FromHours(2);
    /// <summary>
    /// The game names a tier by its place from 1. Stars are the least that must be offered; more of
    /// them don't raise the prize.
    /// </summary>
    static readonly (int Stars, int Units)[] s_tiers = [(10, 40), (30, 150), (80, 500)];

    /// <summary>The reel, in percent of the tier's prize.</summary>
    static readonly (int Type, int Percent)[] s_reel = [(Coins, 100), (WithPack, 30), (Coins, 50), (WithWild, 20), (Coins, 70), (WithPack, 40)];

    [Answers("changeMachine")]
    void ShowTiers(Request request) => request.Add("result",
        ("totalNum", request.Player.Get<CardCollection>().SpareStars()),
        ("startNeed", string.Join(',', s_tiers.Select(tier => tier.Stars))),
        ("bonus", string.Join(',', s_tiers.Select(tier => tier.Units * request.Player.Unit()))));

    /// <summary>The game opens the season that is named, and has tabs up to there: it is the newest of which he has spare cards.</summary>
    [Answers("changeMachineCard")]
    void ShowSpares(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        // A season without spares keeps an empty entry, so that place and season still match.
        string[] spares = [.. cards.Seasons.Select(season =>
            string.Join(',', Card.Of(season).Where(card => cards.SparesOf(card) > 0).Select(card => card.Write(cards.SparesOf(card)))))];
        // With spares in seasons 1 and 3 the last index is 2, which names season 3. With none it
        // is -1, which becomes season 1.
        request.Add("result", ("season", 1 + Math.Max(0, Array.FindLastIndex(spares, list => list != ""))), ("card", string.Join('~', spares)));
    }

    [Answers("changeMachineBonus")]
    void Trade(Request request)
    {
        Player player = request.Player;
        CardCollection cards = player.Get<CardCollection>();
        Dictionary<Card, int> offered = Offered(request, cards);
        // Turns the number into an index: 1 becomes 0, while 0 and less become -1 and are refused.
        int tier = Math.Max(0, request.Int("changeId")) - 1;
        if (tier < 0 || tier >= s_tiers.Length || server.Now < cards.NextTrade || offered.Sum(card => card.Key.Worth * card.Value) < s_tiers[tier].Stars)
            throw request.RefuseCollected();
        // Offered allows spares only, so one copy of each card stays and no theme loses a card.
        foreach ((Card card, int copies) in offered)
            cards.Copies[card.Number] -= copies;
        cards.NextTrade = server.Now + s_rest;

        // With three wild cards running, the wild segment turns into a pack with the same coins,
        // both in the draw and in the options shown.
        bool hasRoom = cards.WildsAt(server.Now).Count < Packs.MostWilds;
        (int Type, long Coins)[] options =
            [.. s_reel.Select(option =>
                (option.Type == WithWild && !hasRoom ? WithPack : option.Type, s_tiers[tier].Units * player.Unit() * option.Percent / 100))];
        // All segments are equally likely. On the first tier, one of 30 percent is 40 * 30 / 100 =
        // 12 units, and a bonus card makes it 24. The options show the coins before doubling.
        int stop = server.Random.Next(options.Length), add = offered.Keys.Any(card => card.Frame == Card.BonusFrame) ? 1 : 0;
        long prize = options[stop].Coins * (1 + add);
        player.Pay(prize, "Card trades");
        request.Add("result", ("options", string.Join(',', options.Select(option => $"{option.Type}-{option.Coins}"))), ("pos", stop),
            ("add", add), ("bonus", prize));
        // Packs have 3, 5 or 7 cards by tier, and the last is a super pack.
        if (options[stop].Type == WithPack)
            server.Desk<Packs>().Give(request, 3 + 2 * (int)tier, isSuper: tier == s_tiers.Length - 1);
        else if (options[stop].Type == WithWild)
            server.Desk<Packs>().GiveWild(request, tier == 0 ? 1 : 2);
    }

    /// <summary>Each kind once, and no more copies than he can spare.</summary>
    static Dictionary<Card, int> Offered(Request request, CardCollection cards)
    {
        // Items read season-theme-icon, with the copies as the last part: 1-2-3-2 offers two
        // copies. A card named twice is refused, as both entries together could exceed the spares.
        Dictionary<Card, int> offered = [];
        foreach (string[] parts in request.Text("card").Split(',').Select(item => item.Split('-')))
            if (Card.Read(parts) is not { } card || !int.TryParse(parts[^1], out int copies) || copies < 1 || copies > cards.SparesOf(card)
                || !offered.TryAdd(card, copies))
                throw request.RefuseCollected();
        return offered;
    }
}
