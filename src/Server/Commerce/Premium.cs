using System.Xml.Linq;
using Server.Players;

namespace Server.Commerce;

/// <summary>Premium passes: one at a time pays its coins on each day that the player comes, until it has paid for all its days.</summary>
sealed class Premium(GameServer server)
{
    public sealed class PremiumPass
    {
        public long Coins;
        public int Days, DaysPaid;
        public DateTime LastPaid;
    }

    static int DaysLeft(Player player)
    {
        PremiumPass pass = player.Get<PremiumPass>();
        return pass.Days - pass.DaysPaid;
    }

    public static bool Runs(Player player) => DaysLeft(player) > 0;

    /// <summary>The first day is paid at once, and told like all others. What an older pass still owes isn't lost.</summary>
    public Purchases.Grant Start(Request request, Product product)
    {
        PremiumPass pass = request.Player.Get<PremiumPass>();
        long owed = (pass.Days - pass.DaysPaid) * pass.Coins;
        (pass.Coins, pass.Days, pass.DaysPaid) = (product.CoinsFor(request.Player), product.Days, 0);
        Pay(request, pass, pass.Coins + owed);
        return new();
    }

    [AddsTo(Shared.Lobby)]
    void PayToday(Request request)
    {
        PremiumPass pass = request.Player.Get<PremiumPass>();
        if (Runs(request.Player) && pass.LastPaid.Date != server.Today)
            Pay(request, pass, pass.Coins);
    }

    void Pay(Request request, PremiumPass pass, long coins)
    {
        pass.LastPaid = server.Today;
        request.Player.Pay(coins, "Premium pass");
        request.Add("premiumbonus", ("coins", coins), ("days", ++pass.DaysPaid));
    }

    public static void Offer(Request request) => request.Add("premiuact").Add(Write(Products.Passes[1], request.Player));

    static XElement Write(Product pass, Player player) => pass.Write("premium", player, ("days", pass.Days));

    [AddsTo("mall")]
    void List(Request request) => request.Add("premiummall", ("available", Runs(request.Player) ? 1 : 0), ("left", DaysLeft(request.Player)))
        .With(Products.Passes.Select(pass => Write(pass, request.Player)));
}
