using Tests.Classic.Console;

namespace Tests.PlayTypes.First;

public class MultiplyingFishTests
{
    [Fact]
    public void Fish_fall_as_wilds_that_multiply_and_spread()
    {
        using MachineTable table = GameTable.At("BearRiver");
        table.Press("multiplying-fish");
        table.PlayUntilReady();
        table.Press("rain-1");
        table.PlayOut();
        Assert.Equal([11, 29, 11, 30], new[] { 1, 7, 8, 11 }.Select(GameTable.SymbolAt));
    }

    [Fact]
    public void Its_free_spins_are_paid()
    {
        using MachineTable table = GameTable.At("BearRiver");
        table.Press(GameTable.Scatters);
        table.PlayOut();
    }
}
