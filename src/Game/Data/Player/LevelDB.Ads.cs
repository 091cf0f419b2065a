using System.Xml;

namespace Game.Data.Player;

public partial class LevelDB
{
    /// <summary>The offer to buy the ads away.</summary>
    public class SkipAds
    {
        public int more;
        public string pid = "";
        public long value;
        public int vippo;
        public float price;
        public List<PropDetail> propDetails = [];
    }

    /// <summary>Another game that is promoted.</summary>
    public class Video777
    {
        public string m_Url777 = "";
    }

    public SkipAds? m_SkipAds;
    public Video777 m_Video777 = new();
    public string[]? interstitialArr;
    public string beforegameAd = "false";
    public bool m_IFAd;
    public string m_AdCoins = "", m_ifRebate = "";

    /// <summary>The ad networks in the server's order, each followed by its parameters.</summary>
    public List<string> m_advertiser = [];

    /// <summary>A video ad is ready, so windows may offer one.</summary>
    public bool HasFirstNoOffersYesAD;

    /// <summary>The amount that a doubling video would pay twice.</summary>
    public long V_AdCoins2;

    public Video777 V_Video777 => m_Video777;
    public bool V_IFAd { get => m_IFAd; set => m_IFAd = value; }
    public string V_AdCoins { get => m_AdCoins; set => m_AdCoins = value; }
    public string V_ifRebate { get => m_ifRebate; set => m_ifRebate = value; }

    public void F_GetVideo777Info() { }

    public void F_GetGoogleBag(string packId) { }

    public void F_GetGoogleCoins(string packId) { }

    public void F_GetVideo777Bag(string packId) { }

    public void F_GetPropPurchase(int prop) { }

    public void Video777_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void RefreshAdData(XmlDocument document, bool sendEvent) { }

    public void GoogleCoins_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void PropPurchaseInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
