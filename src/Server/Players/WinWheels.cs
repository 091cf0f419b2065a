namespace Server.Players;

/// <summary>
/// After some big wins a video or one of two wheels is on offer that makes more of the win. The next spin or the
/// lobby ends the offer: what has been turned is paid then, and bought spins that are left wait for the next one.
/// </summary>
sealed class WinWheels(GameServer server)
{
    const int BigWin = 15, SpinsBetween = 150, MostSpins = 10, Slots = 3;

    /// <summary>A spin may ask for an offer by these names.</summary>
    const string LuckyWheel = "lucky-wheel", MultiplierWheel = "multiplier-wheel", Video = "win-video";

    /// <summary>What can be asked for with any spin.</summary>
    public static readonly string[] Names = [LuckyWheel, MultiplierWheel, Video];

    static readonly decimal[] s_lucky = [1.5m, 3, 2, 5, 1.5m, 4, 2.5m, 10, 2];
    static readonly decimal[] s_multipliers = [1.5m, 2, 2.5m, 3, 1.5m, 5, 2, 2.5m, 1.5m, 4];
    static readonly decimal[] s_gold = [2, 3, 2, 5, 2, 4, 3, 10, 2, 3];

    public sealed class Offer
    {
        /// <summary>The win to be multiplied; 0 for none.</summary>
        public long Lucky, Base;

        /// <summary>What has been paid of it already: the wheel's coins take its place.</summary>
        public long Replaced;

        public decimal Multiplier;
        public int Bought, Used, Filled, Gold;

        /// <summary>Since the last offer.</summary>
        public int Spins;
    }

    [AddsTo(Shared.Spin)]
    void Propose(Request request)
    {
        Offer offer = request.Player.Get<Offer>();
        Pay(request.Player);
        offer.Lucky = offer.Replaced = 0;
        if (request.Spin is not { } spin)
            return;
        long stake = spin.IsFree ? spin.Unit : spin.Bet;
        string asked = request.Order();
        bool isAsked = Names.Contains(asked);
        long win = isAsked ? Math.Max(spin.Win, stake) : spin.IsFree ? spin.RoundWin : spin.Win;
        if (!isAsked && (++offer.Spins < SpinsBetween || spin.IsAutomatic || spin.GoesOn || win == 0 || win < BigWin * stake || spin.HasJackpot))
            return;
        offer.Spins = 0;
        long paid = isAsked ? spin.Win : win;
        if (isAsked ? asked == Video : server.Random.Next(3) == 0 || win < LeastForMoney(request.Player))
            request.Add("lucky", ("type", "ad"));
        else if (isAsked ? asked == LuckyWheel : spin.IsFree || server.Random.Next(2) == 0)
        {
            (offer.Lucky, offer.Replaced) = (win, paid);
            request.Add("lucky", ("changeScene", "false"), ("type", spin.IsFree ? "freespin" : "win"), ("pop", isAsked ? 1 : 0),
                ("value", win), ("wheel", string.Join(',', s_lucky)),
                ("pid", Commerce.Products.LuckyWheel), ("price", Commerce.Products.Find(Commerce.Products.LuckyWheel)!.Price), ("vippo", 30));
        }
        else
        {
            (offer.Base, offer.Replaced, offer.Multiplier, offer.Used, offer.Filled, offer.Gold) = (win, paid, 1, 0, 0, 0);
            Tell(request);
        }
    }

    /// <summary>The win that a wheel needs to bring more than the shop's packs: one that is big at the usual bet, too.</summary>
    decimal LeastForMoney(Player player) =>
        BigWin * player.UsualStake() * (1 + server.Desk<Commerce.Shop>().SaleFor(player)) * (decimal)Vip.Grown(player.Account, level => level.Purchase);

    [AddsTo(Shared.Lobby)]
    void Settle(Request request) => Pay(request.Player);

    static void Tell(Request request)
    {
        Offer offer = request.Player.Get<Offer>();
        if (offer.Base > 0)
            request.Add("multiplier", ("base", offer.Base), ("m", offer.Multiplier),
                ("value", string.Join(',', s_multipliers)), ("goldValue", string.Join(',', s_gold)),
                ("pid", Commerce.Products.MultiplierSpin), ("price", Commerce.Products.Find(Commerce.Products.MultiplierSpin)!.Price),
                ("collect", $"{offer.Filled}_{Slots}"), ("maxCount", MostSpins), ("buyCount", offer.Bought), ("spinCount", offer.Used),
                ("goldSpinCount", offer.Gold));
    }

    [AddsTo("winMultiplyPay")]
    void TellAfterPurchase(Request request) => Tell(request);

    /// <summary>A spin more; when no win is on offer, it is kept for the next one.</summary>
    public static Commerce.Purchases.Grant BuySpin(Player player)
    {
        player.Get<Offer>().Bought++;
        return new();
    }

    /// <summary>Type 1 is the gold wheel, which turns once when all slots are filled.</summary>
    [Answers("winMultiplySpin")]
    void Spin(Request request)
    {
        Offer offer = request.Player.Get<Offer>();
        bool isGold = request.Number("type") == 1;
        if (offer.Base > 0 && (isGold ? offer.Filled == Slots && offer.Gold == 0 : offer.Bought > offer.Used))
        {
            int index = isGold ? server.Random.Next(s_gold.Length) : Turn(offer);
            if (isGold)
            {
                offer.Gold = 1;
                offer.Multiplier *= s_gold[index];
            }
            request.Add("result", ("type", isGold ? 1 : 0), ("index", index));
        }
        Tell(request);
    }

    int Turn(Offer offer)
    {
        int index = server.Random.Next(s_multipliers.Length);
        offer.Used++;
        offer.Filled = Math.Min(Slots, offer.Filled + 1);
        offer.Multiplier = offer.Used == 1 ? s_multipliers[index] : offer.Multiplier + s_multipliers[index];
        return index;
    }

    [Answers("getWinMultiplyBonus")]
    void Collect(Request request)
    {
        Pay(request.Player);
        request.Add("result", ("plg", request.Player.Account.Coins));
    }

    static void Pay(Player player)
    {
        Offer offer = player.Get<Offer>();
        if (offer.Used > 0)
            player.Pay((long)(offer.Base * offer.Multiplier) - offer.Replaced, "Win wheels");
        (offer.Base, offer.Bought, offer.Used) = (0, Math.Max(0, offer.Bought - offer.Used), 0);
    }

    public Commerce.Purchases.Grant SpinLucky(Player player)
    {
        Offer offer = player.Get<Offer>();
        int index = server.Random.Next(s_lucky.Length);
        long win = 50 * player.Unit();      // a receipt that comes late still pays
        if (offer.Lucky > 0)
        {
            win = offer.Lucky;
            player.Pay(-Math.Min(offer.Replaced, player.Account.Coins), "Purchases");
            offer.Lucky = offer.Replaced = 0;
        }
        return new() { Coins = (long)(win * s_lucky[index]), Index = index };
    }
}
