using Server;
using Server.Machines;
using Tests.Rig;

namespace Tests.Data.Machine;

public class OddsTests
{
    /// <summary>A player gets back about 95 of 100 coins in the long run, and wins something about every third spin.</summary>
    [Fact]
    public void Every_machine_pays_fairly()
    {
        var complaints = new List<string>();
        var server = new GameServer(new() { Content = GameRig.Content, Log = complaints.Add });
        Assert.Empty(complaints);
        Parallel.ForEach(server.Desk<Catalogue>().Machines, machine =>
        {
            var odds = new Odds(machine);
            Assert.True(odds.Return is > 0.93 and < 0.97, $"{machine.Name} returns {odds.Return:p1}: lines {odds.Lines:p1}, "
                + $"scatters {odds.Scatters:p1}, free spins {odds.FreeSpins:p1}, picks {odds.Picks:p1}, rounds {odds.Rounds:p1}");

            var random = new Random(1);
            int wins = Enumerable.Range(0, 5000).Count(_ => new Deal(machine, 1, 0, null, random).Win > 0);
            Assert.True(wins is > 1300 and < 2200, $"{machine.Name} wins {wins} of 5000 spins");
        });
    }
}
