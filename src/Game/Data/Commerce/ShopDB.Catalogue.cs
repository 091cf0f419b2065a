/*
 * Holds the shop's catalogue and fills it from the reply to the "mall" request. F_GetShopInfo
 * posts it; ShopInfo_CallBack copies the reply into the fields, passes it to Boosters as well, and
 * then sends ShopOk. What a reply leaves out is treated in two ways: packs and the monthly card
 * are emptied, while free coins, stickers and premium items keep their last values.
 */
using System.Xml;

namespace Game.Data.Commerce;

public partial class ShopDB
{
    public class ShopItem
    {
        public int index;
        public string Pid = "";
        public long GoldNum;
        public string freeBet = "";

        /// <summary>Coins that the pack gives.</summary>
        public long GiveNum;

        /// <summary>
        /// NeedMoney is text for display with the currency sign already in front: a price of 4.99
        /// is kept as "$4.99".
        /// </summary>
        public string NeedMoney = "", AddVipExp = "";
        public List<PropDetail> payProps = [];
    }

    public class PremiummallItem
    {
        public string pid = "";
        public long value;
        public float price;
        public int days;
        public List<PropDetail> props = [];
    }

    public class Premiummall
    {
        /// <summary>1 locks the items.</summary>
        public byte available;

        /// <summary>That the running pass still pays for.</summary>
        public int daysLeft;

        public List<PremiummallItem> items = [];
    }

    public class LuckySticker
    {
        public int num;
        public float leftTime;

        /// <summary>1 while the reward can be collected.</summary>
        public int status;

        public long currentReward;
    }

    /// <summary>The coin packs by their index from 1.</summary>
    public Dictionary<int, ShopItem> m_ShopInfo = [];

    public string V_ShopDesc = "", V_ShopBGPic = "";

    /// <summary>The monthly card: "buy", "get" once bought, "false" for none.</summary>
    public string ShopMonthBuy_type = "false";

    /// <summary>
    /// Which of these fields are filled depends on ShopMonthBuy_type: pid, value, vippo and price
    /// for "buy"; canGet, coins and days for "get".
    /// </summary>
    public string ShopMonthBuy_canGet = "false", ShopMonthBuy_pid = "";
    public long ShopMonthBuy_value, ShopMonthBuy_vippo;
    public float ShopMonthBuy_price;
    public long ShopMonthBuy_coins;

    /// <summary>Days that the player's card still pays.</summary>
    public int ShopMonthBuy_days;

    /// <summary>Free coins in the shop; the window clears them once collected.</summary>
    public string? V_ShopCoins = "";

    public string hasCollectCoins = "false";

    /// <summary>Extra share of every pack.</summary>
    public float V_ShopInfoExtra;

    /// <summary>Seconds until that ends; 0 when the server hasn't told.</summary>
    public float ExtraLeft;

    public string? V_BuyEffect;
    public LuckySticker luckySticker = new();
    public Premiummall premiummall = new();

    public int V_ShopItemNum => m_ShopInfo.Count;

    /// <summary>
    /// The index is the one the server gave the pack, not its position in the reply.
    /// </summary>
    public ShopItem? F_GetItemByIndex(int index) => m_ShopInfo.Find(index, "无法查到商品信息，序号为：" + index);

    /// <summary>After a level-up the request names the offer that came with it.</summary>
    public void F_GetShopInfo()
    {
        if (Player.V_LevelShop is { } offer)
            Post("mall", ShopInfo_CallBack, ("more", offer));
        else
            Post("mall", ShopInfo_CallBack);
        // Cleared once the request is posted, so the offer is named in one request and later ones
        // go without it until it is set again.
        Player.V_LevelShop = null;
    }

    /// <summary>A failed request empties the shop, and the window that waits still hears of it.</summary>
    public void ShopInfo_CallBack(string xml, XmlDocument? doc)
    {
        Open(xml, doc, out Reply root);
        // Without a payinfo element the texts, background and extra share stay as they were; with
        // several, each overwrites the one before.
        foreach (Reply header in root.All("payinfo"))
            TakeHeader(header);
        V_ShopCoins = root["freeCoins"].Text("value", V_ShopCoins);
        TakeMonthlyCard(root["monthly"]);
        m_ShopInfo.Clear();
        // The first pack with an index wins: if two carry index 3, the second is logged and
        // dropped.
        foreach (Reply pack in root.All("pay"))
            if (!m_ShopInfo.TryAdd(pack.Int("index"), ReadPack(pack)))
                Log.Error("商城有重复序号的信息，序号为：" + pack.Int("index"));
        if (root["luckyPay"] is { Exists: true } lucky)
            TakeStickers(lucky);
        if (root["premiummall"] is { Exists: true } premium)
        {
            premiummall.available = (byte)premium.Int("available");
            premiummall.daysLeft = premium.Int("left");
            premiummall.items = [.. premium.All("premium").Select(ReadPremiumItem)];
        }
        // Boosters must take their part before ShopOk is sent, so that listeners find both stores
        // up to date.
        Boosters.PropInfo_FromShop_CallBack(xml, doc);
        Send(EM_GAMEEVENT.ShopOk);
    }

    /// <summary>
    /// Replaces the whole object, so a reference taken earlier keeps the old values. The key
    /// "currentReword" is spelled as the reply has it and must stay so.
    /// </summary>
    public void TakeStickers(Reply stickers) => luckySticker = new()
    {
        num = stickers.Int("num"),
        leftTime = stickers.Float("leftTime"),
        status = stickers.Int("status"),
        currentReward = stickers.Long("currentReword"),
    };

    void TakeHeader(Reply header)
    {
        V_ShopDesc = header.Text("desc");
        // The background made for the screen's orientation comes first, with the common "bg" as
        // the fallback.
        V_ShopBGPic = header.Text(FunctionUtil.IsVerticalVersion() ? "nvbg" : "nbg", header.Text("bg"));
        V_BuyEffect = header.Text("special");
        // An absent "extra" keeps the last share, but the time left is read afresh from each
        // header.
        V_ShopInfoExtra = header.Float("extra", V_ShopInfoExtra);
        ExtraLeft = header.Float("extraTime");
    }

    void TakeMonthlyCard(Reply card)
    {
        ShopMonthBuy_type = card.Text("type", "false");
        // An absent card passes this check with type "false" and has its fields reset below. A
        // card of an unknown type changes nothing but the type.
        if (card.Exists && ShopMonthBuy_type is not ("buy" or "get"))
            return;
        // Each state clears the other's fields. A "get" card with 12 days sets days to 12 and
        // empties pid, value, vippo and price, so no stale offer outlives the purchase.
        bool canBuy = ShopMonthBuy_type == "buy", bought = ShopMonthBuy_type == "get";
        ShopMonthBuy_canGet = bought ? card.Text("canGet", "false") : "false";
        ShopMonthBuy_coins = bought ? card.Long("coins") : 0;
        ShopMonthBuy_days = bought ? card.Int("days") : 0;
        ShopMonthBuy_pid = canBuy ? card.Text("pid") : "";
        ShopMonthBuy_value = canBuy ? card.Long("value") : 0;
        ShopMonthBuy_vippo = canBuy ? card.Long("vippo") : 0;
        ShopMonthBuy_price = canBuy ? card.Float("price") : 0;
    }

    static ShopItem ReadPack(Reply pack) => new()
    {
        index = pack.Int("index"),
        Pid = pack.Text("pid"),
        NeedMoney = "$" + pack.Text("price"),
        GoldNum = pack.Long("value"),
        freeBet = pack.Text("free"),
        GiveNum = pack.Long("pvalue"),
        AddVipExp = pack.Text("vippo"),
        payProps = PropDetail.ReadAll(pack),
    };

    static PremiummallItem ReadPremiumItem(Reply item) => new()
    {
        pid = item.Text("pid"),
        value = item.Long("value"),
        price = item.Float("price"),
        days = item.Int("days"),
        props = PropDetail.ReadAll(item, "leftTime"),
    };
}
