using Engine;
using Game.Core;
using Game.Data.Machines;
using Tests.Content;

namespace Tests.Data.Machines;

public class PickGameTests(MachineRig rig) : IClassFixture<MachineRig>
{
    RedoubleDB Picks => rig.DB.m_RedoubleDB;

    void Begin(EM_MiniGameType type, string result)
    {
        rig.Enter().GameType = type;
        Picks.m_NewGameData = null;
        Picks.ResetGameInfo();
        rig.Heard.Clear();
        Picks.MiniInfo_CallBack(result, null);
    }

    [Fact]
    public void One_pick_more_than_the_limit_counts()
    {
        Begin(EM_MiniGameType.Selectlimit, "<result num='100,0,250' endFlag='2' win='350' gold='123456'/>");

        Assert.Equal([100, 0, 250, 0], Enumerable.Range(0, 4).Select(_ => Picks.F_GetShowScore()));
        Assert.Equal((350, 2, 350), (Picks.V_SelectReward, Picks.V_GetErrNum, Picks.V_GetAllReward));
        Assert.Equal(123456, rig.DB.m_LvDB.V_GetNowPoint);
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

    [Fact]
    public void Layouts_come_in_two_shapes()
    {
        Load("""
            <root>
              <startPopWin pos="1,2" StartBtn="3,4" WinImg="5,6" PicksBtn="btn" selImg="on" NotSel="off" selImgColor="255,0,0"/>
              <endPopWin pos="0,0" StartBtn="0,0" WinImg="0,0" scorePos="0,0"/>
              <gamePanel PosXList="10,20,30" PosYList="5,6,7" FailsImg="no" ScoreImg="yes" falseLab="" CovertImgList="a,b" CovertImgZoom="1,0.5"
                ContentImgList="c" Color="0,0,255" NotSelColor="0,0,0" UpLabPos="0,0" UpLabSize="0,0" CovertImgSize="0,0" PicksImg="more"/>
              <errPanel pos="0,0" err1Pos="0,0" err2Pos="0,0"/><infoPanel pos="0,0" scorePos="0,0" Color="0,0,0" Size="0,0"/>
            </root>
            """);
        RedoubleDB.SelectLimtMiniGame layout = Picks.V_GetGamePos;
        Assert.Equal([new(10, 5), new(20, 6), new(30, 7)], layout.ContentInfo!);
        Assert.Equal((new Color(1, 0, 0), 184 / 255f), (layout.SelectImgColor, layout.NotPicksImgColor.R));
        Assert.Equal([1, 0.5f], layout.CovertImgZoom!);
        Assert.Null(Picks.V_NewMiniGameInfo);

        Load("<NewGameRoot><game type='3' speed='2'/></NewGameRoot>");
        Assert.Equal((EM_MiniGameType.SelectPickNum, "2"), (Picks.V_NewMiniGameInfo!.GameType, Picks.V_NewMiniGameInfo.GameData!["speed"]));
        Assert.Null(Picks.V_NewMiniGameInfo.BoxData);
        Picks.MiniInfo_CallBack("<result num='1' endFlag='1' win='5'/>", null);
        Assert.Equal("5", Picks.V_NewMiniGameInfo.GameData["win"]);

        void Load(string gameSet)
        {
            rig.Enter();
            rig.Game.Root.m_ResHelper.Package = PackageOf.Texts(("text/GameSet.xml", gameSet));
            Picks.F_InitMiniGame();
        }
    }
}
