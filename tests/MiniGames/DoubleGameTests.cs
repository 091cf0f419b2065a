using Tests.Rig;

namespace Tests.MiniGames;

public class DoubleGameTests
{
    static MachineTable Open()
    {
        var table = new MachineTable("FrontierGold");
        table.Play("1,9,2,3,9,4,5,9,6,7,8,10,1,2,3");
        table.Player.Press("DOUBLE");
        table.Player.Until("TAKE WIN");
        return table;
    }

    static void Leave(MachineTable table)
    {
        if (table.Player.Sees("TAKE WIN"))
            table.Player.Press("TAKE WIN");
        table.Player.UntilGone("DOUBLE OR NOTHING");
        table.Settle();
    }

    [Fact]
    public void SPIN_right_after_DOUBLE_spins_nothing()
    {
        using var table = new MachineTable("FrontierGold");
        table.Play("1,9,2,3,9,4,5,9,6,7,8,10,1,2,3");
        int spins = table.Spins;
        table.Player.Press("DOUBLE");
        table.Player.Press("Spin");
        table.Player.Until("DOUBLE OR NOTHING");

        Assert.Equal(spins, table.Spins);       // the server would take its win for the stake
    }

    [Theory]
    [InlineData("RED")]
    [InlineData("BLACK")]
    [InlineData("Spades")]
    public void What_the_server_makes_of_a_guess_is_what_the_machine_shows(string guess)
    {
        using MachineTable table = Open();
        long before = table.Game.Account.Coins;
        table.Player.Press(guess);
        table.Player.Wait(5.5f);
        Leave(table);

        Assert.NotEqual(before, table.Game.Account.Coins);
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }

    [Fact]
    public void A_colour_and_then_a_suit_pay_eight_times_and_a_lost_request_costs_nothing()
    {
        using MachineTable table = Open();
        (long others, long stake) = (table.Game.Account.Coins - table.Slots.V_LastWin, table.Slots.V_LastWin);
        table.Player.Back();
        table.Game.Reply("wm", "<root><error id='0' /></root>");
        table.Player.Press("RED");
        table.Player.Until("CONNECTION LOST");
        table.Player.Press("OK");
        long won = stake;
        table.Game.Reply("wm", _ =>
        {
            table.Game.Account.Coins += won;
            won *= 6;
            return "<root><result wm='true' poker='1' /></root>";
        });
        foreach (string guess in (string[])["RED", "Hearts"])
        {
            table.Player.Press(guess);
            table.Player.Wait(5.5f);
        }
        Leave(table);

        Assert.Equal((others + 8 * stake, $"{8 * stake:n0}"), (table.Coins, table.Text("WinNum")));
    }
}
