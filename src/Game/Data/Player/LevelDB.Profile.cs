/*
 * Holds badges, statistics, cards, funds and feature switches in public fields, with lookups by id
 * beside them. The lookups never throw on a missing id but answer with a default, and that default
 * differs: true for a switch, 0 for a feature's level, null for a card or a fund list. The list
 * properties return the live lists, so callers that sort or clear them change the player's data.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>Badges, statistics and the server's feature switches.</summary>
public partial class LevelDB
{
    public class BadgesInfo
    {
        public int type, lvl, point, nextPoint, bonus;
    }

    public class BadgesBonusInfo
    {
        public int lvl, type, bonus, vp;
    }

    public class CoinsTrack
    {
        public string m_CoinsTrackTitle = "";
        public int m_CoinsTrackValue;
    }

    public class CardInfo
    {
        public int CardIndex, Cardbonus, CardDiam, Cardduration;
    }

    public class FundInfo
    {
        public int FundIndex, FundCoin, FundDiam, FundWild, FundDouble;
    }

    public List<BadgesInfo> BadgesInfoList = [];
    public List<BadgesBonusInfo> BadgesBonusList = [];
    public string InfoAvatar = "0", InformationFBID = "0";

    /// <summary>What the exit window sums up.</summary>
    public int ExitFreespin, ExitBigWin, ExitBadges, ExitVp;
    public long ExitCashBack;

    public int specialEndLvl = 20;
    public bool m_IFNoviceShow;
    public string m_NoviceDiam = "", m_NovicePropWild = "", m_NovicePropDouble = "";
    /// <summary>
    /// Read it through F_CtrlsInfo, which turns a missing id into true; indexing the dictionary
    /// directly throws for a feature that isn't listed.
    /// </summary>
    public Dictionary<int, bool> m_CtrlsInfo = [];
    public Dictionary<int, int> m_CtrlsLevelInfo = [];
    public List<CoinsTrack> m_CoinsTrackList = [];

    /// <summary>
    /// A dictionary promises no order when walked, while the index list beside it keeps its own.
    /// Nothing here ties the two together, so change both at once: an index without an entry in the
    /// dictionary makes F_GetCardDic return null.
    /// </summary>
    public Dictionary<int, CardInfo> m_CardDic = [];
    public List<int> m_CardIndexList = [];
    public int m_BuyCardId, m_BuyCardDuration;
    public bool m_IfCanCollectCard;

    public Dictionary<int, List<FundInfo>> BeforeBuyFundDic = [];
    public List<int> BeforeFundId = [], BeforeFundDiam = [];
    public List<FundInfo> BuyFundList = [];
    public List<int> m_BuyFundCollect = [];
    /// <summary>
    /// The highest value starts at -1, so a collected value of 0 can be told from nothing at all;
    /// the id and the diamonds start at 0 and give no such hint.
    /// </summary>
    public int m_BuyFundCollectMax = -1, m_BuyFundId, m_BuyFundDiam;
    public bool m_IfBufFund;

    /// <summary>
    /// Unlike the card and fund properties further down, the four novice properties can be
    /// assigned. The three amounts are text and start empty, so check for that before parsing them.
    /// </summary>
    public bool V_IFNoviceShow { get => m_IFNoviceShow; set => m_IFNoviceShow = value; }
    public string V_NoviceDiam { get => m_NoviceDiam; set => m_NoviceDiam = value; }
    public string V_NovicePropWild { get => m_NovicePropWild; set => m_NovicePropWild = value; }
    public string V_NovicePropDouble { get => m_NovicePropDouble; set => m_NovicePropDouble = value; }
    public List<CoinsTrack> V_CoinsTrackList => m_CoinsTrackList;
    public int V_BuyCardId => m_BuyCardId;
    public int V_BuyCardDuration => m_BuyCardDuration;
    public bool V_IfCanCollectCard => m_IfCanCollectCard;
    public List<int> V_CardIndexList => m_CardIndexList;
    public bool V_IfBufFund => m_IfBufFund;
    public int V_BuyFundId => m_BuyFundId;
    public int V_BuyFundDiam => m_BuyFundDiam;
    public List<int> V_BuyFundCollect => m_BuyFundCollect;
    public int V_BuyFundCollectMax => m_BuyFundCollectMax;
    public List<int> V_BeforeFundId => BeforeFundId;
    public List<int> V_BeforeFundDiam => BeforeFundDiam;
    public List<FundInfo> V_BuyFundList => BuyFundList;

    /// <summary>A feature that the server doesn't list is on.</summary>
    public bool F_CtrlsInfo(int id) => m_CtrlsInfo.GetValueOrDefault(id, true);

    /// <summary>
    /// A missing id gives 0, the same as a stored 0. A test such as "player level at least this"
    /// therefore passes for a feature without an entry: 1 &gt;= 0.
    /// </summary>
    public int F_CtrlsLevelInfo(int id) => m_CtrlsLevelInfo.GetValueOrDefault(id);

    /// <summary>
    /// Null means that the id has no entry, while an entry without funds comes back as an empty
    /// list; callers must check for null before they loop.
    /// </summary>
    public List<FundInfo>? F_GetBeforeBuyFundDic(int id) => BeforeBuyFundDic.GetValueOrDefault(id);

    /// <summary>
    /// Returns the stored card itself, or null for an unknown index, so check the result before
    /// reading its bonus or duration.
    /// </summary>
    public CardInfo? F_GetCardDic(int index) => m_CardDic.GetValueOrDefault(index);

    public void F_GetCoinsTrack() { }

    public void CoinsTrack_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void BadgeBonus_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void GetBadge_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Information_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void ExitInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Refresh_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void GetRactType_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Novice_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Ctrls_CallBack(string xml, XmlDocument? tmpXmlDoc, bool isLoading) { }

    // Funds, purchasable cards and counted boosters are not sold: their windows may still call.
    public void F_GetCard(int action, int card) { }

    public void F_GetFund(int action, int fund) { }

    /// <summary>
    /// Answers 0 for every id, whatever count was passed to F_SetmPropNum, so a window that asks
    /// finds no boosters to use.
    /// </summary>
    public int F_GetmPropNum(int propId) => 0;

    public void F_SetmPropNum(int propId, int count) { }
}
