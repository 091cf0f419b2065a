using Tests.Rig;

namespace Tests.PlayTypes;

public class MultiplyingFishTests
{
    [Fact]
    public void Fish_fall_as_wilds_that_multiply_and_spread()
    {
        using var table = new MachineTable("BearRiver", 9);
        table.Press("multiplying-fish");
        table.PlayUntil(() => table.IsReady);
        table.Press("rain");
        table.PlayOut();
        table.AssertPaid();
        Assert.True(Enumerable.Range(0, 15).Count(cell => table.SymbolAt(cell) is 11 or 29 or 30) >= 5);
    }

    [Fact]
    public void Its_free_spins_are_paid()
    {
        using var table = new MachineTable("BearRiver", 9);
        table.Press(table.Scatters);
        table.PlayOut();
        table.AssertPaid();
    }

    [Fact]
    public void Eight_fish_are_played_for_and_gone_at_every_bet()
    {
        using var table = new MachineTable("BearRiver", 9);
        table.Play("multiplying-fish");
        table.Play("multiplying-fish");
        table.Player.Press("Add");
        table.Player.Press("Minus");
        Assert.Equal(0, table.Count("Fish"));
    }
}
