using Game.Core;
using Server.Machines;
using Tests.Rig;

namespace Tests.Wheels;

public sealed class TreasureBoxTests : IDisposable
{
    readonly MachineTable m_table = new("SecretGarden", 40);

    public void Dispose() => m_table.Dispose();

    /// <summary>The next rose fills the bar, with so many boxes there already.</summary>
    void Collect(int boxes)
    {
        MachineState state = m_table.State;
        (state.Collected, state.Counts[2]) = (9, boxes);
        for (int spin = 0; spin < 30 && state.Counts[2] == boxes; spin++)
            m_table.Play("");
    }

    [Fact]
    public void A_new_box_is_shown_and_pays_nothing()
    {
        Collect(3);

        m_table.AssertPaid("TREASURE PAGE 1");
        Assert.DoesNotContain("7 PICKS", m_table.Seen);
    }

    [Fact]
    public void A_full_page_is_played_and_can_be_looked_at_afterwards()
    {
        m_table.State.Bars.Of("RoseBoxes").Add(99, m_table.Slots.V_PlayCost / 10);      // most roses came at a lower bet
        Collect(9);
        m_table.AssertPaid("7 PICKS");
        long won = m_table.Heard.Events.Where(heard => heard.Event == EM_GAMEEVENT.OnlyAddCoinAdmin).Max(heard => long.Parse(heard.Parameter!));

        m_table.Game.Show(EM_AlertStyle.ZezorIvidirerMiniGame, "showBtnOut");
        m_table.Player.Until("TREASURE PAGE 2");
        m_table.Player.Press("Pages/Previous");
        m_table.Player.Until($"{won:n0}");
        m_table.Player.Wait(0.5f);
        m_table.Player.Press("Pages/Previous");

        m_table.Player.Until("TREASURE PAGE 4");
        Assert.True(m_table.Player.Sees("Locked"));
    }
}
