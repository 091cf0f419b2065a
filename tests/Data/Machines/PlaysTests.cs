using Game.Core;
using Game.Data.Machines;
using Tests.Rig;

namespace Tests.Data.Machines;

/// <summary>What single features say in a spin's result.</summary>
public class PlaysTests(MachineRig rig) : IClassFixture<MachineRig>
{
    static readonly Dictionary<string, Func<SlotsMachineDB, object?>> s_seen = new()
    {
        ["respins"] = slots => $"{slots.V_IfRespin} {slots.V_RespinNum}/{slots.V_RespinAll} {List(slots.V_RespinAnim.GetValueOrDefault(0))}",
        ["wild cells"] = slots => $"{slots.V_IsNeedChangeWild} {List(slots.V_ChangeWildIndex)}",
        ["circling wilds"] = slots => List(slots.WildCircle),
        ["free-spin wheel"] = slots => List(slots.V_FreeSpinTurnReSult),
        ["special"] = slots => slots.F_GetSpeWinIconPosByIndex(0),
        ["position bonus"] = slots => $"{slots.V_IfPositionBonusOnce} {slots.V_PositionBonusBonusOne}",
        ["one jackpot"] = slots => $"{slots.m_NowMission.OneJackPotGo}/{slots.m_NowMission.OneJackPotAll} {slots.m_NowMission.OnceMajor} "
            + $"{slots.V_IfOneJackPotCollect} {slots.V_IfOneJackPotBonus} {List(slots.V_JackPotOld)}",
        ["all jackpots"] = slots => $"{List(slots.m_NowMission.AllJackPot)} {slots.m_NowMission.AllJackPotBonus} {List(slots.V_JackPotOld)}",
        ["prize"] = slots => slots.m_NowMission.OnceRewardNum,
        ["last win"] = slots => slots.V_LastWin,
        ["free bet"] = slots => slots.V_FreeBet,
        ["scatter wheel"] = slots => $"{slots.V_TurntableScattarResult} {slots.V_IfTurntableScattar} {slots.V_IfTurntableFreeSpin}",
        ["multiplier"] = slots => slots.V_MutilNum2,
        ["time bar"] = slots =>
            $"{slots.V_TimeBarTime} {slots.V_TimeBarGo}/{slots.V_TimeBarAll} {slots.V_TimeBarBonusAll} " +
            $"{slots.V_TimeBarBonusC} {slots.m_NowMission.AllTimeBarTurn}",
        ["dragons"] = slots =>
            $"{slots.F_GetDragonsCount()} {slots.F_GetDragonsDataByIndex(10)?.DragonsGo}/{slots.F_GetDragonsDataByIndex(10)?.DragonsAll} " +
            $"{List(slots.V_DragonsPosList)}",
        ["collect bar"] = slots =>
            $"{slots.V_IfGetDiamond} {slots.V_IconNowNum}/{slots.V_IconFullNum} {slots.V_IfGetDiamondBonus} {slots.V_IfGetDiamondBonus2}",
        ["top collect"] = slots => $"{slots.StartRewardTopCollectNum} {slots.RewardCoins} {List(slots.TopCollectMinigame)}",
        ["cell 4"] = slots => slots.F_GetIconIntByIndex(4),
        ["light"] = slots => List(slots.AlightIconPos.Select(cell => $"{cell.Key}:{cell.Value}")),
    };

    static string List<T>(IEnumerable<T>? items) => items is null ? "none" : string.Join(',', items);

    [Theory]
    [InlineData("21:1_5_0-3,8", "respins", "True 1/5 3,8")]
    [InlineData("21:", "respins", "False -1/0 none")]
    [InlineData("115:14-3", "wild cells", "True 6,10,14")]
    [InlineData("115:6-1,14-3", "wild cells", "True 6,10,14")]
    [InlineData("115:", "wild cells", "False ")]
    [InlineData("102:f0_7_", "wild cells", "False ")]       // a wild that is there already
    [InlineData("100:a_9,3|b_1", "wild cells", "True 1,3,9")]
    [InlineData("70:2-9,1|1-4", "circling wilds", "1_2,4_1,9_2")]
    [InlineData("33:3", "free bet", "3")]
    [InlineData("50:2", "free bet", "2")]
    [InlineData("52:", "free bet", "0")]
    [InlineData("37:1_5,10", "scatter wheel", "1 False True")]
    [InlineData("39:4_5,10", "scatter wheel", "4 True False")]
    [InlineData("49:3_1,2,3_1_5,10,20", "free-spin wheel", "10,5,20")]
    [InlineData("37:2_1,2,3", "special", "4_11")]
    [InlineData("31:2,5,9_100", "position bonus", "True 33")]
    [InlineData("31:_0", "position bonus", "False 0")]
    [InlineData("29:3_10_100,200,300", "one jackpot", "3/10 200 False False 51,2,253")]
    [InlineData("108:3_10_100,200,300_4-2_2_777", "one jackpot", "3/10 200 True True 51,777,253")]
    [InlineData("28:10,20,30_2_1,500", "all jackpots", "10,20,30 1500 7,1500,9")]
    [InlineData("28:10,20,30", "all jackpots", "10,20,30 0 ")]
    [InlineData("84:100,500,900_x-0,y-2", "prize", "1300")]
    [InlineData("79:100,500,900_x_3", "prize", "5")]
    [InlineData("79:100,500,900_x_0", "prize", "150")]
    [InlineData("59:1,2,3_1_3_a,b_4000", "last win", "4000")]
    [InlineData("204:3", "multiplier", "3_3")]
    [InlineData("204:1", "multiplier", "1_1")]
    [InlineData("48:30_1_5_6_900_100_3_a_b", "time bar", "30 5/6 900 800 a_b")]
    [InlineData("25:8_20_3_1000,10_20_7_1000|8,8|0|0", "dragons", "2 7/20 8,8")]
    [InlineData("41:1,2_3_5_1", "collect bar", "True 2/5 False True")]
    [InlineData("57:10_4_1__2_50_3_x_a,b", "top collect", "2 150 a,b")]
    [InlineData("118:1_x_a-4-3,b-5-9", "cell 4", "15")]
    [InlineData("72:3,4_2", "light", "3:0,4:0,1000:1,1001:1")]
    public void Plays_are_read(string play, string what, string expected)
    {
        MissionDB.MissionInfo machine = rig.Enter();
        (machine.OnceMinor, machine.OnceMajor, machine.OnceGrand, machine.OnceRewardNum) = (1, 2, 3, 5);
        (machine.OnceMinorBase, machine.OnceGrandBase) = (1, 5);
        machine.AllJackPot = [7, 8, 9];
        rig.Slots.Put(("m_IconNowNum", 0), ("m_cost", 50));

        rig.ReadResult($"icons='1,2,3,4,9,5,6,7,8,1,2,9,3,4,5' win='60' play='{play}'");

        Assert.Equal(expected, s_seen[what](rig.Slots)?.ToString());
    }

    /// <summary>Nothing that a server may say, or leave out, stops a reply.</summary>
    [Fact]
    public void Every_play_type_survives_any_content()
    {
        string[] contents = ["", "1", "1_2", "1,2,3_4,5_6", "1,2,3,4_1-2,3-4_5_6_7_8_9_10_11", "a|b_c|d-e~f,g", "_____", "-1_-1_-1"];
        foreach (string content in contents)
            for (int type = 1; type < 220; type++)
            {
                rig.Enter();
                rig.Heard.Clear();
                rig.ReadResult($"play='{type}:{content}'");
                rig.Game.Player.Until(() => rig.Heard.Events.Contains((EM_GAMEEVENT.slotsResultOk, null)),
                    () => $"the reels never stop after {type}:{content}");
            }
        rig.Game.Forgive("can't be read");
    }
}
