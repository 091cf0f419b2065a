using Game.Core;
using Game.Data;
using Game.Data.Players;
using Tests.Rig;

namespace Tests.Core;

/// <summary>Whatever becomes of a reply, the coins on the screen are those that the server has.</summary>
public class PurseTests
{
    [Fact]
    public void Coins_of_a_lost_reply_show_when_all_is_at_rest()
    {
        using var table = new MachineTable(level: 9);
        long before = table.Coins;
        LoseNext(table, "getCocktailBonus");
        Hub.Player.F_GetCocktailBonus();
        table.AssertPaid();
        Assert.True(table.Coins > before);
    }

    [Theory]
    [InlineData("PearlPalace")]
    [InlineData("CosmicFortune")]
    public void Free_spins_of_a_lost_reply_are_played(string machine)
    {
        using var table = new MachineTable(machine, level: 60);
        LoseNext(table, "spin");
        table.Press(table.Scatters);
        table.PlayUntil(() => table.State.FreeLeft > 0);
        table.PlayOut();
        Assert.Equal(0, table.State.FreeLeft);
        table.AssertPaid();
    }

    [Fact]
    public void A_spin_that_the_server_never_got_costs_nothing()
    {
        using var table = new MachineTable(level: 9);
        long before = table.Coins;
        table.Game.Reply("spin", _ =>
        {
            table.Game.Restore("spin");
            return Reply.Failed;
        });
        table.Play();
        table.AssertPaid();
        Assert.Equal(before, table.Coins);
    }

    [Fact]
    public void A_balance_that_is_wrong_without_a_failure_is_told_to_the_log()
    {
        using var table = new MachineTable(level: 9);
        Purse.GainCoins(5000);      // which no reply has brought
        Hub.Player.F_GetUserCollect(0);
        table.AssertPaid();
        Assert.Contains(table.Game.Errors, error => error.StartsWith(LevelDB.WrongBalance));
        table.Game.Forgive(LevelDB.WrongBalance);
    }

    /// <summary>The server answers, but the game doesn't hear it.</summary>
    static void LoseNext(MachineTable table, string action) => table.Game.Reply(action, form =>
    {
        table.Game.Restore(action);
        table.Game.Answer(action, form);
        return Reply.Failed;
    });
}
