/*
 * Answers queries about settings, resources, past tournaments and the player's statistics from
 * records that start empty or at fixed values. The methods here only read or clear them, so with
 * nothing filled in, lookups give null and counts give 0. Callers must be ready for both.
 */
namespace Game.Data.Players;

/// <summary>Records that windows still ask for and that nothing fills any more.</summary>
public partial class SettingDB
{
    /// <summary>
    /// The migration of the old profile writes to Stored, not into this record, so a change here
    /// doesn't reach the stored settings.
    /// </summary>
    public class SettingInfo
    {
        public EM_AccoutStyle IsFBLogin;
        public string UsedUserId = "0", FBNick = "0", FBUserId = "0";
        public int soundOpen = 1, effectOpen = 1, ViewPlayStore, LastPlayMissionIndex;
        public int Clean4_5Res, Clean2_8IconRes, RaceNotice, InfoNotice, WildTips, DoubleTips, Clean2_9Res, IfNoviceTips, NewIfNoviceTips = 1;
        public string m_NewsTime = "0_0_0_0_0_0";
        public int m_AppIfNotEnough, m_AppNum, m_AppFileNum;
        public string m_AppNumType = "", m_NoAlertCoins = "0", m_Rebate = "", m_ScenceRebate = "", RateBonus = "", m_GoogleNum = "", m_GoogleFileNum = "";
    }

    public class FirstBuyInfo
    {
        public int FirstBuyBackGround, FirstBuyYear, FirstBuyMonth, FirstBuyDay;
    }

    public class ScenceHistoryInfo
    {
        public int index;
        public string? missionName, reward, rank, WinTime;
    }

    /// <summary>The player's own statistics in the level window.</summary>
    public class WinsLog
    {
        public string HightWin = "0", Hightration = "1:1", FreeSpin = "0", MiniGame = "0", RaceHighWin = "0";
        public string NextLevelExp = "0", NextLevelBonus = "0", NextLevelBet = "0";
        public int MyLevel, LeftLevel, RightLevel;
        public string? LeftName, RightName;
    }

    public SettingInfo m_BaseInfoFile = new();
    public FirstBuyInfo m_FirstBuyInfoFile = new();
    public WinsLog m_SelfLog = new();
    public Dictionary<int, float> m_UseBetInfo = [];
    public Dictionary<int, List<int>> m_ResInfo = [];
    /// <summary>
    /// Keys count from 1, while callers of F_GetScenceHistoryByIndex count from 0.
    /// </summary>
    public Dictionary<int, ScenceHistoryInfo> m_ScenceHistoryInfo = [];

    public WinsLog V_SelfLog => m_SelfLog;
    /// <summary>
    /// Has no getter; the value is read from m_BaseInfoFile.LastPlayMissionIndex.
    /// </summary>
    public int V_LastShowGroup { set => m_BaseInfoFile.LastPlayMissionIndex = value; }
    public int V_GetScenceHistoryNum => m_ScenceHistoryInfo.Count;

    public void F_CleanUseBetInfo() => m_UseBetInfo.Clear();

    /// <summary>
    /// Gives null, not an empty list, when there are no entries. Otherwise the list is a new one
    /// that callers may change freely.
    /// </summary>
    public List<int>? F_GetMissionResKey() => m_ResInfo.Count == 0 ? null : [.. m_ResInfo.Keys];

    /// <summary>
    /// Hands out the stored list itself, so changes to it show in m_ResInfo; an unknown id gives
    /// null.
    /// </summary>
    public List<int>? F_GetMissionRes(int MisSid) => m_ResInfo.GetValueOrDefault(MisSid);

    public int GetFirstBackGround() => m_FirstBuyInfoFile.FirstBuyBackGround;

    public ScenceHistoryInfo? F_GetScenceHistoryByIndex(int index)
    {
        // Index 0 looks up key 1. A missing key is logged and returned as null.
        if (!m_ScenceHistoryInfo.TryGetValue(index + 1, out ScenceHistoryInfo? history))
            Log.Error($"no tournament history entry {index + 1}");
        return history;
    }
}
