using Server.Players;
using Tests.Rig;

namespace Tests.Classic;

/// <summary>Machines for high bets have one, which the player can't change.</summary>
public class FixedBetTests
{
    [Theory]
    [InlineData("PyramidTreasure", 50_000_000, 20_000)]
    [InlineData("PyramidTreasure", 4_000_000, 1000)]
    [InlineData("VampireNight", 400_000_000, 100_000)]
    [InlineData("VampireNight", 5000, 10)]
    public void The_bet_is_as_high_as_the_coins_last_for_a_hundred_spins(string machine, long coins, long bet)
    {
        using var table = new MachineTable(machine, 60, account => account.Coins = coins);
        Assert.Contains($"This machine has one bet: {bet * table.Machine.Lines.Count:n0}", table.Seen);
        table.Play(table.Blank);
        Assert.Equal($"{bet}", LastBet(table));
    }

    [Fact]
    public void The_bet_follows_the_coins_at_the_next_visit_and_stays_behind_in_the_machine()
    {
        using var table = new MachineTable("PearlPalace", 60);
        table.Play(table.Blank);
        string own = LastBet(table);

        Enter(table, "PyramidTreasure");
        table.Play(table.Blank);
        Assert.Equal("10000", LastBet(table));

        // free spins go on at the bet that has won them, what follows doesn't
        (table.State.FreeLeft, table.State.FreeAll, table.Game.Account.Coins) = (1, 1, 1_000_000);
        table.ComeBack();
        Assert.Equal(10_000, table.Slots.m_selMult);
        table.PlayOut();
        table.AssertPaid("");
        Assert.Equal("200", LastBet(table));

        Enter(table, "JadeGarden");
        table.Play(table.Blank);
        Assert.Equal(own, LastBet(table));
    }

    static void Enter(MachineTable table, string machine)
    {
        table.Game.Enter(machine);
        table.PlayUntil(() => table.IsReady);
    }

    static string LastBet(MachineTable table) => table.Game.Requests.Last(request => request.Action == "spin").Form["bet"];

    [Fact]
    public void A_new_level_raises_the_fixed_bet_with_the_next_spin()
    {
        using var table = new MachineTable("PyramidTreasure", 49, account => (account.Coins, account.Experience) = (1_000_000_000, Levels.Reached(50) - 1));
        Assert.Equal(20_000 * 25, table.Slots.V_PlayCost);
        for (int spin = 0; spin < 2; spin++)
        {
            table.Press(table.Blank);
            table.PlayUntil(() => table.IsReady);
        }
        Assert.Equal((50_000L * 25, 50_000L), ((long)table.Slots.V_PlayCost, table.State.Bet));
    }
}
