/*
 * Writes the packs on sale and the banners into a reply. Tell calls TellPacks first, then picks
 * the banners that apply to the player and sets each behind a machine of the main hall that
 * FindPlace chooses.
 */
using Server.Machines;
using Server.Players;

namespace Server.Commerce;

/// <summary>The banners between the lobby's machines, and the packs that banners and promotions sell.</summary>
sealed class Banners(GameServer server)
{
    const int Pack = 0, VipClub = 1, Starters = 4, FreeCoins = 6, FanPage = 10, Invitation = 11, Piggy = 12;

    /// <summary>How many machines of the main hall stand before each place for banners, at least: none parts two tiles of a column.</summary>
    static readonly int[] s_places = [1, 11];

    public void TellPacks(Request request) =>
        request.Add("aPurchases").With(Products.Deals.Select(pack => server.Desk<Shop>().Offer("aPurchase", request.Player, pack)));

    public void Tell(Request request)
    {
        Player player = request.Player;
        TellPacks(request);
        (int Type, string Picture, int Place, bool Shows)[] banners =
        [
            (FreeCoins, "Shop", 0, server.Desk<Shop>().HasFreeCoins(player)),
            (Starters, "Starter", 0, !player.Get<Shop.Customer>().HasBought),
            (Pack, "Deal", 0, true),
            (Piggy, "Piggy", 0, player.Get<PiggyBank.Pig>().Coins > 0),
            (VipClub, "Vip", 1, true),
            (Invitation, "Invite", 1, true),
            (FanPage, "Fans", 1, true),
        ];
        // Both places are searched in this one arrangement, so the machines named match its order.
        List<Machine> hall = server.Desk<Catalogue>().Arrange(0);
        // Hidden banners are left out before counting, so the sort numbers run from 1 without
        // gaps.
        request.Add("propagandas").With(banners.Where(banner => banner.Shows).Select((banner, index) => Xml.Element("propaganda",
            ("id", banner.Picture), ("sort", index + 1), ("type", banner.Type), ("image", request.OfferPicture("Banner" + banner.Picture)),
            ("value", banner.Type == FanPage ? $"http://{request.Host}/fans" : null),
            ("afterLevelId", FindPlace(hall, s_places[banner.Place])?.Id),
            ("piggy", banner.Type == Piggy ? server.Desk<PiggyBank>().Describe(player) : null))));
    }

    /// <summary>
    /// Machines without a tile stand two to a column, so their count up to the place must be even.
    /// If a hall begins with two of them, a search from 1 skips the first (count 1) and returns the
    /// second (count 2). Null when no machine fits.
    /// </summary>
    static Machine? FindPlace(List<Machine> hall, int before) =>
        hall.Where((_, index) => index >= before - 1 && hall.Take(index + 1).Count(machine => machine.Tile is null) % 2 == 0).FirstOrDefault();
}
