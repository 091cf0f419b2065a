/*
 * Answers the album's requests from the player's CardCollection, which the card packs fill.
 * Replies to the lobby and to the album's button pass through ShowEntrance, which also moves the
 * player on to the next season. ShowSummary then lists the open seasons and ShowTheme the cards of
 * one theme. Both write their result first and pay afterwards, so a prize that is paid in a reply
 * still stands in its result as one to be won.
 */
using Server.Players;

namespace Server.Cards;

/// <summary>The card album's pages. A theme or the season is paid when the player first sees it complete.</summary>
sealed class Album(GameServer server)
{
    public const int From = 5;

    /// <summary>What the album's button in the lobby asks.</summary>
    public const string Refresh = "amazingCardRefresh";

    const string Source = "Card album";

    /// <summary>A season that isn't complete by then is joined by the next, and can still be won.</summary>
    static readonly TimeSpan s_season = TimeSpan.FromDays(28);

    static readonly int[] s_themes = [.. Enumerable.Range(1, Card.Themes)];

    /// <summary>
    /// A level above 0 in the collection keeps the album open by itself: Packs.Stock sets it, so a
    /// player at level 2 can have the album too.
    /// </summary>
    public static bool IsOpenTo(Player player) => player.Account.Level >= From || player.Get<CardCollection>().Level > 0;

    /// <summary>
    /// Theme 1 pays 150 of the player's units, theme 15 pays 850.
    /// </summary>
    static long PrizeOf(Player player, int theme) => (100 + 50 * theme) * player.Unit();

    static long SeasonPrize(Player player) => 10_000 * player.Unit();

    /// <summary>
    /// Refuses a missing number as well as one outside 1 to 15, so callers can use the result in
    /// card numbers unchecked.
    /// </summary>
    public static int ThemeOf(Request request) => request.Number("themeId") is >= 1 and <= Card.Themes and var theme ? (int)theme : throw request.Refuse(0);

    /// <summary>The newest, unless the request names another that is open.</summary>
    public static int SeasonOf(Request request)
    {
        int newest = request.Player.Get<CardCollection>().Season;
        return request.Number("season", newest) is >= 1 and var season && season <= newest ? (int)season : throw request.Refuse(0);
    }

    /// <summary>
    /// Moves on by one season at most. The clock starts at the first call, as SeasonSince is unset
    /// until then.
    /// </summary>
    void OpenNextSeason(CardCollection cards)
    {
        if (cards.SeasonSince == default)
            cards.SeasonSince = server.Now;
        // A paid season prize opens the next season without waiting for the 28 days; an unpaid one
        // holds it back until they are over. The last season stays for good.
        if (cards.Season == Card.Seasons || !cards.HasSeasonPrize && server.Now - cards.SeasonSince < s_season)
            return;
        // Packs.Draw takes cards from unfinished seasons too, and PaySeason looks for complete
        // ones here, so a season left out could no longer be won.
        if (!cards.HasSeasonPrize)
            cards.Unfinished.Add(cards.Season);
        (cards.Season, cards.SeasonSince, cards.HasSeasonPrize) = (cards.Season + 1, server.Now, false);
    }

    [AddsTo(Shared.Lobby, Refresh)]
    void ShowEntrance(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        if (IsOpenTo(request.Player))
            OpenNextSeason(cards);
        string? address = server.AddressAmongPictures(request, "AmazingCards");
        request.Add("amazingCards",
            ("status", address is null ? -1 : IsOpenTo(request.Player) ? 1 : 0),
            ("super", cards.Spins.Count > 0),
            ("wild", cards.WildsAt(server.Now).Count > 0),
            ("new", cards.Unseen.Count > 0),
            ("url", address is null ? null : $"{address}?season={cards.Season}"),    // so the game fetches the album anew with each season
            ("lvl", From));
    }

    [Answers("amazingCards")]
    void ShowSummary(Request request)
    {
        Player player = request.Player;
        CardCollection cards = player.Get<CardCollection>();
        List<CardCollection.Wild> wilds = cards.WildsAt(server.Now);
        // Ends an exchange that was begun but not finished: a wild card past its time is then no
        // longer held for the player.
        cards.Open = null;
        // One entry for each open season, from 1 up. Lists that have commas within a season are
        // parted by ~ instead.
        string BySeason(Func<int, object> tell, char separator = ',') => string.Join(separator, cards.Seasons.Select(tell));
        string Themes(int season, Func<int, bool> which) => string.Join(',', s_themes.Where(which).Select(theme => cards.WriteTheme(season, theme)));

        request.Add("result",
            ("season", cards.Season),
            ("finalBonus", BySeason(season => cards.IsPaid(season) ? 0 : SeasonPrize(player))),
            ("cardCollectNum", BySeason(season => $"{season}-{cards.Collected(Card.Of(season))}")),
            ("cardTotalNum", BySeason(season => $"{season}-{Card.InASeason}")),
            ("themeCard", BySeason(season => Themes(season, _ => true), '~')),
            ("themeComplete", BySeason(season => Themes(season, theme => cards.PaidThemes.Contains(Card.NumberOf(season, theme))), '~')),
            ("tips", BySeason(season => $"{season}-{Badge(cards, season)}")),
            ("wildCard", string.Join(',', wilds.Select(wild => $"{Packs.Write(wild, cards.Season)}-{server.SecondsUntil(wild.Until)}"))),
            ("changeTime", server.SecondsUntil(cards.NextTrade)),
            ("changeStar", cards.SpareStars()));
        // Must follow the result, where IsPaid would otherwise already turn the prize to 0.
        PaySeason(request, cards);
    }

    /// <summary>One at a time, as the game shows them.</summary>
    static void PaySeason(Request request, CardCollection cards)
    {
        // The newest season comes last, so older ones are paid first. Seasons count from 1, which
        // lets 0 stand for none complete.
        IEnumerable<int> unpaid = cards.HasSeasonPrize ? cards.Unfinished : cards.Unfinished.Append(cards.Season);
        int complete = unpaid.FirstOrDefault(season => cards.Collected(Card.Of(season)) == Card.InASeason);
        if (complete == 0)
            return;
        // Remove fails only for the newest season, which isn't among the unfinished; that one is
        // marked by the flag. Either way the season drops out of the unpaid ones and can't be paid
        // twice.
        if (!cards.Unfinished.Remove(complete))
            cards.HasSeasonPrize = true;
        long prize = SeasonPrize(request.Player);
        request.Player.Pay(prize, Source);
        request.Add("seasonBonus", ("bonus", prize), ("season", complete));
    }

    /// <summary>3 super cards, 2 wild cards, 1 new cards, 0 none.</summary>
    int Badge(CardCollection cards, int season)
    {
        // Takes the number of a theme, not of a card. Theme 3 of season 2 is 103, and (103 - 1) /
        // 100 = 1 = season - 1. Its card 10 is 10310, which has to be divided by 100 first.
        bool IsOfSeason(int theme) => (theme - 1) / 100 == season - 1;

        // Wild cards count for the newest season alone, since they can only be exchanged for its
        // cards.
        return cards.Spins.Keys.Any(IsOfSeason) ? 3
            : season == cards.Season && cards.WildsAt(server.Now).Count > 0 ? 2
            : cards.Unseen.Any(card => IsOfSeason(card / 100)) ? 1 : 0;
    }

    [Answers("amazingCardsTheme")]
    void ShowTheme(Request request)
    {
        Player player = request.Player;
        CardCollection cards = player.Get<CardCollection>();
        (int season, int theme) = (SeasonOf(request), ThemeOf(request));
        // Written before the cards are taken from Unseen, or none would be marked as new.
        request.Add("result", ("card", cards.WriteCards(season, theme)),
            ("superWheel", cards.Spins.GetValueOrDefault(Card.NumberOf(season, theme))),
            ("themeBonus", cards.PaidThemes.Contains(Card.NumberOf(season, theme)) ? 0 : PrizeOf(player, theme)));
        cards.Unseen.ExceptWith(Card.Of(season, theme).Select(card => card.Number));
        // Goes through all themes of the season, not just the one asked for. Add comes after the
        // test for completeness and is false for a theme that is already paid, so each is paid
        // once.
        foreach (int complete in s_themes.Where(one =>
            cards.Collected(Card.Of(season, one)) == Card.InATheme && cards.PaidThemes.Add(Card.NumberOf(season, one))))
        {
            player.Pay(PrizeOf(player, complete), Source);
            request.Element("themeBonus").Add(Xml.Element("theme", ("id", $"{season}-{complete}"), ("bonus", PrizeOf(player, complete))));
        }
    }
}
