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

    public string ShopMonthBuy_canGet = "false", ShopMonthBuy_pid = "";
    public long ShopMonthBuy_value, ShopMonthBuy_vippo;
    public float ShopMonthBuy_price;
    public long ShopMonthBuy_coins;

    /// <summary>Free coins in the shop; the window clears them once collected.</summary>
    public string? V_ShopCoins = "";

    public string hasCollectCoins = "false";

    /// <summary>Extra share of every pack.</summary>
    public float V_ShopInfoExtra;

    public string? V_BuyEffect;
    public LuckySticker luckySticker = new();
    public Premiummall premiummall = new();

    public int V_ShopItemNum => m_ShopInfo.Count;

    public ShopItem? F_GetItemByIndex(int index) => null;

    public void F_GetShopInfo() { }

    public void ShopInfo_CallBack(string xml, XmlDocument? doc) { }
}
