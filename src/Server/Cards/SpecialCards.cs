/*
 * Handles two separate things that the player holds in his CardCollection. For a wild card,
 * ShowChoice picks one and keeps it in Open, and Exchange then uses it up; without the first call
 * the second is refused. SpinWheel uses the spins that super cards have left under their theme.
 * Cards won either way reach the album through Packs.
 */
using Server.Players;

namespace Server.Cards;

/// <summary>Wild cards become a card of the player's choice; super cards spin a wheel.</summary>
sealed class SpecialCards(GameServer server)
{
    const int Coins = 1, CoinsAndSpin = 2, Pack = 3, RareCard = 4, Jackpot = 5;

    /// <summary>For so long after its end a slow game may still show a wild card.</summary>
    static readonly TimeSpan s_late = TimeSpan.FromMinutes(1);

    /// <summary>
    /// Each segment is equally likely. Units are multiplied by the player's unit; a segment with 0
    /// gives cards instead.
    /// </summary>
    static readonly (int Kind, int Units)[] s_wheel = [(Jackpot, 120), (Coins, 20), (Pack, 0), (CoinsAndSpin, 10), (RareCard, 0), (Coins, 40)];

    [Answers("wildChange")]
    void ShowChoice(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        int theme = Album.ThemeOf(request);
        // WildsAt drops cards that ended over a minute ago, but the one in Open is still found
        // after that. With no match Open becomes null, and Exchange will refuse.
        cards.Open = cards.WildsAt(server.Now - s_late).Append(cards.Open).FirstOrDefault(wild => wild?.Kind == request.Number("type"));
        request.Add("result", ("season", cards.Season), ("card", cards.WriteCards(cards.Season, theme)), ("themeCard", cards.WriteTheme(cards.Season, theme)),
            ("leftTime", server.SecondsUntil(cards.Open?.Until ?? server.Now)));
    }

    [Answers("wildChangeCard")]
    void Exchange(Request request)
    {
        CardCollection cards = request.Player.Get<CardCollection>();
        // The card must be of the newest season and no super card; a wild of kind 1 doesn't take a
        // bonus card either.
        if (cards.Open is not { } wild || wild.Kind != request.Number("type") || Card.Read(request.Text("card").Split('-')) is not { } card
            || card.Season != cards.Season || card.Frame == Card.SuperFrame || (card.Frame == Card.BonusFrame && wild.Kind == 1))
            throw request.RefuseCollected();
        cards.Wilds.Remove(wild);
        cards.Open = null;
        server.Desk<Packs>().Put(request, [card], isBoxed: false);
    }

    [Answers("superCardBonus")]
    void SpinWheel(Request request)
    {
        Dictionary<int, int> spins = request.Player.Get<CardCollection>().Spins;
        int theme = Card.NumberOf(Album.SeasonOf(request), Album.ThemeOf(request));
        if (!spins.ContainsKey(theme))
            throw request.RefuseCollected();
        int stop = server.Random.Next(s_wheel.Length);
        (int kind, int units) = s_wheel[stop];
        // CoinsAndSpin leaves the count alone, as the decrement is then skipped: 2 spins stay 2,
        // and any other stop makes them 1. At 0 the key must go, since its mere presence means a
        // waiting spin here and in the album.
        if (kind != CoinsAndSpin && --spins[theme] == 0)
            spins.Remove(theme);

        long prize = units * request.Player.Unit();
        request.Player.Pay(prize, "Super cards");
        request.Add("result", ("options", string.Join(',', s_wheel.Select(segment => segment.Kind))), ("pos", stop), ("bonus", prize));
        Packs packs = server.Desk<Packs>();
        if (kind == Pack)
            packs.Give(request, 3);
        else if (kind == RareCard)
            packs.Put(request, packs.Draw(request.Player, 1, card => card.Frame == 6), isBoxed: false);
    }
}
