using Server.Players;

namespace Server.Commerce;

/// <summary>
/// Decides what a player is offered: one thing at a time, minutes apart, each from its level and once a day. A spin whose field "icons"
/// is "offer-" and a name brings that one at once.
/// </summary>
sealed class Offers(GameServer server)
{
    static readonly TimeSpan s_pause = TimeSpan.FromMinutes(4);

    public sealed class OffersMade
    {
        public DateTime Last;

        /// <summary>When each was last made, by its name.</summary>
        public Dictionary<string, DateTime> When = [];
    }

    sealed record Offer(string Name, int Level, Action<Request> Make, Func<Player, bool>? Fits = null);

    Offer[]? m_all;

    /// <summary>In the order in which they come: gifts between the things to buy.</summary>
    Offer[] All => m_all ??=
    [
        new("surprise", 3, server.Desk<Boosters>().Surprise),
        new("first", 3, server.Desk<TimedPacks>().StartFirstBuy, player => !player.Get<Shop.Customer>().HasBought),
        Promote(Promotions.Turbo, 3),
        Chance(RandomOffers.Gift, 4),
        Promote(Promotions.FlashSale, 4),
        Remind("boost", 5, "boostme", "Boost"),
        Promote(Promotions.Experience, 5),
        new("special", 6, server.Desk<TimedPacks>().StartSpecial),
        Chance(RandomOffers.Pack, 7),
        Promote(Promotions.Faster, 7),
        Remind("sticker", 8, "luckysticker", "Sticker"),
        Promote(Promotions.Deal, 8),
        Promote(Promotions.VipPoints, 9),
        new("premium", 10, Premium.Offer, player => !Premium.Runs(player)),
        Promote(Promotions.Piggy, 11),
        Promote(Promotions.Pack, 12),
        Chance(RandomOffers.Piggy, 13),
    ];

    Offer Promote(Promotion promotion, int level) => new(promotion.Name, level, request => server.Desk<Promotions>().Start(request.Player, promotion),
        player => server.Desk<Promotions>().HasRoomFor(player, promotion));

    static Offer Chance(string kind, int level) => new(kind, level, request => RandomOffers.Announce(request, kind));

    static Offer Remind(string name, int level, string element, string picture) => new(name, level, request => request.Add(element,
        ("bg", request.OfferPicture(picture)), ("btn", request.OfferPicture("Go")), ("btnp", OfferArt.Button), ("closep", OfferArt.Cross)));

    /// <summary>What runs is told afterwards, so that this reply has the newest too.</summary>
    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request)
    {
        if (request.Spin is { IsFree: false } && (Array.Find(All, one => request.Text("icons") == "offer-" + one.Name) ?? Due(request.Player)) is { } offer)
        {
            OffersMade made = request.Player.Get<OffersMade>();
            made.When[offer.Name] = made.Last = server.Now;
            offer.Make(request);
        }
        server.Desk<Promotions>().Tell(request);
        server.Desk<TimedPacks>().Tell(request);
    }

    Offer? Due(Player player)
    {
        OffersMade made = player.Get<OffersMade>();
        if (server.Now < made.Last + s_pause || server.Now < player.Account.Created + s_pause)
            return null;
        return Array.Find(All, offer => player.Account.Level >= offer.Level && made.When.GetValueOrDefault(offer.Name).Date != server.Now.Date
            && offer.Fits?.Invoke(player) != false);
    }
}
