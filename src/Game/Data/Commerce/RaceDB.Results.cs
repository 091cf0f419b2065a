using System.Xml;

namespace Game.Data.Commerce;

/// <summary>Finished tournaments, shown one by one.</summary>
public partial class RaceDB
{
    public class RaceEndInfo
    {
        public int Rank;
        public string Reward = "", Pts = "", RaceMissionName = "", VipMore = "", FbShare = "0";
        public Dictionary<int, RankInfo> AllGetRank = [];

        /// <summary>The result is to be shown; the coins are still to be seen flying; the player won nothing.</summary>
        public bool m_isHaveRankBonus, m_getRankBonus, m_isOnlyRank;

        /// <summary>The offer to spin the prize wheel.</summary>
        public string TurntablePrice = "", TurntablePid = "", TurntableId = "";
        public List<float> TurntableMega = [];

        public List<PropDetail>? propDetails;
    }

    /// <summary>Oldest first.</summary>
    public List<RaceEndInfo> m_raceEndInfo = [];

    /// <summary>The player wants to see results in which he won nothing.</summary>
    public bool m_IfSendMeResule;

    public string M_RandomActivityType = "";

    /// <summary>"false", or what a video after the result is asked for with.</summary>
    public string M_AdType = "false";

    public bool V_IfSendMeResule { get => m_IfSendMeResule; set => m_IfSendMeResule = value; }
    public RaceEndInfo? V_GetRaceEndInfo => m_raceEndInfo.FirstOrDefault();
    public bool V_HasRankBonus => V_GetRaceEndInfo?.m_isHaveRankBonus ?? false;
    public bool V_isOnlyRank => V_GetRaceEndInfo?.m_isOnlyRank ?? false;
    public int V_GetRankRewardNum => V_GetRaceEndInfo?.AllGetRank.Count ?? 0;

    public bool V_GetRankBonus
    {
        get => V_GetRaceEndInfo?.m_getRankBonus ?? false;
        set
        {
            if (V_GetRaceEndInfo is { } result)
                result.m_getRankBonus = value;
        }
    }

    public void DeleteOneRace()
    {
        if (m_raceEndInfo.Count > 0)
            m_raceEndInfo.RemoveAt(0);
    }

    /// <summary>Rank <paramref name="index"/> + 1 of the result being shown.</summary>
    public RankInfo? F_GetRankRewardInfo(int index) => null;

    public void RaceReward_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void Spin_RaceReward_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
