using System.Xml;

namespace Game.Data.Players;

/// <summary>The funds that diamonds buy, and the spin boosters that they pay.</summary>
public partial class LevelDB
{
    public const int FundAsk = 0, FundBuy = 1, FundCollect = 2;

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

    readonly Dictionary<int, int> m_spinBoosters = [];

    public bool V_IfBufFund => m_IfBufFund;
    public int V_BuyFundId => m_BuyFundId;
    public int V_BuyFundDiam => m_BuyFundDiam;
    public List<int> V_BuyFundCollect => m_BuyFundCollect;
    public int V_BuyFundCollectMax => m_BuyFundCollectMax;
    public List<int> V_BeforeFundId => BeforeFundId;
    public List<int> V_BeforeFundDiam => BeforeFundDiam;
    public List<FundInfo> V_BuyFundList => BuyFundList;

    public List<FundInfo>? F_GetBeforeBuyFundDic(int id) => BeforeBuyFundDic.GetValueOrDefault(id);

    /// <summary>Ends in <see cref="EM_GAMEEVENT.GetFundResultt"/>: "3" known, "2" bought, "1" collected, "0" failed.</summary>
    public void F_GetFund(int action, int fund) => Post("getFund", action switch
    {
        FundBuy => FundInfo_CallBackTrue,
        FundCollect => FundInfo_CallBackFalse,
        _ => FundInfo_CallBackFirst,
    }, ("action", action), ("fund", fund));

    public void FundInfo_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) => TakeFunds(xml, tmpXmlDoc, "3");

    public void FundInfo_CallBackTrue(string xml, XmlDocument? tmpXmlDoc) => TakeFunds(xml, tmpXmlDoc, "2");

    public void FundInfo_CallBackFalse(string xml, XmlDocument? tmpXmlDoc) => TakeFunds(xml, tmpXmlDoc, "1");

    void TakeFunds(string xml, XmlDocument? document, string outcome)
    {
        if (!Open(xml, document, out Reply root) || !root["result"].IsTrue("suc"))
        {
            Send(EM_GAMEEVENT.GetFundResultt, "0");
            return;
        }
        List<Reply> funds = [.. root.All("funds/fund")];
        BeforeFundId = funds.ConvertAll(fund => fund.Int("id"));
        BeforeFundDiam = funds.ConvertAll(fund => fund.Int("diam"));
        foreach (Reply fund in funds)
            BeforeBuyFundDic[fund.Int("id")] = [.. fund.All("step").Select(ReadFundStep)];

        Reply owned = root["owned"];
        (m_IfBufFund, m_BuyFundId, m_BuyFundCollectMax) = (owned.Exists, owned.Int("id"), owned.Int("due", -1));
        m_BuyFundDiam = BeforeFundDiam.ElementAtOrDefault(BeforeFundId.IndexOf(m_BuyFundId));
        m_BuyFundCollect = [.. Enumerable.Range(0, Math.Max(0, owned.Int("collected")))];
        BuyFundList = F_GetBeforeBuyFundDic(m_BuyFundId) ?? [];
        PropsInfo_CallBack(xml, m_xmlDoc);
        Send(EM_GAMEEVENT.GetFundResultt, outcome);

        // after the window, which takes the price off by itself: the server's word holds
        F_SetPlayerDiam(root["result"].Int("diam", m_NowDaim));
        if (outcome == "1")
            CountInUpTo(root["result"].Long("plg", m_NowPoint));
    }

    static FundInfo ReadFundStep(Reply step, int index) => new()
    {
        FundIndex = index,
        FundCoin = step.Int("coins"),
        FundDiam = step.Int("diam"),
        FundWild = step.Int("wild"),
        FundDouble = step.Int("double"),
    };

    public void PropsInfo_CallBack(string xml, XmlDocument? tmpXmlDoc = null)
    {
        if (Open(xml, tmpXmlDoc, out Reply root))
            foreach (Reply stock in root.All("spinProps/prop"))
                m_spinBoosters[stock.Int("type")] = stock.Int("count");
    }

    public int F_GetmPropNum(int propId) => m_spinBoosters.GetValueOrDefault(propId);

    public void F_SetmPropNum(int propId, int change) => m_spinBoosters[propId] = Math.Max(0, F_GetmPropNum(propId) + change);
}
