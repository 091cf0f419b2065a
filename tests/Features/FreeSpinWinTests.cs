using Game.Core;
using Tests.Rig;

namespace Tests.Features;

/// <summary>WIN names what free spins have won, and at their end the coins rise by just that.</summary>
public class FreeSpinWinTests
{
    /// <param name="asked">What the spins bring, from the paid one on; with nothing asked its symbols win the run.</param>
    [Theory]
    [InlineData("LanternFestival", "")]
    [InlineData("PiggyTower", "top scatters scatters")]
    [InlineData("PiggyTower", "pigs scatters")]
    [InlineData("BumbleBingo", "free bingo")]
    public void WIN_is_what_they_have_won(string machine, string asked)
    {
        using var table = new MachineTable(machine, 60);
        foreach (string round in asked.Split(' '))
        {
            int spins = table.Spins;
            if (spins == 0)
                table.Press(round == "" ? table.Scatters : round);
            else
                table.Game.Root.m_PhoneHelper.AdminTestValue = round;
            table.PlayUntil(() => table.Spins > spins);
        }
        do
        {
            table.Heard.Clear();
            table.PlayUntil(() => table.Heard.Count(EM_GAMEEVENT.StartSpin) > 0 || table.IsReady);
            Assert.Equal($"{table.State.FreeWin:#,#}", table.Text("Total"));
        }
        while (table.State.IsNextFree);
        table.AssertPaid();
    }

    [Fact]
    public void Coins_bought_meanwhile_are_counted_as_fast_as_the_win()
    {
        using var table = new MachineTable("PearlPalace", 30);
        table.Press(table.Scatters);
        table.PlayUntil(() => table.Slots.V_FreeSpinNum == 1);
        table.Game.Account.Coins += 2_000_000_000;
        Purse.TakeIn(2_000_000_000);
        Purse.CountWin(2_000_000_000);
        table.PlayOut();
        table.AssertPaid();
    }

    [Fact]
    public void The_coins_wait_with_the_choice()
    {
        using var table = new MachineTable("MagicLeprechaun", 30);
        table.Press(table.Scatters);
        table.Player.Until("btn1/Card", 40);
        long coins = table.Coins;
        Assert.Equal(coins, table.Game.Account.Coins - table.State.FreeWin);
        table.ComeBack();
        Assert.Equal(coins, table.Coins);
    }

    [Fact]
    public void Green_cells_are_there_again()
    {
        using var table = new MachineTable("PenguinParade", 60);
        table.Press(table.Scatters);
        table.PlayUntil(() => table.State.Held.Count > 0);
        table.ComeBack();
        int spins = table.Spins;
        table.PlayUntil(() => table.Spins > spins);
        Assert.NotEmpty(table.Shown("Green"));
    }
}
