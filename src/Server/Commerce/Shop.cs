using System.Xml.Linq;
using Server.Machines;
using Server.Players;

namespace Server.Commerce;

/// <summary>The shop: packs, boosters, the monthly card, free coins once a day, and a sticker for each purchase.</summary>
sealed class Shop(GameServer server)
{
    const int StickersForThePrize = 4, UnitsForADollar = 50, LevelsToASale = 10;
    const decimal LevelSale = 0.5m;
    static readonly TimeSpan s_saleTime = TimeSpan.FromHours(1), s_stickerTime = TimeSpan.FromDays(7);

    public sealed class Customer
    {
        public DateTime FreeCoins, MonthlyUntil, MonthlyCoins, StickersUntil, SaleUntil;
        public long MonthlyAmount, StickerPrize;
        public int Stickers, SaleLevel;
        public bool HasBought;

        /// <summary>The last sale waits for the lobby, as automatic spins were running.</summary>
        public bool IsSaleOwed;

        /// <summary>The share on top that a window showed last: it holds while the store takes its time.</summary>
        public decimal Sale;

        /// <summary>The same for each pack of an offer, and for what the store has been asked for, whose receipt may come much later.</summary>
        public Dictionary<string, decimal> Offered = [], Asked = [];

        /// <summary>What each sticker adds that came when the set was full: they begin the next one.</summary>
        public List<long> NextStickers = [];
    }

    static long FreeCoinsOf(Player player) => 20 * player.Unit();

    public bool HasFreeCoins(Player player) => player.Get<Customer>().FreeCoins.Date != server.Today;

    [Answers("mall")]
    void Show(Request request)
    {
        Player player = request.Player;
        Customer customer = player.Get<Customer>();
        request.Add("payinfo", ("desc", "COIN SHOP"), ("bg", request.OfferPicture("Sale")), ("extra", ShowSale(player)),
            ("extraTime", server.SecondsUntil(customer.SaleUntil)));
        if (HasFreeCoins(player))
            request.Add("freeCoins", ("value", FreeCoinsOf(player)));
        AddMonthlyCard(request, customer);
        for (int index = 0; index < Products.Packs.Length; index++)
        {
            Product pack = Products.Packs[index];
            request.Root.Add(pack.Write("pay", player, ("index", index + 1), ("pvalue", pack.CoinsFor(player)), ("free", 0)));
        }
        DropOldStickers(customer);
        AddSticker(request, "luckyPay", customer).SetAttributeValue("currentReword", customer.StickerPrize);
        request.Add("propMall").With(Products.BoosterPacks.GroupBy(pack => pack.Boosters[0].Kind).Select(group =>
            Xml.Element("group", ("type", group.Key))
                .With(group.Select((pack, index) => pack.Write("pay", player, ("index", index + 1), ("day", pack.Days))))));
    }

    void AddMonthlyCard(Request request, Customer customer)
    {
        Product card = Products.Find(Products.MonthlyCard)!;
        int left = MonthlyDaysLeft(customer);
        if (left <= 0)
            request.Root.Add(card.Write("monthly", request.Player, ("type", "buy")));
        else
            request.Add("monthly", ("type", "get"), ("canGet", MonthlyDaysDue(customer) > 0 ? "true" : "false"),
                ("coins", customer.MonthlyAmount), ("days", left));
    }

    /// <summary>Days that the card still pays.</summary>
    static int MonthlyDaysLeft(Customer customer) => (customer.MonthlyUntil.Date - customer.MonthlyCoins.Date).Days - 1;

    /// <summary>Those of them that have come: no day is lost on which the player wasn't here.</summary>
    int MonthlyDaysDue(Customer customer) => Math.Min(MonthlyDaysLeft(customer), (server.Today - customer.MonthlyCoins.Date).Days);

    XElement AddSticker(Request request, string name, Customer customer) => request.Add(name,
        ("num", customer.Stickers),
        ("leftTime", customer.Stickers == 0 ? 0 : server.SecondsUntil(customer.StickersUntil)),
        ("status", customer.Stickers >= StickersForThePrize ? 1 : 0));

    void DropOldStickers(Customer customer)
    {
        if (customer.StickersUntil < server.Now && customer.Stickers < StickersForThePrize)
            (customer.Stickers, customer.StickerPrize) = (0, 0);
    }

    /// <summary>A purchase went through. Boosters bring no coins, but add as much to the prize as the smallest pack would for their price.</summary>
    public void Reward(Request request, Product product, long coins)
    {
        Customer customer = request.Player.Get<Customer>();
        customer.HasBought |= product.IsPack;
        DropOldStickers(customer);
        customer.NextStickers.Add(Math.Max(coins, (long)(UnitsForADollar * product.Price) * request.Player.Unit()) / 10);
        if (customer.Stickers < StickersForThePrize)
            TakeStickers(customer);
        AddSticker(request, "luckyPay", customer);
        request.Element("gainProp");        // the game shows the sticker only among gains
    }

    /// <summary>Puts those that wait into the set, as many as it has room for.</summary>
    void TakeStickers(Customer customer)
    {
        List<long> next = customer.NextStickers[..Math.Min(customer.NextStickers.Count, StickersForThePrize - customer.Stickers)];
        customer.NextStickers.RemoveRange(0, next.Count);
        customer.Stickers += next.Count;
        customer.StickerPrize += next.Sum();
        customer.StickersUntil = server.Now + s_stickerTime;
    }

    /// <returns>The first day's coins, which come with the purchase, and what an older card still owes.</returns>
    public long StartMonthlyCard(Player player, Product card)
    {
        Customer customer = player.Get<Customer>();
        long owed = Math.Max(0, MonthlyDaysLeft(customer)) * customer.MonthlyAmount;
        (customer.MonthlyUntil, customer.MonthlyCoins) = (server.Today.AddDays(card.Days), server.Today);
        customer.MonthlyAmount = card.CoinsFor(player);
        return customer.MonthlyAmount + owed;
    }

    [Answers("getMallFreeCoins")]
    void GiveFreeCoins(Request request)
    {
        bool isDue = HasFreeCoins(request.Player);
        request.Player.Get<Customer>().FreeCoins = server.Today;
        Give(request, isDue, FreeCoinsOf(request.Player));
    }

    [Answers("getMonthlyCoins")]
    void GiveMonthlyCoins(Request request)
    {
        Customer customer = request.Player.Get<Customer>();
        int days = Math.Max(0, MonthlyDaysDue(customer));
        customer.MonthlyCoins = customer.MonthlyCoins.AddDays(days);
        Give(request, days > 0, days * customer.MonthlyAmount);
        request.Element("result").SetAttributeValue("days", MonthlyDaysLeft(customer));
    }

    public static void Give(Request request, bool isDue, long coins)
    {
        if (isDue)
            request.Player.Pay(coins, "Shop gifts");
        request.Add("result", ("suc", isDue ? "true" : "false"), ("gold", isDue ? coins : 0), ("plg", request.Player.Account.Coins));
    }

    [Answers("luckySticker")]
    void GiveStickerPrize(Request request)
    {
        Customer customer = request.Player.Get<Customer>();
        if (customer.Stickers < StickersForThePrize)
            throw request.RefuseCollected();
        long prize = customer.StickerPrize;
        request.Player.Pay(prize, "Lucky sticker");
        (customer.Stickers, customer.StickerPrize) = (0, 0);
        TakeStickers(customer);
        AddSticker(request, "result", customer).Set(("bonus", prize), ("currentReword", customer.StickerPrize));
    }

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.MachineSync)]
    void TellFreeCoins(Request request) => request.Add("hasMallFreeCoins", ("value", HasFreeCoins(request.Player) ? "true" : "false"));

    /// <summary>Packs for who can't pay his bet. While free coins wait in the shop he is sent there first.</summary>
    public IEnumerable<XElement> ForEmptyPurse(Player player) =>
    [
        Xml.Element("event", ("flag", HasFreeCoins(player) ? 1 : 2)),
        .. Products.Rescues.Select(pack => Offer("pay", player, pack)),
    ];

    /// <summary>Some levels make the packs bigger for a while.</summary>
    public void StartLevelSale(Request request)
    {
        Customer customer = request.Player.Get<Customer>();
        int level = request.Player.Account.Level;
        if (level % LevelsToASale != 0 || level == customer.SaleLevel)
            return;
        customer.SaleLevel = level;
        customer.IsSaleOwed = request.Player.Get<MachineStates>().InRun;
        if (customer.IsSaleOwed)
            return;
        StartSale(request.Player);
        request.Element("player").SetAttributeValue("mall", LevelSale);
    }

    void StartSale(Player player)
    {
        Customer customer = player.Get<Customer>();
        (customer.SaleUntil, customer.IsSaleOwed) = (server.Now + s_saleTime, false);
        player.Get<Offers.OffersMade>().Asked = server.Now;
    }

    /// <summary>The one that has waited for the lobby.</summary>
    public void StartOwedSale(Request request)
    {
        StartSale(request.Player);
        request.Add("levelSale", ("mall", LevelSale), ("left", server.SecondsUntil(request.Player.Get<Customer>().SaleUntil)));
    }

    /// <summary>The share that the shop's packs have on top: one more than the level's news say, as the game words them.</summary>
    public decimal SaleFor(Player player) => player.Get<Customer>().SaleUntil > server.Now ? LevelSale + 1 : 0;

    /// <summary>The same for a window that names the packs' coins.</summary>
    public decimal ShowSale(Player player) => player.Get<Customer>().Sale = SaleFor(player);

    /// <summary>A pack as an offer describes it.</summary>
    public XElement Offer(string name, Player player, Product pack) => pack.Write(name, player, ("value", CoinsOf(player, pack)));

    /// <summary>The coins that an offer names: the sale holds for it, too.</summary>
    public long CoinsOf(Player player, Product pack)
    {
        decimal sale = player.Get<Customer>().Offered[pack.Pid] = SaleFor(player);
        return (long)(pack.CoinsFor(player) * (1 + sale));
    }

    /// <summary>The share on top that a purchase pays: what runs, or what a window has named.</summary>
    public decimal SaleOf(Player player, Product product)
    {
        Customer customer = player.Get<Customer>();
        decimal named = Products.Packs.Contains(product) ? customer.Sale : customer.Offered.GetValueOrDefault(product.Pid);
        return product.IsPack ? Math.Max(SaleFor(player), named) : 0;
    }
}
