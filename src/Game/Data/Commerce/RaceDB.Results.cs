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

        /// <summary>"false", or what a video is asked for with that adds to the prize.</summary>
        public string AdType = "false";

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

    /// <summary>The same of the last result, or of the one whose video was chosen.</summary>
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

    /// <summary>Prizes that are in the balance and haven't been collected yet.</summary>
    public long Uncollected => m_raceEndInfo.Where(result => result.m_getRankBonus).Sum(result => Number(result.Reward) + Number(result.VipMore));

    public void DeleteOneRace()
    {
        if (m_raceEndInfo.Count > 0)
            m_raceEndInfo.RemoveAt(0);
    }

    /// <summary>Rank <paramref name="index"/> + 1 of the result being shown.</summary>
    public RankInfo? F_GetRankRewardInfo(int index) => V_GetRaceEndInfo?.AllGetRank.Find(index + 1, "没有找到对应序号的总排名信息");

    /// <summary>Where nothing else follows, the scene hears of a result and shows it.</summary>
    public void RaceReward_CallBack(string xml, XmlDocument? tmpXmlDoc) => TakeReward(xml, tmpXmlDoc, true);

    /// <summary>After a spin, the chain of popups comes to the result by itself.</summary>
    public void Spin_RaceReward_CallBack(string xml, XmlDocument? tmpXmlDoc) => TakeReward(xml, tmpXmlDoc, false);

    void TakeReward(string xml, XmlDocument? tmpXmlDoc, bool announce)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply freeCoins = root["hasMallFreeCoins"];
        Shop.hasCollectCoins = freeCoins.Text("value", freeCoins.Exists ? Shop.hasCollectCoins : "false");
        if (root["tour"] is { Exists: true } tour && !TakeTournamentEnd(tour, announce))
            return;
        if (root["ranking"] is { Exists: true } ranking)
        {
            Settings.V_RankEff = ranking.IsTrue("istop10");
            Settings.V_ListRankEff = [.. ranking.Split("type", ',').Ints().Select(tab => tab - 1)];
            Send(EM_GAMEEVENT.AddRankEff);
        }
        Settings.V_isAllRankOk = true;
        Send(EM_GAMEEVENT.AllRankOk);
    }

    /// <summary>False when the player doesn't want to see the result; nothing more is read then.</summary>
    bool TakeTournamentEnd(Reply tour, bool announce)
    {
        M_RandomActivityType = tour.Text("rType", M_RandomActivityType);
        M_AdType = tour.Text("ad", "false");
        var result = new RaceEndInfo { propDetails = PropDetail.ReadAll(tour), AdType = M_AdType };
        if (tour.Has("rank"))
        {
            if (tour.Has("achieveType"))
                Slots.ReachTop(1);
            if (tour.IsTrue("isFirst"))
                Slots.ReachFirstTop(1);
        }
        TakeOwnResult(tour, result);
        if (!tour.Has("topRank"))
            return true;
        bool wanted = TakeTopRanks(tour, result);
        if (wanted)
            m_raceEndInfo.Add(result);
        if (announce)
            Send(EM_GAMEEVENT.ScenceViewRace);
        return wanted;
    }

    /// <summary>What the player himself has won, if he has a rank.</summary>
    void TakeOwnResult(Reply end, RaceEndInfo result)
    {
        if (end.Read("plg", out long coins))
            Player.TakeWholeBalance(coins);
        if (!end.Has("rank"))
            return;
        result.Rank = end.Int("rank");
        result.Pts = end.Text("score");
        result.Reward = end.Text("bonus");
        result.RaceMissionName = end.Text("level");
        result.VipMore = end.Text("vipbonus");
        result.m_isHaveRankBonus = true;
        result.m_getRankBonus = true;
        UnseenPrize.Await(end.Long("bonus") + end.Long("vipbonus"));
        if (end.Split("product", '_') is { Count: > 0 } wheel)
        {
            (result.TurntablePrice, result.TurntablePid) = (wheel[0], wheel[1]);
            result.TurntableMega = [.. s_wheel, .. s_wheel];
            result.TurntableId = end.Text("tourId");
        }
    }

    /// <summary>Multipliers of half the prize wheel; the other half is the same.</summary>
    static readonly float[] s_wheel = [1.5f, 3, 2.5f, 4, 3.5f, 5, 4.5f, 2];

    /// <summary>The best players. False when the player isn't among them and doesn't want to see that.</summary>
    bool TakeTopRanks(Reply end, RaceEndInfo result)
    {
        result.RaceMissionName = end.Text("level");
        result.AllGetRank = ReadRanks(end, "topRank");
        if (result.m_isHaveRankBonus)
            return true;
        result.m_isHaveRankBonus = result.m_isOnlyRank = m_IfSendMeResule;
        return m_IfSendMeResule;
    }
}
