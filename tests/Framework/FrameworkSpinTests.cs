using Tests.Rig;

namespace Tests.Framework;

/// <summary>Machines of the configurable framework, played with the console's own button.</summary>
public sealed class FrameworkSpinTests : IDisposable
{
    const string ThreeScatters = "13,2,3,13,6,7,13,10,1,2,3,4,5,6,7", Nothing = "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5",
        SmallWin = "8,9,5,7,9,10,8,9,6,3,9,10,6,9,7";

    readonly MachineTable m_table = new("CosmicFortune");

    public void Dispose() => m_table.Dispose();

    void AssertPaid()
    {
        m_table.Settle();
        Assert.Equal(m_table.Game.Account.Coins, m_table.Coins);
    }

    [Fact]
    public void A_big_win_is_celebrated_before_the_next_spin()
    {
        m_table.Press("1,2,3,1,2,3,1,2,3,4,5,6,7,8,9");
        m_table.Player.Until("COLLECT", 30);
        Assert.False(m_table.IsReady);
        m_table.Player.Press("COLLECT");
        m_table.PlayOut();
        AssertPaid();
    }

    [Fact]
    public void The_text_of_the_last_win_goes_with_the_press()
    {
        m_table.Play(SmallWin);
        m_table.Console.UpdateLineInfo();
        m_table.Player.Until(() => LineText.StartsWith("LINE "), () => "no line is shown");
        m_table.Player.Wait(1.94f);      // the next line is due while the button has been pressed and the reels stand still
        m_table.Play(Nothing);
        Assert.Equal("25 LINES", LineText);
    }

    string LineText => m_table.Console.PlayLine!.Text;

    [Fact]
    public void Coins_clink_into_the_balance_but_not_in_automatic_spins()
    {
        var heard = new HashSet<string>();
        m_table.Look = () => heard.UnionWith(m_table.World.Sounds.Playing.Select(sound => sound.Clip.Name));
        m_table.Play(SmallWin);
        Assert.Contains("coinsCollect", heard);
        heard.Clear();
        m_table.Game.Root.m_PhoneHelper.AdminTestValue = SmallWin;
        m_table.Player.Press("Auto");
        m_table.Player.Press("Auto10");
        m_table.PlayUntil(() => m_table.Spins == 3);
        Assert.Contains(heard, sound => sound.EndsWith("Win"));
        Assert.DoesNotContain("coinsCollect", heard);
    }

    [Fact]
    public void A_spin_that_only_the_server_can_afford_shows_its_result()
    {
        m_table.Game.DB.m_LvDB.m_NowPoint = 1;
        m_table.Play(Nothing);
        Assert.Equal(Nothing, string.Join(',', Enumerable.Range(0, 15).Select(m_table.SymbolAt)));
        AssertPaid();
    }

    [Fact]
    public void Free_spins_follow_each_other_and_pay_at_their_end()
    {
        m_table.Press(ThreeScatters);
        m_table.Player.Until(() => m_table.Slots.V_FreeSpinNum > 0, () => "no free spins");
        int all = m_table.Slots.V_FreeSpinAll;
        m_table.PlayOut();
        Assert.Equal(1 + all, m_table.Spins);
        m_table.Play(Nothing);
        AssertPaid();
    }

    [Fact]
    public void Hundreds_of_spins_come_to_their_end()
    {
        for (int i = 1; i <= 200; i++)
        {
            int spins = m_table.Spins;
            m_table.Press();
            m_table.Player.Until(() => m_table.Spins > spins, () => $"spin {i} doesn't begin");
            m_table.PlayOut();
        }
        AssertPaid();
    }
}
