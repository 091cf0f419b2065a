using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.PlayTypes.Blocks;
using Tests.Rig;

namespace Tests.PlayTypes;

/// <summary>The choice between respins with blocks and free spins.</summary>
public sealed class BlockTests : IDisposable
{
    const string Respins = "Respins/Choose", FreeSpins = "FreeSpins/Choose";

    readonly MachineTable m_table = new("PandaGrove", 9);

    public BlockTests()
    {
        m_table.Press("block-respins");
        AwaitChoice();
    }

    void AwaitChoice()
    {
        m_table.PlayUntil(() => m_table.Player.Sees("CHOOSE"));
        m_table.Player.Wait(1);
    }

    public void Dispose() => m_table.Dispose();

    [Theory]
    [InlineData(Respins, 5, false)]
    [InlineData(FreeSpins, 8, false)]
    [InlineData(Respins, 5, true)]
    [InlineData(FreeSpins, 8, true)]
    public void What_is_chosen_is_played_and_paid_also_after_a_visit_to_the_lobby(string choice, int spins, bool leaves)
    {
        if (leaves)
        {
            m_table.Game.Enter("PandaGrove");
            AwaitChoice();
        }
        m_table.Player.Press(choice);
        m_table.PlayUntil(() => m_table.Spins == 1 + spins);
        m_table.PlayOut();
        m_table.AssertPaid();
        Assert.Equal((1 + spins, 0), (m_table.Spins, m_table.Count("Cover")));
    }

    [Fact]
    public void Blocks_are_there_again_after_a_visit_to_the_lobby()
    {
        m_table.Player.Press(Respins);
        m_table.PlayUntil(() => m_table.Spins == 2);
        m_table.Player.Wait(0.5f);
        m_table.Game.Enter("PandaGrove");
        m_table.Player.Wait(1);
        Assert.True(m_table.Count("Cover") > 0);
        Assert.Equal("4", m_table.Text("Count/Left"));
        m_table.PlayOut();
        m_table.AssertPaid();
    }

    [Fact]
    public void Respins_that_are_chosen_after_a_visit_to_the_lobby_begin_without_other_pandas()
    {
        m_table.Game.Enter("PandaGrove");
        AwaitChoice();
        ((NewSlotView)NewSlotCtrl.Instance!.newSlotView).ChangeSlotIcon(0, 20);
        m_table.Player.Press(Respins);
        m_table.PlayUntil(() => m_table.Count("Cover") > 0);
        Assert.DoesNotContain(20, Enumerable.Range(0, 15).Select(m_table.SymbolAt));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_large_block_waits_long_for_its_tap_but_not_in_the_last_automatic_spin(bool isAutomatic)
    {
        m_table.Player.Press(Respins);
        m_table.PlayUntil(() => m_table.Count("Cover") > 0);
        if (isAutomatic)
            m_table.Console.StopAutoSpin();
        DoroviVirovodColumn_pre block = m_table.Shown("Cover")[0].Parent!.Get<DoroviVirovodColumn_pre>()!;
        block.Cfg.rewordEfectInfo = "1";
        block.ShowReword(() => { });
        m_table.Player.Wait(5);
        Assert.Equal(isAutomatic, m_table.Count("Tap") == 0);
    }

    [Fact]
    public void A_choice_that_the_server_has_not_heard_can_be_made_again()
    {
        m_table.Game.Reply("selectSpin", "<root></root>");
        m_table.Player.Press(FreeSpins);
        m_table.Player.Until("CONNECTION LOST");
        m_table.Player.Press("OK");
        m_table.Game.Restore("selectSpin");
        m_table.Player.Press(Respins);
        m_table.PlayUntil(() => RespinManager.Instance.IsInRespin);
    }
}
