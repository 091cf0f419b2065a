using Engine;
using Engine.Animation;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Core;
using Game.MiniGames.Scenes;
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
    [InlineData("FrontierGold", 2)]
    [InlineData("CosmicFortune", 9)]
    public void WIN_stays_as_long_as_it_may_be_doubled(string machine, int symbol)
    {
        using var table = new MachineTable(machine, 30);
        table.Play(table.Icons(symbol, [1, 4, 7]));
        table.Settle();
        string win = $"{table.Slots.V_LastWin:n0}";
        foreach ((string key, string? shown) in new[] { ("Minus", "DOUBLE"), ("DOUBLE", "TAKE WIN"), ("TAKE WIN", null) })
        {
            table.Player.Press(key);
            table.Player.Wait(1.5f);
            Assert.True(shown is null || table.Player.Sees(shown));
            Assert.Equal((win, 0), (table.Text("WinNum"), table.World.Find("WinNum")!.Get<TweenAlpha>()!.Progress));
        }
    }

    /// <summary>He has stopped the automatic spins, doesn't wait for the count of the last one's win, and goes on by hand.</summary>
    [Fact]
    public void DOUBLE_goes_with_the_next_spin()
    {
        using var table = new MachineTable("CosmicFortune", 30);
        string win = table.Icons(9, [1, 4, 7]);
        table.Play(win);
        table.Game.Root.m_PhoneHelper.AdminTestValue = win;
        table.Console.StartAutoSpin(1);
        table.Player.Until(() => table.Console is { SpinBoxCanSpin: true, m_isSpinRoll: true }, () => "The count can't be cut");
        int spins = table.Spins;
        while (table.Heard.Count(EM_GAMEEVENT.DoSkip) == 0)
            table.Hold(0.06f);      // the first press may only close a tip
        table.Player.Until(() => table.Spins > spins, () => "There was no next spin");
        table.Player.Wait(0.5f);

        Assert.Equal((false, false), (table.Player.Sees("DOUBLE"), table.Console.BuyBox!.Enabled));
    }

    /// <summary>Free spins lock the controls, and automatic spins never open them between two spins.</summary>
    [Theory]
    [InlineData("FrontierGold", 2)]
    [InlineData("CosmicFortune", 9)]
    public void DOUBLE_opens_after_free_spins_in_automatic_spins(string machine, int symbol)
    {
        using var table = new MachineTable(machine, 30);
        table.Game.Root.m_PhoneHelper.AdminTestValue = table.Scatters;
        table.Console.StartAutoSpin(1);
        table.PlayOut();
        table.Game.Root.m_PhoneHelper.AdminTestValue = table.Icons(symbol, [1, 4, 7]);
        table.Console.StartAutoSpin(1);
        table.PlayOut();
        table.Player.Press("DOUBLE");

        table.Player.Until("TAKE WIN");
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

        string? win = table.Win;
        table.World.Find<GameView>("Camera")!.OpenBigAlert("", "game");
        table.PlayUntil(() => table.World.SceneName.StartsWith("Game") && !table.Game.DB.V_IfChangeing && table.IsReady);
        table.Settle();
        Assert.Equal((win, false), (table.Win, table.Player.Sees("DOUBLE")));
    }

    static IEnumerable<string> LitChoices(MachineTable table)
    {
        var screen = new DrawList();
        table.World.Draw(screen);
        IEnumerable<Button?> grey = screen.Quads.Where(quad => quad.Look == Look.Gray).Select(quad => quad.Owner!.Node.GetInParent<Button>());
        return table.One<DoubleGame_pre>().BtnGame.Except(grey).Select(button => button!.Node.Name);
    }

    [Fact]
    public void A_colour_and_then_a_suit_pay_eight_times()
    {
        using MachineTable table = Open();
        (long others, long stake) = (table.Game.Account.Coins - table.Slots.V_LastWin, table.Slots.V_LastWin);
        table.Player.Back();
        long won = stake;
        table.Game.Reply("wm", _ =>
        {
            table.Game.Account.Coins += won;
            won *= 6;
            return "<root><result wm='true' poker='1' /></root>";
        });
        foreach (string guess in (string[])["Red", "Hearts"])
        {
            table.Player.Press(guess);
            table.Player.Wait(0.5f);
            Assert.Equal([guess], LitChoices(table));
            table.Player.Wait(5);
            Assert.Equal(6, LitChoices(table).Count());
        }
        Leave(table);

        Assert.Equal((others + 8 * stake, $"{8 * stake:n0}"), (table.Coins, table.Text("WinNum")));
    }

    /// <summary>The stake may be gone, or doubled.</summary>
    [Theory]
    [InlineData("", -1)]
    [InlineData("", 0)]
    [InlineData("", 1)]
    [InlineData("<root><error id='0' /></root>", -1)]
    public void A_guess_without_an_answer_ends_the_game(string answer, int outcome)
    {
        using MachineTable table = Open();
        table.Game.Reply("wm", _ =>
        {
            table.Game.Account.Coins += outcome * table.Slots.V_LastWin;
            return answer;
        });
        table.Player.Press("RED");
        table.PlayOut();
        if (answer == "")
            table.Game.Forgive("网络解析发生错误");

        Assert.False(table.Player.Sees("DOUBLE OR NOTHING"));
        table.AssertPaid(answer == "" ? "CONNECTION LOST" : "ALREADY PLAYED");
    }
}
