namespace Tests.Classic.Console;

public sealed class FreeSpinTests : IDisposable
{
    const string ThreeScatters = "13,2,3,4,13,6,7,8,13,10,1,2,3,4,5";

    readonly MachineTable m_table = new();

    public void Dispose() => m_table.Dispose();

    [Fact]
    public void FreeSpinsFollowEachOtherAndPayAtTheirEnd()
    {
        m_table.Press(ThreeScatters);
        m_table.Player.Until(() => m_table.Slots.V_FreeSpinNum > 0, () => "no free spins");
        int all = m_table.Slots.V_FreeSpinAll;
        m_table.Player.Until($"FREE SPINS 1 OF {all}", 60);
        long before = m_table.Coins;
        m_table.Player.Until($"FREE SPINS 2 OF {all}", 60);
        m_table.Finish(600);
        m_table.Settle();

        Assert.True(m_table.Spins > all, $"{m_table.Spins} spins");
        Assert.True(m_table.Coins >= before);

        m_table.Spin("1,2,3,4,5,6,7,8,9,10,1,2,3,4,5");
        m_table.Settle();
        Assert.Equal(m_table.Game.Account.Coins, m_table.Coins);
        Assert.DoesNotContain(m_table.Player.Texts, text => text.StartsWith("FREE SPINS", StringComparison.Ordinal));
    }
}
