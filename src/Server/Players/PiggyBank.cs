namespace Server.Players;

/// <summary>A share of every stake goes into the pig. Who buys it gets it all.</summary>
sealed class PiggyBank(GameServer server)
{
    public const string Pid = "piggy.bank";

    public sealed class Pig
    {
        public long Coins;

        /// <summary>What its promotion made of it when it was last shown: that holds while the store takes its time.</summary>
        public int Shown;
    }

    [AddsTo(Shared.Spin)]
    void Feed(Request request)
    {
        if (request.Spin is { } spin)
            request.Player.Get<Pig>().Coins += spin.Bet / (server.Desk<Commerce.Boosters>().Runs(request.Player, Commerce.Booster.SuperPiggy) ? 10 : 20);
    }

    [Answers("getPiggyInfo")]
    void Show(Request request)
    {
        Commerce.Product product = Commerce.Products.Find(Pid)!;
        int factor = request.Player.Get<Pig>().Shown = Factor(request.Player);
        request.Add("piggy", ("pid", Pid), ("price", product.Price), ("coins", Content(request.Player)), ("multiply", factor > 1 ? factor : 0))
            .With(product.WriteBoosters());
    }

    /// <summary>While its promotion runs, the pig pays more than it holds.</summary>
    int Factor(Player player) => server.Desk<Commerce.Promotions>().Factor(player, Commerce.Promotions.Piggy);

    static long Content(Player player) => 160 * player.Unit() + player.Get<Pig>().Coins;

    /// <summary>What it pays who breaks it now.</summary>
    public long Payout(Player player) => Content(player) * Factor(player);

    /// <summary>For offers: product, price, what stakes have put in, all that it pays, VIP points.</summary>
    public string Describe(Player player)
    {
        Commerce.Product product = Commerce.Products.Find(Pid)!;
        return $"{Pid}_{product.Price}_{player.Get<Pig>().Coins}_{Payout(player)}_{product.VipPoints}";
    }

    /// <summary>Empties it into the player's hands.</summary>
    public long Break(Player player)
    {
        Pig pig = player.Get<Pig>();
        long coins = Content(player) * Math.Max(Factor(player), pig.Shown);
        (pig.Coins, pig.Shown) = (0, 0);
        return coins;
    }
}
