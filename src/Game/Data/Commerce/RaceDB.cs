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

    public void F_GetRaceInfo() { }

    public void F_GetRaceInfoStart() { }

    public void RaceInfo_CallBack2(string xml, XmlDocument? tmpXmlDoc) { }
    public int V_GetHistoryNum => m_HistoryInfo.Count;

    /// <summary>The number of prize places.</summary>
    public int V_GetReawardNum => m_AllGetRewardInfo.Count;

    /// <summary>The countdown has just ended; true is seen once.</summary>
    public bool V_JustEndRace
    {
        get
        {
            bool ended = m_isJustEndRace;
            m_isJustEndRace = false;
            return ended;
        }
        set => m_isJustEndRace = value;
    }

    public RankInfo? F_GetNearRankInfoByIndex(int index) => m_nearPopInfo.Find(index, "没有找到玩家附近排名信息" + index);

    /// <summary>The prize place of rank <paramref name="index"/> + 1.</summary>
    public RankInfo? F_GetAllRankInfoByIndex(int index) => m_AllGetRewardInfo.Find(index + 1, "没有找到对应序号的总排名信息");

    public HistoryInfo? F_GetHistoryByIndex(int index) => m_HistoryInfo.Find(index + 1, "没有找到指定历史记录");

    /// <summary>The player's own place in the near list, -1 when he isn't in it.</summary>
    public int F_GetSelfRankIndex()
    {
        string self = Player.V_UserId;
        for (int place = 0; place < m_nearPopInfo.Count; place++)
            if (m_nearPopInfo[place].UserId == self)
                return place;
        Log.Info("没有找到自己的比赛排名信息");
        return -1;
    }

    public void RaceInfo_CallBack3(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        if (root["tournament"] is { Exists: true } race)
            TakeRace(race);
        if (root["win"] is { Exists: true } win)
        {
            var result = new RaceEndInfo();
            TakeOwnResult(win, result);
            if (win.Has("topRank"))
                TakeTopRanks(win, result);
            if (result.m_isHaveRankBonus)       // one that is never shown would hold back all later ones
                m_raceEndInfo.Add(result);
        }
    }

    void TakeRace(Reply race)
    {
        m_raceInfo.m_RaceId = race.Text("tid", "0");
        m_isOpenRace = m_raceInfo.m_RaceId != "0";
        Send(EM_GAMEEVENT.RaceOpenValue);
        if (!m_isOpenRace)
            return;
        m_raceInfo.m_raceLenth = race.Int("times");
        m_raceInfo.m_endLenth = race.Int("time");
        m_raceInfo.m_PopNum = race.Int("players");
        m_raceInfo.m_poolNum = race.Text("pool");

        m_nearPopInfo.Clear();
        if (race.Has("rank") && race.Text("rank") == "")
            Log.Error("比赛排名信息为空");
        foreach (Fields player in race.Split("rank", '|').Each(','))
            m_nearPopInfo[m_nearPopInfo.Count] = ReadNear(player, race.Int("vipbonus"));
        TakeLists(race);
        Send(EM_GAMEEVENT.RaceInfoChange);
    }

    /// <summary>Prize places and history; a list that is absent or empty stays as it was.</summary>
    void TakeLists(Reply race)
    {
        if (race.Read("winplayers", out string _))
            m_AllGetRewardInfo = ReadRanks(race, "winplayers");
        if (race.Read("history", out string _))
        {
            m_HistoryInfo.Clear();
            foreach (Fields past in race.Split("history", '|').Each(','))
                m_HistoryInfo[past.Int(0)] = new() { index = past.Int(0), missionName = past[1], rank = past[2], reward = past[3], WinTime = past[4] };
        }
        m_RaceLevel = race.Text("range");
    }

    static RankInfo ReadNear(Fields player, int multiply) => new()
    {
        FBID = player[0],
        rank = player[1],
        pts = player[2],
        Nick = player[3],
        UserId = player[4],
        VipLv = player.Int(5),
        avatar = player.Count > 6 ? player[6] : "0",
        Multiply = multiply,
    };

    static Dictionary<int, RankInfo> ReadRanks(Reply element, string name)
    {
        var ranks = new Dictionary<int, RankInfo>();
        foreach (Fields player in element.Split(name, '|').Each(','))
            ranks[player.Int(1)] = new()
            {
                FBID = player[0],
                rank = player[1],
                pts = player[2],
                reward = player[3],
                Nick = player[4],
                UserId = player[5],
                VipLv = player.Int(6),
                avatar = player.Count > 7 ? player[7] : "0",
            };
        return ranks;
    }
}
