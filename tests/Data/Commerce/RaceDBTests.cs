using Game.Core;
using Game.Data.Commerce;
using Tests.Rig;

namespace Tests.Data.Commerce;

public sealed class RaceDBTests : IDisposable
{
    readonly GameRig m_rig = new();

    RaceDB Race => m_rig.DB.m_RaceDB;

    public void Dispose() => m_rig.Dispose();

    [Fact]
    public void A_tournament_opens_and_closes_and_keeps_its_lists_in_between()
    {
        m_rig.DB.m_LvDB.m_userId = "7";
        var heard = new EventLog(m_rig, EM_GAMEEVENT.RaceOpenValue, EM_GAMEEVENT.RaceInfoChange);

        Race.RaceInfo_CallBack3("""
            <root><tournament tid="12" times="600" time="60" players="2" pool="9K" vipbonus="2" rank="0,4,900,Ann,6,1|0,5,800,Me,7,0,3"
            winplayers="0,1,9900,5K,Bob,9,2" history="1,Pearl,3,2K,today"/></root>
            """, null);
        Assert.Equal(["RaceOpenValue", "RaceInfoChange"], heard.Lines);
        Assert.Equal(1, Race.F_GetSelfRankIndex());
        Assert.Equal(("3", 2, "5K", "Pearl"), (Race.F_GetNearRankInfoByIndex(1)!.avatar, Race.F_GetNearRankInfoByIndex(0)!.Multiply,
            Race.F_GetAllRankInfoByIndex(0)!.reward, Race.F_GetHistoryByIndex(0)!.missionName));

        Race.RaceInfo_CallBack3("""<root><tournament tid="0"/></root>""", null);
        Assert.Equal((false, 60, 1), (Race.V_IsOpenRace, Race.V_GetRaceInfo.m_endLenth, Race.V_GetReawardNum));
    }

    const string Top = """topRank="0,1,9900,5K,Bob,9,2" level="Pearl" """;
    const string Prize = """rank="2" score="9" bonus="100" vipbonus="10" plg="5000" product="4.99_wheel" tourId="t" """;

    /// <summary>What is queued, whether the scene hears of it, and whether the reply is read to its end.</summary>
    [Theory]
    [InlineData(Prize + Top, false, 1, true, true)]
    [InlineData(Prize, false, 0, false, true)]
    [InlineData(Top, false, 0, true, false)]
    [InlineData(Top, true, 1, true, true)]
    public void A_result_is_shown_to_whom_it_concerns(string result, bool wantsAll, int queued, bool told, bool readOn)
    {
        Race.V_IfSendMeResule = wantsAll;
        var heard = new EventLog(m_rig, EM_GAMEEVENT.ScenceViewRace, EM_GAMEEVENT.AllRankOk);

        Race.RaceReward_CallBack($"""<root><tour {result}/><ranking istop10="true" type="1,3"/></root>""", null);

        Assert.Equal((queued, told, readOn), (Race.m_raceEndInfo.Count, heard.Lines.Contains("ScenceViewRace"), heard.Lines.Contains("AllRankOk")));
        if (readOn)
            Assert.Equal([0, 2], m_rig.DB.m_SettingDB.V_ListRankEff);
        if (queued > 0 && !wantsAll)
            Assert.Equal(("wheel", 16, 3f),
                (Race.V_GetRaceEndInfo!.TurntablePid, Race.V_GetRaceEndInfo.TurntableMega.Count, Race.V_GetRaceEndInfo.TurntableMega[9]));
    }

    [Fact]
    public void A_balance_told_at_a_tournaments_end_holds_what_else_the_reply_pays()
    {
        const string Reply = """<root><tour rType="find" plg="1500"/><premiumbonus coins="300" days="1"/></root>""";
        m_rig.DB.m_LvDB.m_NowPoint = 1000;

        Race.RaceReward_CallBack(Reply, null);
        m_rig.DB.m_ShopDB.Refresh(Reply, null);
        m_rig.DB.m_LvDB.CompareBalance();

        Assert.Equal(1500, m_rig.DB.m_LvDB.V_GetNowPoint);
    }
}
