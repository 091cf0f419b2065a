using Art.Themes;
using Server;
using Server.Machines;
using Server.Machines.Features;
using Tests.Rig;

namespace Tests.Art;

public class PayRulesTests
{
    [Fact]
    public void The_page_of_features_says_that_BONUS_turns_WILD_only_where_the_server_does_so()
    {
        IEnumerable<Machine> machines = new GameServer(new() { Content = GameRig.Content }).Desk<Catalogue>().Machines;

        Assert.All(machines, machine =>
            Assert.Equal(machine.Feature is OwnFreeSpins, new PayRules(Path.Combine(GameRig.Content, "machines", machine.Name)).DealsFreeSpins));
    }
}
