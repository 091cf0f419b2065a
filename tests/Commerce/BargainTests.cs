using System.Xml.Linq;
using System.Xml.XPath;
using Game.Net.StandIns;
using Server;
using Server.Commerce;
using Server.Players;
using Tests.Rig;

namespace Tests.Commerce;

/// <summary>What calls itself a bargain against the shop's own packs.</summary>
public sealed class BargainTests : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    readonly GameServer m_server;
    DateTime m_now = new(2026, 7, 1, 12, 0, 0);
    int m_orders;

    public BargainTests()
    {
        m_server = new(new()
        {
            Content = GameRig.Content, Packages = GameRig.Packages, Folder = m_folder, Clock = () => m_now, Random = new(2), TakesOrders = true,
            Key = Seal.Key,
        });
        Ask("getSlotDynamicInfo");
        (Player.Account.Level, Player.Account.Coins) = (12, 1_000_000_000);
    }

    public void Dispose()
    {
        m_server.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }

    Player Player => m_server.Players.Single();

    global::Server.Commerce.Shop.Customer Customer => Player.Get<global::Server.Commerce.Shop.Customer>();

    XElement Ask(string action, params KeyValuePair<string, string>[] fields) =>
        XElement.Parse(m_server.Answer(action, [.. fields, new("uuid", "device"), new("id", "0")]));

    long Buy(Product product, string action = "getPayVerify")
    {
        string receipt = $$"""{"productId":"{{product.Pid}}","orderId":"{{++m_orders}}"}""";
        XElement result = Ask(action, new("status", "0"), new("pid", product.Pid), new("pay", receipt), new("sign", Seal.Of(receipt))).Element("result")!;
        return (long)result.Attribute("gold")!;
    }

    void StartSale(bool runs = true) => Customer.SaleUntil = runs ? m_now.AddHours(1) : default;

    /// <summary>Per dollar, against the largest pack of the shop that costs no more.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void No_offer_gives_less_than_the_shop(bool isFirst, bool inSale)
    {
        StartSale(inSale);
        Product[] offers =
        [
            .. Products.Rescues, .. Products.Starters, .. Products.Deals, Products.FirstBuy, Products.Special, Products.FlashSale, Products.LuckyFind,
            Products.NoAds,
        ];
        Assert.All(offers, offer =>
        {
            Product ofTheShop = Products.Packs.LastOrDefault(pack => pack.Price <= offer.Price, Products.Packs[0]);
            Assert.InRange(ForADollar(offer), ForADollar(ofTheShop), decimal.MaxValue);
        });

        decimal ForADollar(Product product)
        {
            (Customer.HasBought, Player.Account.VipPoints) = (!isFirst, 0);
            return Buy(product) / product.Price;
        }
    }

    [Fact]
    public void What_the_store_has_named_in_a_sale_is_paid_however_late_the_receipt_comes()
    {
        Customer.HasBought = true;
        Product deal = Products.Deals[0];
        StartSale();
        XElement offer = Ask("getSlotDynamicInfo").Element("aPurchases")!.Elements().First();
        Assert.Contains("2,437,500", Ask("getStoreItem", new KeyValuePair<string, string>("pid", deal.Pid)).ToString());

        m_now = m_now.AddDays(1);
        Ask("loading2");
        Ask("getSlotDynamicInfo");
        Assert.Equal((2_437_500, 2_437_500), ((long)offer.Attribute("value")!, Buy(deal)));
        Assert.Equal(975_000, Buy(deal));
    }

    /// <summary>The packs beside the reels stand there while the sale's window does.</summary>
    [Fact]
    public void A_level_that_begins_a_sale_names_all_packs_anew()
    {
        TimedPacks.PackTimes open = Player.Get<TimedPacks.PackTimes>();
        open.FirstUntil = open.SpecialUntil = m_now.AddMinutes(20);
        m_server.Desk<Promotions>().Start(Player, Promotions.FlashSale);
        (Player.Account.Level, Player.Account.Experience) = (19, Levels.Reached(20));
        XElement reply = Ask("getSlotLvlUp");

        (string Place, string Coins, Product Pack)[] offers =
        [
            ("first", "value", Products.FirstBuy), ("specialmall", "coins", Products.Special), ("activities/activity", "coins", Products.FlashSale),
            ("aPurchases/aPurchase", "value", Products.Deals[0]), ("firstPay", "value", Products.Starters[0]),
        ];
        Assert.All(offers, offer =>
            Assert.Equal((long)(2.5m * offer.Pack.CoinsFor(Player)), (long)reply.XPathSelectElement(offer.Place)!.Attribute(offer.Coins)!));
    }

    [Fact]
    public void Only_coins_are_a_first_purchase()
    {
        Player.Get<TimedPacks.PackTimes>().FirstUntil = m_now.AddMinutes(20);
        foreach (Product product in (Product[])[Products.BoosterPacks[0], Products.Passes[0], Products.Find(PiggyBank.Pid)!])
            Buy(product);
        XElement lobby = Ask("getSlotDynamicInfo");
        Assert.Equal((1, 2), (lobby.Elements("first").Count(), lobby.Elements("firstPay").Count()));

        Assert.Equal(750_000, Buy(Products.Packs[0]));
        Assert.Null(Ask("getSlotDynamicInfo").Element("first"));
    }

    [Fact]
    public void Stickers_beyond_a_full_set_begin_the_next_one()
    {
        Customer.HasBought = true;
        for (int i = 0; i < 6; i++)
            Buy(Products.Packs[0]);
        XElement result = Ask("luckySticker").Element("result")!;
        Assert.Equal((150_000, 2, 0, 75_000), ((long)result.Attribute("bonus")!, (int)result.Attribute("num")!, (int)result.Attribute("status")!,
            (long)result.Attribute("currentReword")!));
        Assert.Equal(2, (int)Ask("mall").Element("luckyPay")!.Attribute("num")!);
    }

    /// <summary>A wheel costs money whatever the bet was.</summary>
    [Theory]
    [InlineData(10, false, false)]
    [InlineData(1000, false, true)]
    public void Small_coins_are_offered_a_video_and_no_wheel(int bet, bool inSale, bool hasWheels)
    {
        StartSale(inSale);
        HashSet<string> offered = [];
        for (int spin = 0; spin < 3000; spin++)
        {
            Player.Get<WinWheels.Offer>().Spins = 1000;
            m_now = m_now.AddSeconds(1);
            XElement reply = Ask("spin", new("sid", "1"), new("line", "25"), new("bet", $"{bet}"));
            if (reply.Element("multiplier") != null)
                offered.Add("wheel");
            if (reply.Element("lucky") is { } lucky)
                offered.Add((string)lucky.Attribute("type")! == "ad" ? "video" : "wheel");
        }
        Assert.Equal(hasWheels ? ["video", "wheel"] : ["video"], offered.Order());
    }
}
