using Server.Players;

namespace Server.Cards;

/// <summary>The card album's pages. A theme or the season is paid when the player first sees it complete.</summary>
sealed class Album(GameServer server)
{
    public const int From = 5;
    const string Source = "Card album";

    static readonly int[] s_themes = [.. Enumerable.Range(1, Card.Themes)];

    public static bool IsOpenTo(Player player) => player.Account.Level >= From || player.Get<CardCollection>().Level > 0;

    static long PrizeOf(Player player, int theme) => (100 + 50 * theme) * player.Unit();

    static long SeasonPrize(Player player) => 10_000 * player.Unit();

    public static int ThemeOf(Request request) => request.Number("themeId") is >= 1 and <= Card.Themes and var theme ? (int)theme : throw request.Refuse(0);

    [AddsTo(Shared.Lobby, "amazingCardRefresh")]
    void ShowEntrance(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        string? address = server.AddressAmongPictures(request, "AmazingCards");
        request.Add("amazingCards",
            ("status", address is null ? -1 : IsOpenTo(request.Player) ? 1 : 0),
            ("super", cards.Spins.Count > 0),
            ("wild", cards.WildsAt(server.Now).Count > 0),
            ("new", cards.Unseen.Count > 0),
            ("url", address),
            ("lvl", From));
    }

    [Answers("amazingCards")]
    void ShowSummary(Request request)
    {
        Player player = request.Player;
        CardCollection cards = player.Get<CardCollection>();
        List<CardCollection.Wild> wilds = cards.WildsAt(server.Now);
        int collected = s_themes.Sum(cards.Collected);
        request.Add("result",
            ("season", Card.Season),
            ("finalBonus", SeasonPrize(player)),
            ("cardCollectNum", $"{Card.Season}-{collected}"),
            ("cardTotalNum", $"{Card.Season}-{Card.All.Length}"),
            ("themeCard", string.Join(',', s_themes.Select(cards.WriteTheme))),
            ("themeComplete", string.Join(',', cards.PaidThemes.Select(cards.WriteTheme))),
            ("tips", $"{Card.Season}-{(cards.Spins.Count > 0 ? 3 : wilds.Count > 0 ? 2 : cards.Unseen.Count > 0 ? 1 : 0)}"),
            ("wildCard", string.Join(',', wilds.Select(wild => $"{Packs.Write(wild)}-{server.SecondsUntil(wild.Until)}"))),
            ("changeTime", server.SecondsUntil(cards.NextTrade)),
            ("changeStar", cards.SpareStars()));
        if (collected < Card.All.Length || cards.HasSeasonPrize)
            return;
        cards.HasSeasonPrize = true;
        player.Pay(SeasonPrize(player), Source);
        request.Add("seasonBonus", ("bonus", SeasonPrize(player)));
    }

    [Answers("amazingCardsTheme")]
    void ShowTheme(Request request)
    {
        Player player = request.Player;
        CardCollection cards = player.Get<CardCollection>();
        int theme = ThemeOf(request);
        request.Add("result", ("card", cards.WriteCards(theme)), ("superWheel", cards.Spins.GetValueOrDefault(theme)), ("themeBonus", PrizeOf(player, theme)));
        cards.Unseen.ExceptWith(Card.Of(theme).Select(card => card.Number));
        foreach (int complete in s_themes.Where(one => cards.Collected(one) == Card.InATheme && cards.PaidThemes.Add(one)))
        {
            player.Pay(PrizeOf(player, complete), Source);
            request.Element("themeBonus").Add(Xml.Element("theme", ("id", $"{Card.Season}-{complete}"), ("bonus", PrizeOf(player, complete))));
        }
    }
}
