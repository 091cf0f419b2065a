using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The tournament inside the machine being played, and the results still to be shown.</summary>
public partial class RaceDB : ReplyDB
{
    public class RankInfo
    {
        public string UserId = "", FBID = "", rank = "", pts = "0", reward = "", Nick = "";
        public int VipLv, Multiply;
        public string avatar = "0";
    }

    public class RaceInfo
    {
        /// <summary>"0" for no tournament.</summary>
        public string m_RaceId = "";

        /// <summary>Length and what is left of it, in seconds.</summary>
        public int m_raceLenth, m_endLenth;

        public int m_PopNum;
        public string m_poolNum = "";
    }

    public class HistoryInfo
    {
        public int index;
        public string missionName = "", rank = "", reward = "", WinTime = "";
    }

    /// <summary>Prize places by rank from 1.</summary>
    public Dictionary<int, RankInfo> m_AllGetRewardInfo = [];

    /// <summary>Players around the player's own rank, from 0.</summary>
    public Dictionary<int, RankInfo> m_nearPopInfo = [];

    public Dictionary<int, HistoryInfo> m_HistoryInfo = [];
    public RaceInfo m_raceInfo = new();
    public bool m_isOpenRace, m_isJustEndRace;
    public string m_RaceLevel = "";

    /// <summary>The player's rank when the panel showed it last.</summary>
    public int m_RaceRankNum = 9999999;

    public int V_RaceRankNum { get => m_RaceRankNum; set => m_RaceRankNum = value; }
    public bool V_IsOpenRace { get => m_isOpenRace; set => m_isOpenRace = value; }
    public string V_RaceLevel => m_RaceLevel;
    public RaceInfo V_GetRaceInfo => m_raceInfo;
    public int V_GetHistoryNum => m_HistoryInfo.Count;

    /// <summary>The number of prize places.</summary>
    public int V_GetReawardNum => m_AllGetRewardInfo.Count;

    /// <summary>The countdown has just ended; true is seen once.</summary>
    public bool V_JustEndRace
    {
        get
        {
            var ended = m_isJustEndRace;
            m_isJustEndRace = false;
            return ended;
        }
        set => m_isJustEndRace = value;
    }

    public RankInfo? F_GetNearRankInfoByIndex(int index) => null;

    /// <summary>The prize place of rank <paramref name="index"/> + 1.</summary>
    public RankInfo? F_GetAllRankInfoByIndex(int index) => null;

    public HistoryInfo? F_GetHistoryByIndex(int index) => null;

    /// <summary>The player's own place in the near list, -1 when he isn't in it.</summary>
    public int F_GetSelfRankIndex() => -1;

    public void RaceInfo_CallBack3(string xml, XmlDocument? tmpXmlDoc) { }
}
