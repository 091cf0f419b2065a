using Game.Core;
using Game.Framework.Engine;
using Tests.Classic.Console;

namespace Tests.Framework;

/// <summary>Machines of the configurable framework, played with the console's own button.</summary>
public sealed class FrameworkSpinTests : IDisposable
{
    const string ThreeScatters = "13,2,3,13,6,7,13,10,1,2,3,4,5,6,7", Nothing = "1,2,3,4,5,6,7,8,9,10,1,2,3,4,5";

    readonly MachineTable m_table = new("CosmicFortune");

    public void Dispose() => m_table.Dispose();

    void AssertPaid()
    {
        m_table.Settle();
        Assert.Equal(m_table.Game.Account.Coins, m_table.Coins);
    }

    [Fact]
    public void A_spin_shows_its_result_and_pays_it()
    {
        m_table.Spin("1,2,3,1,2,3,1,2,3,4,5,6,7,8,9");
        Assert.Equal(1, m_table.Heard.Events.Count(heard => heard.Event == EM_GAMEEVENT.CanSpin3));
        AssertPaid();
    }

    [Fact]
    public void Free_spins_follow_each_other_and_pay_at_their_end()
    {
        m_table.Press(ThreeScatters);
        m_table.Player.Until(() => m_table.Slots.V_FreeSpinNum > 0, () => "no free spins");
        int all = m_table.Slots.V_FreeSpinAll;
        m_table.Finish(900);
        Assert.Equal(1 + all, m_table.Spins);
        AssertPaid();
        m_table.Spin(Nothing);
        AssertPaid();
    }

    [Fact]
    public void Hundreds_of_spins_come_to_their_end()
    {
        for (int i = 0; i < 300; i++)
            m_table.Spin();
        AssertPaid();
    }
}
