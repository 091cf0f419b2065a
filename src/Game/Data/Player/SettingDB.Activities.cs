using System.Numerics;
using System.Xml;

namespace Game.Data.Player;

/// <summary>The promotions that run: pop-ups with their boost effects, and the packs that some of them draw from.</summary>
public partial class SettingDB
{
    public class APurchases
    {
        public string pid = "";
        public long value;
        public int vippo;
        public float price;
        public List<PropDetail> propDetails = [];
    }

    public class ActivityInfo
    {
        public string piggy = "";

        /// <summary>Place of the drawn pack in the list of packs.</summary>
        public int randomPurchases;

        public string Id = "";
        public int index, type;
        public string ActiveImgAdd = "", CloseImgAdd = "", GotoImgAdd = "", GotoUrl = "";

        /// <summary>Button places: x, y, width, height.</summary>
        public Vector4 CloseInfo, GotoInfo;

        public int CountTime;

        /// <summary>Place of the countdown; (99999, 99999) for none.</summary>
        public Vector2 TimePos = new(99999, 99999);

        public string? info;
        public float PassTime, Rate = 1, RateFirst = 1;
        public int BtnType = -1;
        public string Pid = "", Gold = "", TimeCoins = "", TimePrice = "";

        /// <summary>The boost effects that this promotion was the first to bring.</summary>
        public List<int> ActType = [];

        public List<PropDetail> propDetails = [];
    }

    public List<APurchases> m_aPurchases = [];

    /// <summary>The promotions, numbered from 1 in the server's order.</summary>
    public OrderedDictionary<int, ActivityInfo> m_ActiveInfo = [];

    /// <summary>Value of each boost effect that runs.</summary>
    public Dictionary<int, string> m_ActiveEff = [];

    /// <summary>Number of each promotion by its event id.</summary>
    public Dictionary<int, int> m_ActiveEidIndex = [];

    public int V_ActivityInfoNum => m_ActiveInfo.Count;

    public void ActivityPurchases_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void PreferentialInfo_CallBack2(string xml, XmlDocument? tmpXmlDoc) { }

    public ActivityInfo? F_GetActiveByIndex(int index) => null;

    public int F_GetActiveByEidIndex(int eid) => -1;

    public float F_GetActiveEff(int type) => -1;

    public string F_GetActiveEffString(int type) => "";

    public ActivityInfo? F_GetDouble(int type) => null;

    public string F_GetDoubleIndex(int type) => "";

    public bool F_IsDouble(int type) => false;

    public bool F_IsLimitShopping() => false;

    public ActivityInfo? F_GetLimitShoppingTime() => null;

    public string F_GetLimitShoppingIndex() => "";
}
