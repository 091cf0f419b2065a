using Engine.Widgets;
using Game.Classic.FeatureBars;
using Game.Classic.FeatureBars.Collectors;
using Game.Classic.FeatureBars.Wilds;
using Game.Core;

namespace Tests.Classic.FeatureBars;

public class CollectorTests
{
    [Theory]
    [InlineData("ArcticWild", "TellersBar")]
    [InlineData("EmeraldGrove", "TellersBar")]
    [InlineData("PhoenixFlame", "DiamondBar")]
    [InlineData("GloriousWings", "WallerBar")]
    [InlineData("WildRose", "Hatters")]
    public void Several_symbols_end_their_collect_once_and_are_there_at_the_next_visit(string machine, string name)
    {
        using var bars = new BarTable(machine);
        int collects = 0;
        for (; bars.Slots.V_IconNowNum < 8; collects++)
            bars.Play("collect");

        Assert.Equal(collects, bars.Heard(EM_GAMEEVENT.DiamondPointEnd));
        float fill = bars.Slots.V_IconNowNum / 40f;
        Assert.Equal(fill, bars.World.Find<DiamondBar_pre>(name)!.DiamondSlide.Value);
        bars.ComeBack();
        Assert.Equal(fill, bars.World.Find<DiamondBar_pre>(name)!.DiamondSlide.Value);
    }

    [Fact]
    public void The_wheel_waits_for_its_tokens_to_reach_the_bar()
    {
        using var bars = new BarTable("PhoenixFlame");
        bars.Table.Press("wheel-tokens");
        bars.PlayAlong(() => bars.Slots.V_NowMission.IconNowNum > 0);

        Assert.Equal("8", bars.World.Find<DiamondBar_pre>("DiamondBar")!.NowDiamond!.Text);
        bars.PlayAlong();
        Assert.Equal(["0", "1"], bars.Table.Heard.Events.Where(heard => heard.Event == EM_GAMEEVENT.DiamondPoint).Select(heard => heard.Parameter));
    }

    [Fact]
    public void A_full_bar_of_lamps_opens_the_pick_game()
    {
        using var bars = new BarTable("DesertLamp");
        while (bars.World.SceneName != "MiniGame")
        {
            bars.Table.Press("collect");
            bars.Player.Wait(1);
            bars.PlayAlong(() => bars.World.SceneName == "MiniGame" || bars.Table.IsReady && !bars.Table.Game.Root.m_AlertMgr.F_IsHasAlert());
        }
        bars.PlayAlong(() => bars.Table.Game.DB.m_RedoubleDB.V_GetAllReward > 0);
        Assert.Single(bars.Table.Game.Requests, request => request.Action == "speacial");
    }

    [Fact]
    public void A_reward_blocks_the_next_spin_until_its_popup_has_closed_by_itself()
    {
        using var bars = new BarTable("TridentTides");
        bars.Table.Press("step-1");
        bars.PlayAlong(() => bars.World.Find("MoveBarWinStep(Clone)") != null);
        bars.Player.Wait(8);
        Assert.False(bars.Table.IsReady);

        bars.Player.Wait(2.5f);
        Assert.Contains((EM_GAMEEVENT.OnlyAddCoinAdmin, $"{3 * bars.Slots.V_PlayCost}"), bars.Table.Heard.Events);
        Assert.True(bars.Table.IsReady);
    }

    [Fact]
    public void The_free_spins_of_a_move_bar_have_the_bet_that_led_there()
    {
        using var bars = new BarTable("LanternFestival");
        bars.Play("step-1");
        long low = bars.Slots.m_selMult;
        while (bars.Slots.NowTopCollectNum is < 10 or >= 12)
            bars.Play("move");
        bars.Player.Press("MaxBet");
        long high = bars.Slots.m_selMult;
        while (bars.Slots.V_FreeSpinNum == 0)
        {
            int spins = bars.Table.Spins;
            bars.Table.Press("move");
            bars.PlayAlong(() => bars.Table.Spins > spins && bars.Table.IsReady || bars.Table.Spins > spins + 1);
        }

        Assert.InRange(bars.Slots.m_selMult, low + 1, high / 2);
        bars.PlayAlong();
        Assert.Equal(high, bars.Slots.m_selMult);
        Assert.Null(bars.World.Find("SpriteBarObj"));
    }

    [Fact]
    public void A_wild_reel_belongs_to_its_bet_and_other_marks_stay()
    {
        using var bars = new BarTable("ArcticWild");
        MarkRow marks = bars.World.Find<CollectWildTwoBar_pre>("CollectWildTwoBar")!.SpriteCollects;
        bars.Reply("""c62="1,0,2,0,0_0,7_0,0,2,0,0" """);
        bars.Reply("""c62="1,0,2,0,0__0,0,1,0,0" """);
        Assert.Equal([0, 4, 5], Enumerable.Range(0, 10).Where(marks.IsLit));
        Assert.Equal([2], bars.WildReels);

        bars.Slots.F_SetPlayerBet(100);
        Assert.Empty(bars.WildReels);
        bars.Slots.F_SetPlayerBet(20);
        Assert.Equal([2], bars.WildReels);
    }

    [Theory]
    [InlineData(2.5, "2.50")]
    [InlineData(3, "3")]
    [InlineData(12500, "12,500")]
    public void Amounts_have_decimals_only_when_they_need_them(double coins, string text) => Assert.Equal(text, FunctionUtil.Exact(coins));

    [Fact]
    public void The_notice_goes_with_the_first_spin()
    {
        using var bars = new BarTable("PhoenixFlame");
        Label notice = bars.World.Find("DiamondNotice")!.GetInChildren<Label>()!;
        Assert.Contains(notice.Text, bars.Player.Texts);
        bars.Table.Press(bars.Blank);
        bars.Player.Wait(0.1f);
        Assert.Null(bars.World.Find("DiamondNotice"));
    }
}
