using Tests.Rig;

namespace Tests.PlayTypes.First;

public class MultiplyingFishTests
{
    [Fact]
    public void Fish_fall_as_wilds_that_multiply_and_spread()
    {
        using var table = new MachineTable("BearRiver", 9);
        table.Press("multiplying-fish");
        table.PlayUntil(() => table.IsReady);
        table.Press("rain-1");
        table.PlayOut();
        table.AssertPaid();
        Assert.Equal([11, 29, 11, 30], new[] { 1, 7, 8, 11 }.Select(table.SymbolAt));
    }

    [Fact]
    public void Its_free_spins_are_paid()
    {
        using var table = new MachineTable("BearRiver", 9);
        table.Press(table.Scatters);
        table.PlayOut();
        table.AssertPaid();
    }
}
