using Game.Core;
using Game.Data.Machine;

namespace Tests.Data.Machine;

public class PickGameTests(MachineRig rig) : IClassFixture<MachineRig>
{
    RedoubleDB Picks => rig.Hub.m_RedoubleDB;

    void Begin(EM_MiniGameType type, string result)
    {
        rig.Enter().GameType = type;
        Picks.m_NewGameData = null;
        Picks.ResetGameInfo();
        rig.Heard.Events.Clear();
        Picks.MiniInfo_CallBack(result, null);
    }

    [Fact]
    public void One_pick_more_than_the_limit_counts()
    {
        Begin(EM_MiniGameType.Selectlimit, "<result num='100,0,250' endFlag='2' win='350' gold='123456'/>");

        Assert.Equal([100, 0, 250, 0], Enumerable.Range(0, 4).Select(_ => Picks.F_GetShowScore()));
        Assert.Equal((350, 2, 350), (Picks.V_SelectReward, Picks.V_GetErrNum, Picks.V_GetAllReward));
        Assert.Equal(123456, rig.Hub.m_LvDB.V_GetNowPoint);
        Assert.Contains((EM_GAMEEVENT.miniGameOk, "1"), rig.Heard.Events);
    }

    [Fact]
    public void Multipliers_and_more_picks_are_no_coins()
    {
        Begin(EM_MiniGameType.SelectMutli, "<result num='500,M_3,P_6,200,X_5' endFlag='4' win='2100'/>");
        Assert.Equal("5", Picks.V_LeftPicks);

        Assert.Equal([500, -1, -2, 200, 0], Enumerable.Range(0, 5).Select(_ => Picks.F_GetGameSelNum()));
        Assert.Equal((700, "x3", 6), (Picks.V_SelectReward, Picks.V_LeftMutil, Picks.V_StopGameStepNum));
    }

    [Fact]
    public void Stages_have_values_and_limits_of_their_own()
    {
        Begin(EM_MiniGameType.SelectPickNum, "<result num='1,2|3,4,5' endFlag='1|2' win='0'/>");

        Assert.Equal([3, 4, 5], Picks.F_GetGameNumInfoByScence(1));
        Assert.Equal((1, 2, 0), (Picks.F_GEtGameEndInfoByScence(0), Picks.F_GEtGameEndInfoByScence(1), Picks.F_GEtGameEndInfoByScence(-1)));
        Assert.Null(Picks.F_GetGameNumInfoByScence(2));
    }

    [Fact]
    public void A_reply_without_a_result_is_told()
    {
        Begin(EM_MiniGameType.Selectlimit, "<root/>");
        Assert.Contains((EM_GAMEEVENT.miniGameOk, "-1"), rig.Heard.Events);
    }
}
