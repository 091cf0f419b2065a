/*
 * Holds the state of the returning rewards in public fields and shows part of it through V_
 * properties. Those properties hand out the stored lists and objects themselves, not copies, so a
 * change made through V_CollectMission is a change to m_CollectMission. Only the daily wheel's two
 * properties can also be assigned.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>Rewards that come back: daily wheel, timed bonuses, cocktail bonus, piggy bank, collection missions.</summary>
public partial class LevelDB
{
    /// <summary>
    /// Price, coins and rate are text. The rate starts as "0" and parses at once, but the price and
    /// coins start empty, so parsing them before they are filled throws. The prop list is null, not
    /// empty, until it is set.
    /// </summary>
    public class PigInfo
    {
        public string PigPid = "", PigPrice = "", PigCoins = "", PigRate = "0";
        public List<PropDetail>? propDetails;
    }

    /// <summary>
    /// The level is text, like the argument of F_GetCollectMissionBonus, so the two compare without
    /// parsing, but "5" and "05" would count as different levels.
    /// </summary>
    public class CollectMis
    {
        public string m_LV = "";
        public bool m_IfCollect;
        public int m_ExtraBonus;
    }

    public class CollectMisBonus
    {
        public string m_SpriteName = "";
        public int m_SpriteBonus;
    }

    public List<CollectMis> m_CollectMission = [];
    public List<CollectMisBonus> m_CollectMissionBonus = [];
    public long m_CollectBoxBonus;

    /// <summary>Coins of the daily wheel's segments, and what its last spin won.</summary>
    public List<string> m_DailyTurntable = [];
    public long m_DailyTurntableBonus;

    /// <summary>The three ladders that multiply the daily wheel: VIP level, friends, days in a row.</summary>
    public string[]? V_DailyTurntableVipRule, V_DailyTurntableFriendsRule, V_DailyTurntableDaysRule;
    /// <summary>
    /// Each of these three rows has one value per ladder. The multipliers start at 0, not 1, so a
    /// product formed before they are filled is lost: 5000 coins times 0 gives 0.
    /// </summary>
    public float V_DailyTurntableVipMul, V_DailyTurntableFriendsMul, V_DailyTurntableDaysMul;
    public int V_DailyTurntableVipNum, V_DailyTurntableFriendsNum, V_DailyTurntableDaysNum;
    public int V_DailyTurntableVipBonus, V_DailyTurntableFriendsBonus, V_DailyTurntableDaysBonus;

    public int V_CashBackBase;
    public float V_CashBackMul;
    public long V_CashBackBonus;

    /// <summary>Seconds until the timed day bonus, the instant reward and the cocktail bonus are ready, and their coins.</summary>
    public long signDaysLeftTime, signDaysBonus;
    public long instantLeftTime, instantBonus;
    public string instantOptions = "";
    public long JWJ_leftTime, JWJ_Bonus;
    public int JWJ_Rate;

    /// <summary>
    /// Created together with the player object, so V_PigInfo can be read before any piggy bank data
    /// has come.
    /// </summary>
    public PigInfo m_PigInfo = new();

    public List<CollectMis> V_CollectMission => m_CollectMission;
    public List<CollectMisBonus> V_CollectMissionBonus => m_CollectMissionBonus;
    public long V_CollectBoxBonus => m_CollectBoxBonus;
    /// <summary>
    /// Assigning replaces the whole list; code that still holds the earlier list goes on seeing the
    /// old segments.
    /// </summary>
    public List<string> V_DailyTurntable { get => m_DailyTurntable; set => m_DailyTurntable = value; }
    public long V_DailyTurntableBonus { get => m_DailyTurntableBonus; set => m_DailyTurntableBonus = value; }
    public PigInfo V_PigInfo => m_PigInfo;

    public void F_GetCollectMission() { }

    public void F_GetCollectMissionBonus(string lv) { }

    public void F_GetDailyTruetable() { }

    public void F_GetCocktailBonus() { }

    public void F_GetPiggyInfo() { }

    public void F_GetUserFBLikeBonus() { }

    public void GetCollectMission_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void collectBox_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void DayBonus_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void GetDailyTruetable_CallBackFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void GetCashBack_CallBack(string xml) { }

    public void TimeTurntable2_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void JWJ_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void GetPiggyInfo_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void FBLikeBonus_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
