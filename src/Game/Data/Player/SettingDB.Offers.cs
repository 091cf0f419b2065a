using System.Numerics;
using System.Xml;

namespace Game.Data.Player;

/// <summary>Single offers: the random offer, the first buy, the first purchase, and the pack in the inbox.</summary>
public partial class SettingDB
{
    public class ActivityInfo2
    {
        public string Id = "";
        public int index, type;
        public string ActiveImgAdd = "", CloseImgAdd = "", GotoImgAdd = "", GotoUrl = "";

        /// <summary>Places of the buttons and labels: x, y, width, height.</summary>
        public Vector4 CloseInfo, GotoInfo, CoinsInfo, PriceInfo;

        public string Pid = "", Coins = "", Price = "";
        public List<int> ActType = [];
        public List<PropDetail> propDetails = [];
    }

    public class FirstPurchInfo
    {
        public string BG = "", ID = "";
        public List<string> Pid = [], Coins = [], Price = [], vippo = [];
        public List<PropDetail>? propDetails;
    }

    public static ActivityInfo2 m_RActiveInfo = new();

    /// <summary>The random offer was closed before its reply came: drop that reply.</summary>
    public bool StopRandomCallBack;

    /// <summary>Empty while there is no first-buy offer.</summary>
    public string FiristBuy_pid = "";
    public long FirstBuy_value, FirstBuy_vippo, FirstBuy_remainder;
    public float FirstBuy_price, FirstBuy_percent;
    public List<PropDetail>? FirstBuy_propDetails;

    public FirstPurchInfo m_PurchInfo = new();

    /// <summary>The inbox's offers to buy and to play; none while there is none.</summary>
    public string? V_BagPid, V_BagValue, V_BagPrice, V_BagContent, V_VpiPoint, V_BagPayLeftTime;
    public string? V_BagPlayId, V_BagPlayName, V_BagPlayContent, V_BagLeftTime;

    public FirstPurchInfo V_PurchInfo { get => m_PurchInfo; set => m_PurchInfo = value; }

    public void F_GetRandomAct(IReadOnlyDictionary<string, object> fields) { }

    public void GetRandomActInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void FirstBuy_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void FirstPurch_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
