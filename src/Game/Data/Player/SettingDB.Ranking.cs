using System.Xml;

namespace Game.Data.Player;

/// <summary>The Top 100: all time, this month, this week.</summary>
public partial class SettingDB
{
    public class RankInfo
    {
        public string Index = "", FBId = "", info = "", Nick = "", bonus = "", desc = "", avatar = "0";
    }

    /// <summary>Each board by position from "1"; the player's own line is kept apart and leaves a gap.</summary>
    public Dictionary<string, RankInfo> m_RankLv = [], m_MonthRankLv = [], m_WeekRankLv = [];
    public RankInfo m_RankLvSelf = new(), m_MonthRankLvSelf = new(), m_WeekRankLvSelf = new();

    public int m_RankIndex;
    public int m_WeekRankTime, m_MonthRankTime;
    public bool m_isAllRankOk;

    /// <summary>The last tournament put the player into a top 10, and the boards to light up for it.</summary>
    public bool m_RankEff;
    public List<int> m_ListRankEff = [];

    public int V_RankInfoNum => m_RankLv.Count;
    public int V_MonthRankInfoNum => m_MonthRankLv.Count;
    public int V_WeekRankInfoNum => m_WeekRankLv.Count;
    public int V_WeekRankTime { get => m_WeekRankTime; set => m_WeekRankTime = value; }
    public int V_MonthRankTime { get => m_MonthRankTime; set => m_MonthRankTime = value; }
    public bool V_isAllRankOk { get => m_isAllRankOk; set => m_isAllRankOk = value; }
    public bool V_RankEff { get => m_RankEff; set => m_RankEff = value; }
    public List<int> V_ListRankEff { get => m_ListRankEff; set => m_ListRankEff = value; }

    public void F_GetAllPlayerRank(int index) { }

    public void AllPlayerRank_CallBack1(string xml, XmlDocument? tmpXmlDoc) { }

    public RankInfo? F_GetRankByIndex(string index) => null;

    public RankInfo? F_GetMonthRankByIndex(string index) => null;

    public RankInfo? F_GetWeekRankByIndex(string index) => null;

    public RankInfo F_GetRankByIndexSelf() => m_RankLvSelf;

    public RankInfo F_GetMonthRankByIndexSelf() => m_MonthRankLvSelf;

    public RankInfo F_GetWeekRankByIndexSelf() => m_WeekRankLvSelf;
}
