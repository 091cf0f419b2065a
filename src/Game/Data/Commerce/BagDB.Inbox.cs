using System.Xml;

namespace Game.Data.Commerce;

public partial class BagDB
{
    public class BagBonus
    {
        public string NumID = "";
        public int Id;

        /// <summary>7 is a request to accept or decline; the others are collected.</summary>
        public int Type;

        public string SendName = "", FBId = "";
        public int Valuetype;
        public string Msg = "", Msg2 = "", Time = "";
        public string? BagBG;
        public string Btn = "", Btn2 = "";

        /// <summary>A multiplier and the value that it multiplies; empty when the gift has none.</summary>
        public string Rate = "", Value = "";
    }

    public class StartGameBag
    {
        public int StartGameBagID;
        public string StartGameBagMsg = "", StartGameBagBtn = "", StartGameBagAid = "";
        public int StartGameBagType;
        public string StartGameBagDT = "";
    }

    public List<BagBonus> m_BonusList = [];
    public long m_getBonus;

    /// <summary>Gifts still to be shown, the next first.</summary>
    public List<StartGameBag> m_StartGameRewardList = [];

    public List<BagBonus> V_BagBonusList => m_BonusList;
    public int V_BagInfoNum => m_BonusList.Count;
    public long V_BagBonus => m_getBonus;
    public List<StartGameBag> V_StartGameBagList => m_StartGameRewardList;
    public int V_StartGameBagNum => m_StartGameRewardList.Count;
    public int V_StartGameBagID => m_StartGameRewardList[0].StartGameBagID;
    public string V_StartGameBagMsg => m_StartGameRewardList[0].StartGameBagMsg;
    public string V_StartGameBagBtn => m_StartGameRewardList[0].StartGameBagBtn;
    public int V_StartGameBagType => m_StartGameRewardList[0].StartGameBagType;
    public string V_StartGameBagAid => m_StartGameRewardList[0].StartGameBagAid;
    public string V_tartGameBagDT => m_StartGameRewardList[0].StartGameBagDT;

    public void F_GetALLGift() { }

    /// <param name="Single">0 collects or accepts, 1 declines.</param>
    public void F_GetGiftById(int index, int Single) { }

    public BagBonus? F_GetRankByIndex(int index) => null;

    public void BagInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void RecvGift_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void StartGameBagInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
