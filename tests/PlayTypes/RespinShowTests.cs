using Engine.Widgets;
using Game.Core;
using Game.Features;
using Game.Features.Respins;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>What seldom happens on a board of prizes.</summary>
public class RespinShowTests
{
    static readonly int[] s_six = [0, 1, 2, 3, 4, 5], s_all = [.. Enumerable.Range(0, 15)];

    static string Prizes(IEnumerable<int> cells, string kind = "0~") => string.Join(',', cells.Select(cell => $"{cell}~{kind}1000"));

    /// <summary>Begins a round, and lets its first respin be the one told.</summary>
    static MachineTable Begin(string machine, string trigger, int[] prizes, string respin)
    {
        MachineTable table = new(machine, 9);
        table.PressTold(trigger, table.Icons(20, s_six));
        table.PlayUntil(() => RespinManager.Instance.IsEnterRespin);
        table.Tell(respin, table.Icons(20, prizes, 2 * prizes.Length));
        return table;
    }

    [Fact]
    public void A_full_board_shows_the_Grand_and_counts_it_before_the_prizes()
    {
        using MachineTable table = Begin("StormTemple", $"180:0,0,0,0_0_3_{Prizes(s_six)}_15-6", s_all,
            $"180:0,0,0,0_0_0_{Prizes(s_all)}_15-15-250000_250000_265000");
        table.PlayUntil(() => table.Shows(EM_AlertStyle.ComJackPotBonus));
        Assert.Equal(15, table.Count("lockIcon_"));
        table.PlayUntil(() => table.Count("Bolt") > 0);
        Assert.Equal("250,000", table.Text("Settling/Total"));
        table.PlayUntil(() => table.Text("Settling/Total") == "265,000");
        table.PlayUntil(() => table.IsReady);
    }

    [Fact]
    public void The_Kings_cells_lock_only_after_his_visit_and_then_the_Queen_raises_prizes()
    {
        using MachineTable table = Begin("RoyalRoses", $"202:0,0,0,0__0_3_{Prizes(s_six)}_15-6", s_six,
            $"202:0,0,0,0_9,11_0_3_{Prizes([.. s_six, 9, 11])}_15-8_0~0~7000");
        table.PlayUntil(() => table.Count("whiteRose_") == 2);
        Assert.Equal(6, table.Count("lockIcon_"));
        table.PlayUntil(() => table.Count("lockIcon_") == 8);
        Assert.False(table.Player.Sees("7K"));
        table.PlayUntil(() => table.Player.Sees("7K"));
        Assert.Equal(2, table.Spins);
        Assert.True(table.Player.Sees("3 SPINS LEFT"));
    }

    [Fact]
    public void A_pick_shows_its_award_in_the_chosen_box_and_only_then_adds_it()
    {
        int[] both = [.. s_six, .. s_six.Select(cell => cell + 15)];
        using MachineTable table = Begin("DiamondVault",
            $"157:0,0,0,0_1_0-5_{string.Join(',', s_six.Select(cell => $"{cell}~0~{cell + 15}"))}_{Prizes(both, "")}",
            both, $"157:0,0,0,0_1_1-10__{Prizes(both, "")}_5-3,5,8");
        table.PlayUntil(() => table.Player.Sees("Lid"));
        Assert.Equal("5", table.Text("Count/All"));
        table.Player.Press("Box1/Lid");
        Assert.Equal(["+3", "+5", "+8", "10"], new[] { "Box0/Number", "Box1/Number", "Box2/Number", "Count/All" }.Select(table.Text));
        table.PlayUntil(() => NewSlotModel.Instance.UnRollColsCount == 4);
    }

    [Fact]
    public void Rows_open_when_their_counts_run_out()
    {
        int[] first = [0, 1, 2, 3, 8, 9];
        using var table = new MachineTable("MoonTower", 9);
        table.PressTold($"153:0,0,0,0_{Prizes(first)}_1_{string.Join(',', first)}_3_1,1,7,11", table.Icons(20, s_six, 20));
        table.PlayUntil(() => table.Count("Row") == 4);
        table.Tell($"153:0,0,0,0_{Prizes([.. first, 10])}_1_{string.Join(',', first)},10_3_0,0,6,10", table.Icons(20, [.. first, 10], 40));
        table.PlayUntil(() => table.Count("RowOpens") == 1);
        Assert.Equal(["", "", "6", "10"], Enumerable.Range(5, 4).Select(row => table.Text($"Row{row}/Count")));
        Assert.Equal(7, table.Count("lockIcon_"));
    }

    [Fact]
    public void Respins_that_roses_win_are_counted_only_while_the_reels_stand()
    {
        const string First = "0~0~2,3~0~3,6~0~4", All = First + ",7~0~5_0,3,6";
        using var table = new MachineTable("RoseCastle", 9);
        for (int round = 0; round < 2; round++)
        {
            table.PressTold($"140:0,0,0_0~2,3~3,6~4_3_3_{First}_0,3,6", table.Icons(20, [0, 3, 6]));
            table.PlayUntil(() => Count() != "");
            Assert.Equal("number3", Count());
            table.Tell($"140:0,0,0_7~5_3_3_{All}", table.Icons(20, [7]));
            table.PlayUntil(() => Count() == "number2");
            table.PlayUntil(() => Count() == "number3");
            Assert.DoesNotContain(table.Reels.slotColumns, reel => reel.IsRolling);
            table.Tell($"140:0,0,0__0_3_{All}_0_0_40", table.Blank);
            table.PlayUntil(() => table.IsReady && Count() == "");
        }

        string Count() => table.World.Find("Banners/Respin") is { Active: true } ? RespinCtrl.Instance!.timeLabel.SpriteName : "";
    }

    [Theory]
    [InlineData("StormTemple", "180:0,0,0,0_0_0_1~0~40000_15-1")]
    [InlineData("RoyalRoses", "202:0,0,0,0__0_0_1~0~40000_15-1")]
    public void A_prize_on_the_reels_follows_the_bet(string machine, string play)
    {
        using var table = new MachineTable(machine, 30);
        table.PressTold(play, table.Icons(20, [1]));
        table.PlayUntil(() => table.IsReady);
        Assert.True(table.Player.Sees("40K"));
        long bet = table.Slots.V_PlayCost;
        table.Player.Press("Add");
        Assert.NotEqual(bet, table.Slots.V_PlayCost);
        Assert.True(table.Player.Sees(FunctionUtil.MomeyConvert2(40000 * table.Slots.V_PlayCost / bet)));
    }

    [Theory]
    [InlineData("MoonTower", "20")]
    [InlineData("ScarabLamps", "22")]
    public void Prizes_that_pass_by_are_written_like_those_that_land(string machine, string symbol)
    {
        using var table = new MachineTable(machine, 9);
        while (table.Slots.V_PlayCost > 400)
            table.Player.Press("Minus");
        SlotColumn reel = table.Reels.slotColumns[0];
        SlotIcon icon = reel.GetIconByIndex(0)!;
        IEnumerable<string> written = Enumerable.Range(0, 40).Select(_ =>
        {
            reel.CheckAddLabel(icon, symbol);
            return icon.Node.GetInChildren<Label>()!.Text;
        });
        Assert.Equal(["1.2K", "1.6K", "400", "800"], written.Distinct().Order());
    }

    [Fact]
    public void A_big_wild_hides_its_cells_until_the_next_spin()
    {
        using var table = new MachineTable("StormTemple", 9);
        table.PressTold("181:4-11-2", table.Icons(11, [4]));
        table.PlayUntil(() => table.IsReady);
        var view = (NewSlotView)NewSlotCtrl.Instance!.newSlotView;
        Assert.Equal([false, false, true], view.GetColSpinReslut(1).Select(icon => icon.sp.Enabled));
        table.PressTold("", table.Icons(11, []));
        table.PlayUntil(() => table.IsReady);
        Assert.Equal(0, table.Count("BigWild"));
        Assert.All(view.slotColumns[1].GetAllSlotIcons(), icon => Assert.True(icon.sp.Enabled));
    }
}
