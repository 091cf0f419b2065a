using System.Xml;

namespace Game.Data.Players;

/// <summary>Funds that diamonds buy, and boosters for single spins. The server has neither, so the tables stay empty.</summary>
public partial class LevelDB
{
    /// <summary>What one step pays.</summary>
    public class FundInfo
    {
        public int FundIndex, FundCoin, FundDiam, FundWild, FundDouble;
    }

    /// <summary>The funds on offer: their steps by id, their ids and their prices.</summary>
    public Dictionary<int, List<FundInfo>> BeforeBuyFundDic = [];

    public List<int> BeforeFundId = [], BeforeFundDiam = [];

    /// <summary>The player's own: its steps, those that are collected, and the one whose turn it is.</summary>
    public List<FundInfo> BuyFundList = [];

    public List<int> m_BuyFundCollect = [];
    public int m_BuyFundCollectMax = -1, m_BuyFundId, m_BuyFundDiam;
    public bool m_IfBufFund;

    public bool V_IfBufFund => m_IfBufFund;
    public int V_BuyFundId => m_BuyFundId;
    public int V_BuyFundDiam => m_BuyFundDiam;
    public List<int> V_BuyFundCollect => m_BuyFundCollect;
    public int V_BuyFundCollectMax => m_BuyFundCollectMax;
    public List<int> V_BeforeFundId => BeforeFundId;
    public List<int> V_BeforeFundDiam => BeforeFundDiam;
    public List<FundInfo> V_BuyFundList => BuyFundList;

    public List<FundInfo>? F_GetBeforeBuyFundDic(int id) => BeforeBuyFundDic.GetValueOrDefault(id);

    public void F_GetFund(int action, int fund) { }

    public void FundInfo_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void FundInfo_CallBackTrue(string xml, XmlDocument? tmpXmlDoc) { }

    public void FundInfo_CallBackFalse(string xml, XmlDocument? tmpXmlDoc) { }

    public void PropsInfo_CallBack(string xml) { }

    public void F_GetPlayData(int type) { }

    public void PlayData_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void CardInfo_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void CardInfo_CallBack(string xml, XmlDocument? tmpXmlDoc, bool first, bool second) { }

    public int F_GetmPropNum(int propId) => 0;

    public void F_SetmPropNum(int propId, int change) { }
}
