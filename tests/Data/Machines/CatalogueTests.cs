using Game.Core;
using Game.Data;
using Game.Data.Machines;
using MissionInfo = Game.Data.Machines.MissionDB.MissionInfo;

namespace Tests.Data.Machines;

public class CatalogueTests(MachineRig rig) : IClassFixture<MachineRig>
{
    const string Required = "f='0' fn='0' fb='0' g='0' d='100' itm='0' sv='1'";

    MissionDB Catalogue => rig.DB.m_MissionDB;

    void Sync(string slots, string other = "") =>
        Catalogue.SlotsInfo_CallBack($"<root><base rs='http://host/ms3/' is='pics/'/>{other}{slots}</root>", null, true);

    MissionInfo SyncOne(string attributes)
    {
        Sync($"<slots type='0'><s sid='1' i='0' io='1' {Required} {attributes}/></slots>");
        return Catalogue.m_MissionDic[0];
    }

    [Fact]
    public void Machines_go_into_their_tabs()
    {
        Catalogue.V_NeedMissionType = "0";
        Sync($"""
            <slots type="0">
              <s sid="1025" n="One" i="0" io="1" it="1" res="one.ab" si="icons/one.png" sf="1_0_20,2_0_15,3_0_10,4_0_5" btc="1,2" {Required}/>
              <s sid="2" n="Two" i="1" io="2" rq="2" a="1" {Required}/>
              <s sid="3" n="Soon" i="2" is_c="1" ci="soon"/>
              <s sid="4" n="Twice" i="1" io="1" {Required}/>
              <s sid="5" n="Bad" i="3" io="x" a="10" pl="21:a_b;29:1" {Required}/>
            </slots>
            <slots type="2"><s sid="9" n="Nine" i="0" io="1" {Required}/></slots>
            """, "<maxBet value='10,20,50'/>");
        Assert.Single(rig.Game.Errors, "收到重复序号的关卡，关卡序号为:1\n");
        rig.Game.Forgive("收到重复序号的关卡");

        Assert.Equal(["One", "Two", "Soon", "Bad"], Catalogue.m_MissionDic.Values.Select(machine => machine.name));
        Assert.Equal([10, 20, 50], rig.DB.m_LvDB.m_Multiple2);
        Sync("", "<maxBet value=''/>");
        Assert.Equal([10, 20, 50], rig.DB.m_LvDB.m_Multiple2);
        MissionInfo one = Catalogue.F_GetChapterInfoById2(25)!;
        Assert.Equal(("http://host/ms3/one.ab", "pics/icons/one_2.png", ""), (one.DownUrl, one.IconUrl, one.btc));
        Assert.Equal(5, one.m_SellectFreeSpinIndexOne.Count);
        Assert.Equal(2, Catalogue.UnLockMissionNum);
        Assert.Equal("Nine", Catalogue.F_GetChapterInfoByName("Nine")?.name);
        Assert.Null(Catalogue.F_GetChapterInfoByIndex(Catalogue.V_MissionNum));

        Catalogue.CheckIsMissionIsOpen(10);
        Assert.Equal([false, true, false, false], Catalogue.m_MissionDic.Values.Select(machine => machine.islcok));

        Catalogue.SlotsInfo_CallBack("<root></root>", null, true);
        Assert.Equal(4, Catalogue.V_MissionNum);
    }

    [Theory]
    [InlineData(true, "<s sid='1' r='25'/><s sid='2' r='40'/>")]
    [InlineData(true, "<s sid='1' r='25'/><s sid='0'/><s sid='0'/><s sid='1' is_c='1'/>")]        // several may be still to come
    [InlineData(false, "<s sid='1' r='25'/><s sid='1' r='40'/>")]
    [InlineData(false, "<s sid='99999999999999999999' r='25'/>")]
    public void A_list_is_taken_when_its_machines_can_be_played(bool isPlayable, string machines)
    {
        Assert.Equal(isPlayable, MissionDB.IsPlayable(Reply.Parse($"<root><slots type='0'>{machines}</slots></root>")));
        rig.Game.Errors.Clear();
    }

    [Fact]
    public void A_machine_may_have_rules_of_its_own()
    {
        MissionInfo machine = SyncOne("ice='1,2__3' lb='500' levelani='crown.ab' adapter='0.9,-20' mb='50' bj='10,20' ne='11' fe='12,13' sh='1,0,1,2_3,1'");
        Assert.Equal([[1, 2], [], [3]], machine.IconOut.Values);
        Assert.Equal((500, "crown.ab", "0.9,-20", 50), (machine.ConstUseBet, machine.IconAniUrl, machine.adapter, machine.MinBet));
        Assert.Equal([10, 20, 11, 12, 13], [.. machine.JackpotBet, .. machine.IconOutSpin, .. machine.IconOutFreeSpin]);
        Assert.Equal((true, false, true, true), (machine.IsQuickRoll, machine.IsMovieBack, machine.IsMovieFont, machine.IsUseMiniGame));
        Assert.Equal([EM_PlayMovieTrigger.FreeSpin, EM_PlayMovieTrigger.Bonus], machine.requireMovie);
    }

    [Fact]
    public void Tiles_fill_columns_and_leave_room_for_promotions()
    {
        rig.DB.m_SettingDB.PropagandaAfterIndex = [0, 3];
        int[] sizes = [0, 0, 1, 2, 1, 1];
        Sync("<slots type='0'>" + string.Concat(sizes.Select((size, i) => $"<s sid='{i + 1}' i='{i}' it='{size}' io='1' {Required}/>")) + "</slots>");
        rig.DB.m_SettingDB.PropagandaAfterIndex = [];

        // columns are 260 wide; promotions take the first and the fourth, a divider 50 more after the double tile
        Assert.Equal([(-215, 120), (-215, -120), (45, 0), (695, 0), (1135, 0), (1395, 0)],
            Catalogue.m_MissionDic.Values.Select(machine => (machine.IconPosX, machine.IconPosY)));
        Assert.Equal([0, 3], Catalogue.ActivityWindowDic.Keys);
    }

    [Theory]
    [InlineData("28:7_100,200,300,400,500", "100,200,300,400,500", 1)]
    [InlineData("28:7_100", "100", 2)]
    [InlineData("28:7_100,200_1,2_1.5,2", "250,400", 0)]
    [InlineData("119:5,6,7,8_1,2,3,4", "105,105,206,307,408", -1)]
    [InlineData("79:5,6,7_1,2,3", "105,105,105,206,307", -1)]
    [InlineData("192:1,2,3,4,5_1,1,1,1,1", "101,102,103,104,105", -1)]
    [InlineData("23:1,2", "", -1)]
    public void Jackpot_panels_show_what_the_next_spin_could_win(string play, string shown, int panel)
    {
        MissionInfo machine = SyncOne($"r='1' pl='{play}'");

        Assert.Equal((shown, panel), (string.Join(',', machine.AllJackPot), machine.AllJackPotPanelType));
        Assert.Equal(panel == -1 ? null : [1], Catalogue.F_GetMissionPool(7));
    }

    [Fact]
    public void Rounds_that_wait_come_back_with_the_machine()
    {
        Assert.Equal((true, 2), (SyncOne("pl='21:2_5_0-3,8'").IfRespin, Catalogue.m_MissionDic[0].RespinNum));
        Assert.Equal((false, -1), (SyncOne("pl='21:'").IfRespin, Catalogue.m_MissionDic[0].RespinNum));
        Assert.Equal((2, 3, 500), SyncOne("pl='157:1,2,3,4_1,1,1,1_a_1-3_b_500'") is var round
            ? (round.New_RespinLeftTime, round.New_RespinTotalTime, round.New_BaseBet) : default);
        Assert.Equal("", SyncOne("btc='1' pl='95:true_1,2_5'").btc);
    }

    [Fact]
    public void Notices_wait_once_in_their_queue()
    {
        SyncOne("pl='28:7_100,200'");
        const string reply = """
            <root><pools><pool id="7" value="300,400"/><pool id="8" value="1"/><notice id="a" type="1" sid="1" name="Ann" bonus="500"/></pools>
            <notices><notice id="b" type="2" sid="1" name="" bonus=""/></notices></root>
            """;
        rig.Heard.Clear();
        for (int i = 0; i < 2; i++)
        {
            Catalogue.JackPot_CallBack2(reply, null);
            Catalogue.Race_CallBack(reply, null);
        }

        Assert.Equal([300, 400], Catalogue.m_MissionDic[0].AllJackPot);
        Assert.Equal(("a", ""), (Catalogue.F_GetScenceJackPotIndex(), Catalogue.F_GetScenceJackPotIndex()));
        Assert.Equal("500", Catalogue.F_GetScenceJackPot("a")!.bonus);
        Assert.Equal(["0", "1", "2", "0", "1", "2"],
            rig.Heard.Events.Where(heard => heard.Event == EM_GAMEEVENT.JackPotMissonOk).Select(heard => heard.Parameter!));
    }
}
