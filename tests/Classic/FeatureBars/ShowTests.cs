using System.Numerics;
using Engine;
using Game.Classic.FeatureBars.Shows;
using Game.Classic.FeatureBars.Wilds;
using Game.Core;
using Tests.Rig;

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
        using var table = new MachineTable(machine, 40);
        table.PressTold(more: says);
        table.Player.Until(() => table.Slots.StopSpinTime > 0, () => "nothing holds them");
        double start = table.World.Now;
        int stops = table.Heard.Count(EM_GAMEEVENT.slotsResultOk);
        table.Player.Until(() => table.Heard.Count(EM_GAMEEVENT.slotsResultOk) > stops, () => "they don't stop", 12);

        Assert.Equal(seconds, table.World.Now - start, 0.1);
    }

    [Theory]
    [InlineData("LanternFestival", "72:_1")]
    [InlineData("PhoenixFlame", "201:0,0,0,0__1_")]
    public void Free_spins_fly_to_their_counter(string machine, string play)
    {
        using var table = new MachineTable(machine, 40);
        table.PressTold(play);
        table.PlayUntil(() => table.Shown("CollectMoveIcon").Count > 0);
        Node flying = table.Shown("CollectMoveIcon")[0];
        table.PlayUntil(() => flying.Scale.X == 0);
        Vector3 away = flying.WorldPosition - table.Console.ShowFreeSpin!.MoveTOShowAnim!.Node.WorldPosition;
        Assert.Equal((0, 0), (MathF.Round(away.X), MathF.Round(away.Y)));
    }

    [Theory]
    [InlineData(0, "14")]
    [InlineData(6, "1234")]
    [InlineData(19, "23")]
    public void A_spreading_wild_has_no_arms_that_leave_the_grid(int cell, string arms)
    {
        using var table = new MachineTable("WildRose", 40);
        table.PressTold(more: $"""frog="9-{cell}_2" """);
        table.PlayOut();
        Node wild = table.World.Find("SpreadingWild(Clone)")!;

        Assert.Equal(arms, string.Concat(wild.Children.Where(arm => arm.Name.StartsWith("JumpMove")).Select(arm => arm.Name[^1])));
        table.PressTold();
        table.PlayOut();
        Assert.False(wild.Exists());
    }

    [Theory]
    [InlineData("100,M_2,P_3,500", 2, 200, 2)]
    [InlineData("P_2,100,200,900", 1, 300, 3)]
    [InlineData("3000000000,M_3", 2, 9_000_000_000, 2)]
    [InlineData("100,200", 0, 300, 1)]
    [InlineData("100,200", 2_000_000_000, 300, 2)]
    public void The_egg_game_takes_its_picks_and_pays_what_the_server_says(string prizes, int picks, long win, int taken)
    {
        using var table = new MachineTable("LanternFestival", 40);
        table.Game.Reply("speacial", $"""<result num="{prizes}" numFlag="{picks}" win="{win}" />""");
        table.Play(ThreeEggs);

        Assert.Equal(taken, table.Heard.Count(EM_GAMEEVENT.CheckAlightIconBoom));
        Assert.Contains($"{win:n0}", table.Seen);
        Assert.Single(table.Heard.Events, (EM_GAMEEVENT.OnlyAddCoinAdmin, $"{win}"));
    }

    [Fact]
    public void An_egg_game_that_the_server_does_not_answer_waits_for_the_next_visit()
    {
        using var table = new MachineTable("LanternFestival", 40);
        table.Game.Reply("speacial", "<root></root>");
        table.Play(ThreeEggs);
        Assert.DoesNotContain("MULTIPLIER", table.Seen);

        table.Game.Restore("speacial");
        table.Game.Enter("LanternFestival");
        table.Player.Until("MULTIPLIER");
    }

    [Fact]
    public void Hot_symbols_pay_to_the_last_coin()
    {
        using var table = new MachineTable("ArcticWild", 30);
        table.PressTold("20:30_2_0.5_1,4_40000001", table.Icons(2, [1, 4]));
        table.PlayUntil(() => table.IsReady);
        Assert.Equal("40,000,001", table.Win);
    }

    [Fact]
    public void The_hot_symbol_names_its_prize_and_its_time_begins_anew_when_it_becomes_hot_again()
    {
        using var table = new MachineTable("ArcticWild", 40);
        table.PressTold(play: "20:65_2_0.5__0");
        table.PlayUntil(() => table.Player.Sees("01:04"));
        HotSymbol_pre banner = table.World.Find<HotSymbol_pre>("HotSymbol(Clone)")!;
        table.PlayOut();
        table.PressTold(play: "20:90_2_0.5__0");
        table.PlayUntil(() => table.Player.Sees("01:29"));
        table.PlayOut();

        Assert.Equal($"${table.Slots.V_PlayCost / 2:n0}", banner.SymbolLabPer.Text);
        table.Player.Wait(90);
        Assert.False(banner.Node.Active || table.Slots.V_IfHotSymbol);
    }

    [Fact]
    public void The_hot_symbol_is_still_there_after_a_visit_to_the_lobby()
    {
        using var table = new MachineTable("ArcticWild", 40);
        table.Play("hot");
        table.Game.GoTo("Scence");
        table.Player.Wait(10);
        table.ComeBack();

        HotSymbol_pre banner = table.World.Find<HotSymbol_pre>("HotSymbol(Clone)")!;
        Assert.InRange(banner.SymbolLab.Text, "00:10", "00:48");
        Assert.Equal($"${table.Slots.V_PlayCost / 2:n0}", banner.SymbolLabPer.Text);
    }

    /// <summary>Each machine in its own style, which a second one shows anew.</summary>
    [Theory]
    [InlineData("DynamiteMine", "fire", "Fire")]
    [InlineData("CaptainsCove", "tide", "Water")]
    [InlineData("GorillaGiants", "gilding", "Gold")]
    [InlineData("RocketReels", "stardust", "Stars")]
    public void A_symbol_that_is_hot_for_one_spin_says_so_until_that_is_over(string machine, string round, string style)
    {
        using var table = new MachineTable(machine, 40);
        for (int spin = 0; spin < 2; spin++)
        {
            table.Press(round);
            table.PlayUntil(() => table.Player.Sees("THIS SPIN"));
            Assert.True(table.World.Find($"HotSymbol(Clone)/Pop/{style}") is { Active: true });
            table.PlayUntil(() => table.IsReady);
            Assert.Null(table.World.Find("HotSymbol(Clone)"));
        }
    }

    [Fact]
    public void A_symbol_is_hot_at_the_bet_that_it_became_so_with()
    {
        const string ThreeHot = "2,2,2,7,8,9,3,4,5,6,7,8,9,3,4";
        using var table = new MachineTable("ArcticWild", 40);
        table.Play("hot");
        HotSymbol_pre banner = table.World.Find<HotSymbol_pre>("HotSymbol(Clone)")!;
        table.Player.Press("Add");
        table.Heard.Clear();
        table.Play(ThreeHot);
        Assert.Equal((0, false), (banner.Node.Alpha, IsPaid()));

        table.Player.Press("Minus");
        table.Play(ThreeHot);
        Assert.Equal((1, true), (banner.Node.Alpha, IsPaid()));

        bool IsPaid() => table.Heard.Events.Contains((EM_GAMEEVENT.OnlyAddCoinAdmin, $"{3 * table.Slots.V_PlayCost / 2}"));
    }

    [Fact]
    public void Hot_symbols_join_the_win_that_brings_free_spins()
    {
        using var table = new MachineTable("ArcticWild", 40);
        table.Play("hot");
        table.Press("13,2,7,2,13,7,7,2,13,4,5,6,7,8,9");
        table.Player.Until("START", 60);
        Assert.True(table.Slots.V_FreeSpinBonusAll > table.Slots.V_LastWin && table.Slots.V_LastWin > 0);
        Assert.Equal($"{table.Slots.V_FreeSpinBonusAll:n0}", table.Text("WinNum"));
    }

    [Fact]
    public void Birds_dive_also_when_they_have_not_landed_yet()
    {
        using var table = new MachineTable("SoaringEagle", 40);
        TwoBirdWild_pre birds = table.One<TwoBirdWild_pre>();
        table.Player.Until(() => birds.BirdFlyBack[0].Active, () => "they don't come", 10);
        table.Slots.V_FlyRankNum.AddRange([1, 3]);
        table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.hasTwoBirdWild);
        table.Player.Wait(3);

        Assert.Equal([175, -175], birds.BirdFlyBack.Select(bird => bird.Active ? bird.X : 0));
        Assert.DoesNotContain(birds.BirdStand, bird => bird.Node.Active);
    }

    [Fact]
    public void A_bird_that_flies_over_the_reels_lands_with_the_next_spin()
    {
        using var table = new MachineTable("SoaringEagle", 40);
        TwoBirdWild_pre birds = table.One<TwoBirdWild_pre>();
        birds.FlyOneEff();
        table.Player.Wait(9);
        Assert.Single(birds.BirdStand, bird => bird.Node.Active);

        table.Play(table.Blank);
        Assert.All(birds.BirdStand, bird => Assert.True(bird.Node.Active));
    }
}
