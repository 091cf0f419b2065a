using Game.Features;
using Game.Framework.Engine;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>A play type lets columns stay, and the machine plays its respin by itself.</summary>
public sealed class RespinTests : IDisposable
{
    readonly MachineTable m_table = new("CrystalCave");

    public void Dispose() => m_table.Dispose();

    [Fact]
    public void Columns_that_won_stay_and_the_others_roll_again_for_nothing()
    {
        m_table.Press("stay");
        m_table.Player.Until(() => NewSlotModel.Instance.UnRollColsCount == 2, () => "no columns stay");
        Assert.True(RespinManager.Instance.IsEnterRespin);
        m_table.PlayOut();
        m_table.Settle();
        Assert.Equal(2, m_table.Spins);
        Assert.Equal(0, NewSlotModel.Instance.UnRollColsCount);
        Assert.Equal(m_table.Game.Account.Coins, m_table.Coins);
    }
}
