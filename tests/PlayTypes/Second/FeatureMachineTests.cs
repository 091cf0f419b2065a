using Tests.Classic.Console;

namespace Tests.PlayTypes.Second;

/// <summary>Every feature against the real server: it comes to its end, and the coins that it shows are those that were won.</summary>
public class FeatureMachineTests
{
    [Theory]
    [InlineData("ThunderDrums", "wilds drums free")]
    [InlineData("TotemSpirits", "sweep free")]
    [InlineData("EnchantedGlade", "frames jackpot spins")]
    [InlineData("RoseCastle", "apart jackpot free")]
    public void What_is_shown_is_what_the_server_paid(string machine, string features)
    {
        using MachineTable table = Playing.Enter(machine);
        foreach (string feature in features.Split(' '))
        {
            table.PlayOut(feature);
            Assert.True(table.Game.Account.Coins == table.Coins, $"after {feature}: {table.Coins:n0} shown, {table.Game.Account.Coins:n0} paid");
        }
    }
}
