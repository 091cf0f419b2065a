using Engine;
using Game.Core;
using Game.Data;
using Game.Data.Machines;
using Game.Data.Players;

namespace Tests.Data.Machines;

public class SpinReplyTests(MachineRig rig) : IClassFixture<MachineRig>
{
    SlotsMachineDB Slots => rig.Slots;

    [Theory]
    [InlineData(1500, 500)]
    [InlineData(600, 500)]
    [InlineData(400, 500)]      // what isn't there isn't taken
    [InlineData(1000, 0)]
    public void A_refused_spin_gives_the_stake_back_and_stops_the_reels(long balance, long stake)
    {
        rig.Enter();
        rig.DB.m_LvDB.F_SetPlayerPoint(balance);
        rig.DB.m_LvDB.TakeStake(stake);
        rig.Heard.Clear();

        rig.ReadSpin(Reply.Failed);

        Assert.Equal(balance, rig.DB.m_LvDB.V_GetNowPoint);
        Assert.True(Slots.V_NotEnoughMoney);
        Assert.DoesNotContain(0, Slots.m_slotsIcon);
        Assert.Contains((EM_GAMEEVENT.GetBuyPropResult, "0"), rig.Heard.Events);
        Assert.Contains((EM_GAMEEVENT.slotsResultOk, null), rig.Heard.Events);
    }

    [Fact]
    public void A_free_respin_that_fails_gives_back_nothing()
    {
        rig.Enter();
        rig.ReadResult("play='21:2_3_0-1,2'");
        rig.DB.m_LvDB.F_SetPlayerPoint(1_000_000);
        rig.Game.Reply("spin", Reply.Failed);

        Slots.F_RandFromServer();
        rig.Game.Player.Until(() => !Slots.m_IfSpinOnce, () => "no reply comes");

        Assert.True(Slots.V_NotEnoughMoney);
        Assert.Equal(1_000_000, rig.DB.m_LvDB.V_GetNowPoint);
    }

    [Fact]
    public void Bad_values_cost_only_themselves_and_the_reels_stop()
    {
        rig.Enter();
        rig.Heard.Clear();

        rig.ReadResult("icons='1,2,x,4' win='many' free='5' newfree='5' play='abc:1;49:3_1,2_7_1;12345:1;86:4' ic_num='7'");
        rig.Game.Forgive("can't be read"); // the wheel's outcome doesn't exist

        Assert.Equal((1, 2, 4), (Slots.m_slotsIcon[0], Slots.m_slotsIcon[1], Slots.m_slotsIcon[3]));
        Assert.DoesNotContain(0, Slots.m_slotsIcon.Take(15));
        Assert.Equal(5, Slots.V_FreeSpinNum);
        Assert.Equal(4, Slots.V_MutilNum);
        Assert.Equal(7, Slots.V_IconNowNum);
        Assert.Contains((EM_GAMEEVENT.slotsResultOk, null), rig.Heard.Events);
    }

    [Theory]
    [InlineData("win='many'", "many")]
    [InlineData("icons='1,2,3'", "1,2,3")]
    [InlineData("isCombi='7'", "isCombi")]
    [InlineData("play='20:5'", "missing")]
    [InlineData("play='abc:1'", "abc")]
    [InlineData("play='12345:1'", "12345")]
    public void A_fault_in_a_reply_is_one_line_in_the_log(string attribute, string told)
    {
        rig.Enter();
        rig.Heard.Clear();
        List<string> lines = [];
        void Hear(string text, string trace, LogLevel level) => lines.Add(text);

        Log.Received += Hear;
        rig.ReadResult(attribute + " ic_num='7'");
        Log.Received -= Hear;

        Assert.Contains(told, Assert.Single(lines, line => !line.StartsWith("spin:") && !line.StartsWith("SendEvent:")));
        Assert.Equal(7, Slots.V_IconNowNum);
        Assert.Contains((EM_GAMEEVENT.slotsResultOk, null), rig.Heard.Events);
    }

    [Fact]
    public void A_reply_counts_once()
    {
        rig.Enter();
        rig.ReadResult("win='70'");
        Slots.RandResult_CallBack("<root><result win='90' line='' special=''/></root>", null);

        Assert.Equal(70, Slots.V_LastWin);
    }

    [Fact]
    public void A_late_reply_brings_its_coins_but_isnt_read_into_the_next_machine()
    {
        rig.Game.Reply("spin", "<root><result win='90' plg='4321' line='' special=''/></root>");
        rig.Enter();
        Slots.F_RandFromServer();
        rig.Enter();
        rig.Game.Player.Until(() => rig.DB.m_LvDB.V_GetNowPoint == 4321, () => "no coins come");

        Assert.NotEqual(90, Slots.V_LastWin);
    }

    [Fact]
    public void Lines_and_scatters_fill_parallel_lists()
    {
        rig.Enter();
        rig.ReadSpin("<root><result line='5,7,2,75|0,13,3_8_14,900,info' special='' five='true'/></root>");

        Assert.Equal(["", "3,8,14"], Slots.m_winLineList);
        Assert.Equal([2, 3], Slots.m_winNum);
        Assert.Equal(["75", "900"], Slots.m_winLineBonus);
        Assert.Equal("info", Slots.F_GetLineInfoByIndex(1));
        Assert.Equal(EM_RewardStyle.multiGoldReward, Slots.V_RewardStyle);
        Assert.True(Slots.V_IsMaxIconShow); // cell 14 lies on the last reel
        Assert.Equal((-1, -1, 1), (Slots.F_GetLineIdByIndex(2), Slots.F_GetWinIconIdByLine(2), Slots.F_GetWinIconNumByLine(2)));
        rig.Game.Forgive("查询中奖");
    }

    [Theory]
    [InlineData("0,5,1_2|0,12,3_4", new[] { 12, 5 })]
    [InlineData("0,12,3_4|0,5,1_2|0,6,9", new[] { 12, 5 })]
    [InlineData("0,13,1_2_3", new[] { 13 })]
    public void The_pick_game_is_the_first_special_win(string special, int[] symbols)
    {
        rig.Enter();
        rig.ReadSpin($"<root><result line='' special='{special}'/></root>");

        Assert.Equal(symbols, Slots.m_spePoint);
        Assert.Equal(EM_RewardStyle.SpecialReward, Slots.V_RewardStyle);
    }

    [Fact]
    public void A_run_of_free_spins_counts_down_and_ends_with_its_totals()
    {
        MissionDB.MissionInfo machine = rig.Enter();
        rig.ReadSpin("<root><result line='' special='0,13,1_4_7' free='10' newfree='10'/></root>");
        Assert.Equal((10, 10, 0), (machine.FreeTime, machine.FreeAll, machine.FreeBonusAll));
        Assert.True(Slots.V_InFreeSpin && Slots.V_IsStartFreeSpin && Slots.V_IsNewFreeSpin3);
        Assert.True(Slots.V_IsNewFreeSpin);

        rig.ReadResult("free='9' freerst='10,300'");
        Assert.Equal((9, 300), (machine.FreeTime, machine.FreeBonusAll));
        Assert.True(Slots.V_InFreeSpin);
        Assert.False(Slots.V_FirstEndFreeSpin);

        Slots.V_LockIconIndex.Add(3);
        rig.ReadResult("free='0' freerst='10,5000'");
        Assert.True(Slots.V_FirstEndFreeSpin && Slots.V_InFreeSpin);
        Assert.Equal(5000, Slots.V_FreeSpinBonusAll);
        Assert.Empty(Slots.V_LockIconIndex);

        machine.FreeTime = 3;
        rig.Heard.Clear();
        rig.ReadResult("");
        Assert.Equal(0, machine.FreeTime);
        Assert.Contains((EM_GAMEEVENT.EndFreeSpin, "1"), rig.Heard.Events);
    }

    [Fact]
    public void Four_free_spin_options_come_with_a_fifth()
    {
        MissionDB.MissionInfo machine = rig.Enter();
        rig.ReadResult("selfree='1_0_20,2_0_15,3_0_10,4_0_5' play='88:7_2,9'");

        Assert.Equal([1, 2, 3, 4, 5], machine.m_SellectFreeSpinIndexOne);
        Assert.Equal([20, 15, 10, 5, 7], machine.m_SellectFreeSpinNumOne);
        Assert.Equal((2, 9), (machine.SmFreeSpinMultL, machine.SmFreeSpinMultR));
    }

    [Fact]
    public void A_first_offer_and_a_mission_that_a_reply_doesnt_name_go_on()
    {
        SettingDB settings = rig.DB.m_SettingDB;
        rig.Enter();
        rig.ReadSpin("<root><first pid='p' remainder='60'/></root>");
        rig.ReadSpin("<root><target targetWin='500'/></root>");
        UnseenPrize.TakeGame(Reply.Parse("<root><game win='5'/></root>")["game"]);
        Assert.Equal(("p", 500), (settings.FiristBuy_pid, settings.SpinMission_targetWin));
    }

    [Fact]
    public void Achievements_name_the_first_new_list()
    {
        rig.Enter();
        rig.Slots.TakeFirstTop();
        rig.ReadSpin(
            "<root><achieves><achieve type='2' isFirst='true'/><achieve type='4' isFirst='true'/><achieve type='5' isFirst='true'/></achieves></root>");

        Assert.Equal((4, true, true, false), (Slots.V_IfFirstTop, Slots.V_IfTopFiveOfAKind, Slots.V_IfTopBigWin, Slots.V_IfTopFreeSpin));
    }
}
