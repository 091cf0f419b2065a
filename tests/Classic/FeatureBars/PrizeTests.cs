using Engine.Widgets;
using Game.Classic.FeatureBars.Prizes;
using Game.Core;

namespace Tests.Classic.FeatureBars;

public class PrizeTests
{
    [Theory]
    [InlineData("ThunderPlains", "DedozEvezevaBar")]
    [InlineData("GloriousWings", "GloriousPlay")]
    public void A_jackpot_counts_up_in_three_seconds_and_drops_at_once(string machine, string bar)
    {
        using var bars = new BarTable(machine);
        Label grand = bars.World.Find(bar)!.GetInChildren<PrizePanel>()!.GrandValue!;
        bars.Player.Wait(3);
        long low = 250 * bars.Slots.V_PlayCost;
        Assert.Equal(low, Shown());

        bars.Slots.F_SetPlayerBet(100);
        long high = 250 * bars.Slots.V_PlayCost;
        bars.Player.Wait(1.5f);
        Assert.InRange((Shown() - low) / (double)(high - low), 0.48, 0.52);
        bars.Player.Wait(1.6f);
        Assert.Equal(high, Shown());

        bars.Slots.F_SetPlayerBet(20);
        Assert.Equal(low, Shown());

        long Shown() => long.Parse(grand.Text.Replace(",", ""));
    }

    [Fact]
    public void A_super_jackpot_has_a_tile_for_each_the_smallest_first_and_pays_their_sum()
    {
        using var bars = new BarTable("VampireNight");
        bars.Reply("""play="84:0,0,0_7-2,3-0" """, until: () => bars.Player.Sees("DOUBLE JACKPOT!"));

        Assert.Equal((280, -280), (bars.World.Find("Minor(Clone)")!.X, bars.World.Find("Grand(Clone)")!.X));
        bars.PlayAlong();
        Assert.Single(bars.Table.Heard.Events, (EM_GAMEEVENT.OnlyAddCoinAdmin, $"{160 * bars.Slots.V_PlayCost}"));
    }

    [Theory]
    [InlineData("WildRose", "79:0,0,0__1")]                       // no reels
    [InlineData("ThreePandas", "112:7_9_0")]                      // too wide
    [InlineData("ThreePandas", "111:0,0,0_0_1_2,3_2_7_0")]        // no such jackpot
    [InlineData("LanternFestival", "57:12_12_0_3_9_100")]         // no such reward
    [InlineData("SoaringEagle", "51:7,1")]                        // no such reel
    public void What_cannot_be_shown_does_not_block_the_machine(string machine, string play)
    {
        using var bars = new BarTable(machine);
        bars.Reply($"""play="{play}" """);
        Assert.True(bars.Table.IsReady);
    }

    [Theory]
    [InlineData("EmeraldGrove", "lock")]
    [InlineData("TridentTides", "respin")]
    public void Respins_that_were_left_go_on_for_nothing_at_the_next_visit(string machine, string trick)
    {
        using var bars = new BarTable(machine);
        bars.Table.Press(trick);
        bars.Player.Until(() => bars.Slots.V_NowMission.HasRezezoRespin, () => "no respin");
        int spins = bars.Table.Spins;
        bars.Table.Game.Enter(machine);
        bars.Player.Wait(0.2f);
        Assert.True(bars.WildReels.Any() || bars.World.Find("Symbol(Clone)/Pop") != null);
        long coins = bars.Table.Game.Account.Coins;

        bars.PlayAlong();
        Assert.True(bars.Table.Spins > spins);
        Assert.True(bars.Table.Game.Account.Coins >= coins);
        bars.Play(bars.Blank);
        Assert.Empty(bars.WildReels);
    }

    [Fact]
    public void Saved_rounds_begin_at_the_next_visit_each_with_its_bet()
    {
        using var bars = new BarTable("SoaringEagle");
        var states = bars.Table.Game.Server.Players.Single().Get<global::Server.Machines.MachineStates>();
        states.Machines[bars.Slots.V_NowMission.Id].Bars.SavedBets = [100, 10];
        bars.ComeBack();

        Assert.Empty(states.Machines[bars.Slots.V_NowMission.Id].Bars.SavedBets);
        Assert.Superset(new HashSet<string> { "2,500", "250" }, bars.Seen);
    }

    [Fact]
    public void A_saved_round_of_free_spins_follows_the_one_that_has_won_it()
    {
        using var bars = new BarTable("SoaringEagle");
        bars.PlayInFreeSpins("save");

        Assert.Contains(bars.Table.Game.Requests, request => request.Action == "selfree");
        Assert.True(bars.Table.Heard.Events.Count(heard => heard == (EM_GAMEEVENT.EndFreeSpin, "1")) >= 2);
        Assert.Empty(bars.Slots.V_NowMission.SaveRespinBet);
        int spins = bars.Table.Spins;
        bars.Play(bars.Blank);
        Assert.Equal(spins + 1, bars.Table.Spins);
    }
}
