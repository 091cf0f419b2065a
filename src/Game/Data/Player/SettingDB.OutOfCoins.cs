using System.Xml;

namespace Game.Data.Player;

/// <summary>What the server offers a player without coins, and where ads may interrupt.</summary>
public partial class SettingDB
{
    public class NotEnoughCoinsInfo
    {
        /// <summary>One entry for each pack in every list: product id, coins, VIP points, price, extra share, boosters.</summary>
        public List<string> info = [], coins = [], points = [], prices = [];
        public List<float> mores = [];
        public int ifShopFirst;
        public bool IfAd;
        public List<List<PropDetail>> propDetailsLs = [];
    }

    public NotEnoughCoinsInfo m_notEnoughCoinsInfo = new();
    public int m_notEnoughCoinId;

    /// <summary>1 opens the shop, 2 the offer box.</summary>
    public int m_ifShopFirst;

    public bool m_IfAd;
    public string m_ifRebate = "";
    public List<string> m_advertiser = [];

    /// <summary>Places where an interstitial is due; each is used up once.</summary>
    public List<string> InterstitialAD = [];

    public bool hasMallFreeCoins;

    public int V_NotEnoughCoinId => m_notEnoughCoinId;
    public int V_IfShopFirst => m_ifShopFirst;
    public bool V_IfAd => m_IfAd;
    public string V_ifRebate => m_ifRebate;

    public void NotEnoughCoinsInfo_CallBack(string xml) { }

    public void Video777_CallBack(string xml) { }

    public NotEnoughCoinsInfo F_GetNotEnoughCoinsByIndex() => m_notEnoughCoinsInfo;

    public void Interstitials_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
