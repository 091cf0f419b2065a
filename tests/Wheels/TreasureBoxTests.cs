using Game.Core;
using Server.Machines;
using Tests.Classic.FeatureBars;

namespace Tests.Wheels;

public sealed class TreasureBoxTests : IDisposable
{
    readonly BarTable m_bars = new("SecretGarden");

    public void Dispose() => m_bars.Dispose();

    /// <summary>The next rose fills the bar, with so many boxes there already.</summary>
    void Collect(int boxes)
    {
        Machine machine = m_bars.Table.Game.Server.Desk<Catalogue>().Find(m_bars.Slots.V_NowMission.Id)!;
        MachineState state = m_bars.Table.Game.Server.Players.Single(player => player.Account == m_bars.Table.Game.Account).Get<MachineStates>().Of(machine);
        (state.Collected, state.Counts[2]) = (9, boxes);
        for (int spin = 0; spin < 30 && state.Counts[2] == boxes; spin++)
            m_bars.Play("");
    }

    [Fact]
    public void A_new_box_is_shown_and_pays_nothing()
    {
        Collect(3);

        m_bars.AssertPaid("TREASURE PAGE 1");
        Assert.DoesNotContain("7 PICKS", m_bars.Seen);
    }

    [Fact]
    public void A_full_page_is_played_and_can_be_looked_at_afterwards()
    {
        Collect(9);
        m_bars.AssertPaid("7 PICKS");
        string won = $"{long.Parse(m_bars.Table.Heard.Events.Last(heard => heard.Event == EM_GAMEEVENT.OnlyAddCoinAdmin).Parameter!):n0}";

        m_bars.Table.Game.Show(EM_AlertStyle.ZezorIvidirerMiniGame, "showBtnOut");
        m_bars.Player.Until("TREASURE PAGE 2");
        m_bars.Player.Press("Pages/Previous");
        m_bars.Player.Until(won);
        m_bars.Player.Wait(0.5f);
        m_bars.Player.Press("Pages/Previous");

        m_bars.Player.Until("TREASURE PAGE 4");
        Assert.True(m_bars.Player.Sees("Locked"));
    }
}
