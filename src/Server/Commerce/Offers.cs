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
        /// <summary>When each offer was last made, by its name.</summary>
        public Dictionary<string, DateTime> When = [];
    }

    sealed record Offer(string Name, int Level, Action<Request> Make, Func<Player, bool>? Fits = null)
    {
        /// <summary>It begins in the lobby, where the game fetches what it needs to show it; the others follow a spin that has no show of its own.</summary>
        public bool InLobby { get; init; }

        public string Order => "offer-" + Name;
    }

    /// <summary>What can be asked for with any spin.</summary>
    public IEnumerable<string> Names => All.Select(offer => offer.Order);

    Offer[]? m_all;

    /// <summary>In the order in which they come at first, gifts between the things to buy; later it's the turn of the one made longest ago.</summary>
    Offer[] All => m_all ??=
    [
        new("surprise", 3, server.Desk<Boosters>().Surprise),
        new("first", 3, server.Desk<TimedPacks>().StartFirstBuy, player => !player.Get<Shop.Customer>().HasBought
            && server.Desk<Promotions>().HasRoomFor(player, Promotions.Deal)) { InLobby = true },       // or it would come whenever promotions have to wait
        Promote(Promotions.Turbo, 3),
        Chance(RandomOffers.Gift, 4),
        Promote(Promotions.FlashSale, 4),
        new("boost", 5, request => request.AddReminder("boostme", "Boost")),
        Promote(Promotions.Experience, 5),
        new("special", 6, server.Desk<TimedPacks>().StartSpecial),
        Chance(RandomOffers.Pack, 7),
        Promote(Promotions.Faster, 7),
        new("sticker", 8, request => request.AddReminder("luckysticker", "Sticker")),
        Promote(Promotions.Deal, 8),
        Promote(Promotions.VipPoints, 9),
        Promote(Promotions.Prizes, 9),
        Promote(Promotions.Gifts, 10),
        new("premium", 10, Premium.Offer, player => !Premium.Runs(player)),
        Promote(Promotions.Piggy, 11),
        Promote(Promotions.Pack, 12),
        Chance(RandomOffers.Piggy, 13),
        Promote(Promotions.DoubleWins, 14),
        new("highroller", Invitations.FromLevel, server.Desk<Invitations>().InviteHighRoller, server.Desk<Invitations>().IsDue),
    ];

    Offer Promote(Promotion promotion, int level) => new(promotion.Name, level, request => server.Desk<Promotions>().Start(request.Player, promotion),
        player => server.Desk<Promotions>().HasRoomFor(player, promotion))
    { InLobby = true };

    static Offer Chance(string kind, int level) => new(kind, level, request => RandomOffers.Announce(request, kind));

    /// <summary>What runs is told afterwards, so that this reply has the newest too.</summary>
    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request)
    {
        if (request.Action == Shared.Lobby && request.Player.Get<Shop.Customer>().IsSaleOwed)
            server.Desk<Shop>().StartOwedSale(request);         // a level's, which waits for no pause and no other day
        else if ((Array.Find(All, one => request.Order() == one.Order) ?? Due(request)) is { } offer)
        {
            request.Player.Get<OffersMade>().When[offer.Name] = server.Now;
            offer.Make(request);
        }
        TellPacks(request);
        if (request.Action != Shared.Lobby)
            return;
        server.Desk<TimedPacks>().OfferStarters(request);
        server.Desk<Banners>().Tell(request);
    }

    void TellPacks(Request request)
    {
        server.Desk<Promotions>().Tell(request);
        server.Desk<TimedPacks>().Tell(request);
    }

    /// <summary>Packs grow with the level, and with the sale that some levels begin: all that is on offer names its coins anew.</summary>
    [AddsTo(Shared.LevelUp)]
    void TellAnew(Request request)
    {
        server.Desk<Shop>().StartLevelSale(request);
        TellPacks(request);
        server.Desk<TimedPacks>().OfferStarters(request);
        server.Desk<Banners>().TellPacks(request);
    }

    Offer? Due(Request request)
    {
        Player player = request.Player;
        DateTime Made(Offer offer) => player.Get<OffersMade>().When.GetValueOrDefault(offer.Name);

        Offer[] here = Array.FindAll(All, offer => offer.InLobby ? request.Action == Shared.Lobby : request.Spin is { IsQuiet: true });
        if (server.Now < here.Select(Made).Append(player.Account.Created).Max() + s_pause)
            return null;
        return here.Where(offer => player.Account.Level >= offer.Level && server.DateOf(Made(offer)) != server.Today
            && offer.Fits?.Invoke(player) != false).MinBy(Made);
    }
}
