using Server.Machines;
using Server.Players;

namespace Server.Commerce;

/// <summary>The banners beside the lobby's first machine, and the packs that banners and promotions draw from.</summary>
sealed class Banners(GameServer server)
{
    const int Pack = 0, VipClub = 1, Starters = 4, FreeCoins = 6, Piggy = 12;

    [AddsTo(Shared.Lobby)]
    void Tell(Request request)
    {
        Player player = request.Player;
        request.Add("aPurchases").With(Products.Deals.Select(pack => pack.Write("aPurchase", player)));
        (int Type, string Picture, bool Shows)[] banners =
        [
            (FreeCoins, "Shop", server.Desk<Shop>().HasFreeCoins(player)),
            (Starters, "Starter", !player.Get<Shop.Customer>().HasBought),
            (Pack, "Deal", true),
            (Piggy, "Piggy", player.Get<PiggyBank.Pig>().Coins > 0),
            (VipClub, "Vip", true),
        ];
        int? first = server.Desk<Catalogue>().Machines.FirstOrDefault()?.Id;
        request.Add("propagandas").With(banners.Where(banner => banner.Shows).Select((banner, index) => Xml.Element("propaganda",
            ("id", banner.Picture), ("sort", index + 1), ("type", banner.Type), ("image", request.OfferPicture("Banner" + banner.Picture)),
            ("afterLevelId", first), ("piggy", banner.Type == Piggy ? PiggyBank.Describe(player) : null))));
    }
}
