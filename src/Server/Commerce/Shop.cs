using System.Xml.Linq;
using Server.Players;

namespace Server.Commerce;

/// <summary>The shop: packs, boosters, the monthly card, free coins once a day, and a sticker for each purchase.</summary>
sealed class Shop(GameServer server)
{
    const int StickersForThePrize = 4;
    static readonly TimeSpan s_firstBuyTime = TimeSpan.FromDays(2), s_stickerTime = TimeSpan.FromDays(7);

    public sealed class Customer
    {
        public DateTime FreeCoins, MonthlyUntil, MonthlyCoins, StickersUntil;
        public long MonthlyAmount, StickerPrize;
        public int Stickers;
        public bool HasBought;
    }

    static long FreeCoinsOf(Player player) => 5 * player.Unit();

    bool HasFreeCoins(Player player) => player.Get<Customer>().FreeCoins.Date != server.Now.Date;

    [Answers("mall")]
    void Show(Request request)
    {
        Player player = request.Player;
        Customer customer = player.Get<Customer>();
        request.Add("payinfo", ("desc", "COINS"), ("bg", ""), ("extra", 0));
        if (HasFreeCoins(player))
            request.Add("freeCoins", ("value", FreeCoinsOf(player)));
        AddMonthlyCard(request, customer);
        for (int index = 0; index < Products.Packs.Length; index++)
        {
            Product pack = Products.Packs[index];
            request.Add("pay", ("index", index + 1), ("pid", pack.Pid), ("price", pack.Price), ("value", pack.CoinsFor(player)),
                ("pvalue", pack.CoinsFor(player)), ("free", 0), ("vippo", pack.VipPoints)).With(pack.Boosters.Select(booster => booster.Write("time")));
        }
        AddSticker(request, customer).SetAttributeValue("currentReword", customer.StickerPrize);
        request.Add("propMall").With(Products.BoosterPacks.GroupBy(pack => pack.Boosters[0].Kind).Select(group =>
            Xml.Element("group", ("type", group.Key)).With(group.Select((pack, index) => Xml.Element("pay",
                ("index", index + 1), ("pid", pack.Pid), ("day", pack.Days), ("vippo", pack.VipPoints), ("price", pack.Price))
                .With(pack.Boosters.Select(booster => booster.Write("time")))))));
    }

    void AddMonthlyCard(Request request, Customer customer)
    {
        Product card = Products.Find(Products.MonthlyCard)!;
        if (customer.MonthlyUntil <= server.Now)
            request.Add("monthly", ("type", "buy"), ("pid", card.Pid), ("value", card.CoinsFor(request.Player)), ("vippo", card.VipPoints), ("price", card.Price));
        else
            request.Add("monthly", ("type", "get"), ("canGet", customer.MonthlyCoins.Date != server.Now.Date ? "true" : "false"), ("coins", customer.MonthlyAmount));
    }

    XElement AddSticker(Request request, Customer customer) => request.Add("luckyPay",
        ("num", customer.Stickers),
        ("leftTime", customer.Stickers == 0 ? 0 : server.SecondsUntil(customer.StickersUntil)),
        ("status", customer.Stickers >= StickersForThePrize ? 1 : 0));

    /// <summary>A purchase of coins went through.</summary>
    public void Reward(Request request, long coins)
    {
        Customer customer = request.Player.Get<Customer>();
        customer.HasBought = true;
        if (customer.StickersUntil < server.Now && customer.Stickers < StickersForThePrize)
            (customer.Stickers, customer.StickerPrize) = (0, 0);
        customer.StickersUntil = server.Now + s_stickerTime;
        customer.Stickers = Math.Min(StickersForThePrize, customer.Stickers + 1);
        customer.StickerPrize += coins / 10;
        AddSticker(request, customer);
    }

    public void StartMonthlyCard(Player player, Product card)
    {
        Customer customer = player.Get<Customer>();
        customer.MonthlyUntil = server.Now.AddDays(card.Days);
        customer.MonthlyAmount = card.CoinsFor(player);
    }

    // ---------------------------------------------------------------- what the shop gives away

    [Answers("getMallFreeCoins")]
    void GiveFreeCoins(Request request)
    {
        bool isDue = HasFreeCoins(request.Player);
        request.Player.Get<Customer>().FreeCoins = server.Now;
        Give(request, isDue, FreeCoinsOf(request.Player));
    }

    [Answers("getMonthlyCoins")]
    void GiveMonthlyCoins(Request request)
    {
        Customer customer = request.Player.Get<Customer>();
        bool isDue = customer.MonthlyUntil > server.Now && customer.MonthlyCoins.Date != server.Now.Date;
        customer.MonthlyCoins = server.Now;
        Give(request, isDue, customer.MonthlyAmount);
    }

    static void Give(Request request, bool isDue, long coins)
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
            throw request.Refuse(50002);
        request.Player.Pay(customer.StickerPrize, "Lucky sticker");
        request.Add("result", ("bonus", customer.StickerPrize));
        (customer.Stickers, customer.StickerPrize) = (0, 0);
    }

    // ---------------------------------------------------------------- offers on the way

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.MachineSync)]
    void TellFreeCoins(Request request) => request.Add("hasMallFreeCoins", ("value", HasFreeCoins(request.Player) ? "true" : "false"));

    [AddsTo(Shared.Lobby)]
    void OfferFirstBuy(Request request)
    {
        Product offer = Products.Find(Products.FirstBuy)!;
        DateTime end = request.Player.Account.Created + s_firstBuyTime;
        if (!request.Player.Get<Customer>().HasBought && end > server.Now)
            request.Add("first", ("pid", offer.Pid), ("value", offer.CoinsFor(request.Player)), ("vippo", offer.VipPoints),
                ("price", offer.Price), ("remainder", server.SecondsUntil(end)), ("more", 2));
    }
}
