namespace Server.Commerce;

/// <summary>The packs for a first purchase, and the special one; they have buttons of their own while their time lasts.</summary>
sealed class TimedPacks(GameServer server)
{
    static readonly TimeSpan s_time = TimeSpan.FromMinutes(20);

    public sealed class PackTimes
    {
        public DateTime FirstUntil, SpecialUntil;

        /// <summary>The game hasn't been asked to show the special pack yet.</summary>
        public bool IsNews;
    }

    public void StartFirstBuy(Request request) => request.Player.Get<PackTimes>().FirstUntil = server.Now + s_time;

    public void StartSpecial(Request request)
    {
        PackTimes open = request.Player.Get<PackTimes>();
        (open.SpecialUntil, open.IsNews) = (server.Now + s_time, true);
    }

    /// <summary>The special pack is sold once.</summary>
    public static void Sell(Player player, Product product)
    {
        if (product == Products.Special)
            player.Get<PackTimes>().SpecialUntil = default;
    }

    /// <summary>The game ends an offer that one of these replies leaves out.</summary>
    [AddsTo(Purchases.Shop)]
    public void Tell(Request request)
    {
        Player player = request.Player;
        PackTimes open = player.Get<PackTimes>();
        if (open.FirstUntil > server.Now && !player.Get<Shop.Customer>().HasBought)
            request.Root.Add(server.Desk<Shop>().Offer("first", player, Products.FirstBuy).Set(("remainder", server.SecondsUntil(open.FirstUntil))));
        if (open.SpecialUntil <= server.Now)
            return;
        request.Root.Add(Products.Special.Write("specialmall", player,
            ("coins", server.Desk<Shop>().CoinsOf(player, Products.Special)), ("left", server.SecondsUntil(open.SpecialUntil)),
            ("pop", request.Action == Shared.LevelUp ? null : open.IsNews ? 1 : 0),
            ("bg", request.OfferPicture("Special")), ("btn", request.OfferPicture("Price")), ("btnp", OfferArt.Button), ("closep", OfferArt.Cross),
            ("p1", "0,0,0,-59"), ("p2", "0,0,0,-172"), ("p3", "0,0,150,60,-12")));
        open.IsNews = false;
    }

    [AddsTo(Shared.Handshake)]
    public void OfferStarters(Request request)
    {
        if (request.Player.Get<Shop.Customer>().HasBought)
            return;
        // games keep this picture by the id
        request.Add("firstPurchase", ("id", request.Versions.GetValueOrDefault(OfferArt.Module)), ("firstBg", request.OfferPicture("Starter")));
        request.Root.Add(Products.Starters.Select(pack => server.Desk<Shop>().Offer("firstPay", request.Player, pack)));
    }
}
