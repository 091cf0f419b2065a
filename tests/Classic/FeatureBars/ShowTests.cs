using Engine;
using Game.Classic.FeatureBars.Shows;
using Game.Core;

namespace Tests.Classic.FeatureBars;

public class ShowTests
{
    const string ThreeEggs = "12,2,3,4,5,6,12,8,10,10,1,2,12,4,5";

    [Theory]
    [InlineData("LanternFestival", """play="72:1,4,7,9,13_0" """, 7)]
    [InlineData("ThunderPlains", """chunkIconChange="11_2*2-3,4,6,7" """, 4.5)]
    [InlineData("DiamondNights", """play="117:1*3-6,7,8_false" """, 2.1)]
    [InlineData("WildRose", """frog="5-6_1" """, 10)]
    public void The_reels_are_held_for_a_show(string machine, string says, double seconds)
    {
        using var bars = new BarTable(machine);
        bars.Reply(says, until: () => true);
        bars.Player.Until(() => bars.Slots.StopSpinTime > 0, () => "nothing holds them");
        double start = bars.World.Now;
        int stops = bars.Heard(EM_GAMEEVENT.slotsResultOk);
        bars.Player.Until(() => bars.Heard(EM_GAMEEVENT.slotsResultOk) > stops, () => "they don't stop", 12);

        Assert.Equal(seconds, bars.World.Now - start, 0.1);
    }

    [Theory]
    [InlineData(0, "14")]
    [InlineData(6, "1234")]
    [InlineData(19, "23")]
    public void A_spreading_wild_has_no_arms_that_leave_the_grid(int cell, string arms)
    {
        using var bars = new BarTable("WildRose");
        bars.Reply($"""frog="9-{cell}_2" """);
        Node wild = bars.World.Find("SpreadingWild(Clone)")!;

        Assert.Equal(arms, string.Concat(wild.Children.Where(arm => arm.Name.StartsWith("JumpMove")).Select(arm => arm.Name[^1])));
        bars.Reply("");
        Assert.False(wild.Exists());
    }

    [Theory]
    [InlineData("100,M_2,P_3,500", 2, 200, 2)]
    [InlineData("P_2,100,200,900", 1, 300, 3)]
    [InlineData("3000000000,M_3", 2, 9_000_000_000, 2)]
    public void The_egg_game_takes_its_picks_and_pays_what_the_server_says(string prizes, int picks, long win, int taken)
    {
        using var bars = new BarTable("LanternFestival");
        bars.Table.Game.Reply("speacial", $"""<result num="{prizes}" numFlag="{picks}" win="{win}" />""");
        bars.Play(ThreeEggs);

        Assert.Equal(taken, bars.Heard(EM_GAMEEVENT.CheckAlightIconBoom));
        Assert.Contains($"{win:n0}", bars.Seen);
        Assert.Single(bars.Table.Heard.Events, (EM_GAMEEVENT.OnlyAddCoinAdmin, $"{win}"));
    }

    [Fact]
    public void An_egg_game_that_the_server_does_not_answer_waits_for_the_next_visit()
    {
        using var bars = new BarTable("LanternFestival");
        bars.Table.Game.Reply("speacial", "<root></root>");
        bars.Play(ThreeEggs);
        Assert.DoesNotContain("MULTIPLIER", bars.Seen);

        bars.Table.Game.Restore("speacial");
        bars.Table.Game.Enter("LanternFestival");
        bars.Player.Until("MULTIPLIER");
    }

    [Fact]
    public void The_hot_symbol_follows_the_bet_and_keeps_its_own_time()
    {
        using var bars = new BarTable("ArcticWild");
        bars.Reply("""play="20:65_2_0.5__0" """, until: () => bars.Player.Sees("01:04"));
        HotSymbol_pre banner = bars.World.Find<HotSymbol_pre>("HotSymbol(Clone)")!;
        bars.PlayAlong();
        bars.Reply("""play="20:3000_2_0.5__0" """);
        bars.Player.Press("Add");

        Assert.Equal($"${bars.Slots.V_PlayCost / 2:n0}", banner.SymbolLabPer.Text);
        bars.Player.Wait(65);
        Assert.False(banner.Node.Active || bars.Slots.m_IfHotSymbol);
    }
}
