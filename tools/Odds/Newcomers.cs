using System.Xml.Linq;
using Server;
using Server.Machines;
using Server.Players;

namespace Odds;

/// <summary>Players on their first evening: each goes to one machine and waits for his first game, free spins or respins.</summary>
public sealed class Newcomers
{
    readonly GameServer m_server;
    readonly Machine m_machine;

    public Newcomers(string content, string machine)
    {
        m_server = new(new() { Content = content, Random = new(1) });
        m_machine = m_server.Desk<Catalogue>().Machines.Single(each => each.Name == machine);
    }

    /// <summary>Hears of every spin's result.</summary>
    public Action<XElement>? Watch { get; init; }

    /// <summary>The spin that brings it to one of them at the bet that the machine proposes.</summary>
    /// <param name="most">Then he gives up.</param>
    public int WaitForGame(int most)
    {
        Player player = Come();
        MachineState state = player.Get<MachineStates>().Of(m_machine);
        int spins = 0;
        while (spins < most && !state.IsNextFree && !state.HasPickGame)
        {
            spins++;
            Spin(player);
        }
        return spins;
    }

    /// <summary>How many of a newcomer's first spins win something.</summary>
    public int CountWins(int spins)
    {
        Player player = Come();
        return Enumerable.Range(0, spins).Count(_ => Spin(player) > 0);
    }

    Player Come()
    {
        var player = new Player("1", []);
        (player.Account.Level, player.Account.Coins, player.Account.Created) = (m_machine.Level, 1_000_000, m_server.Now);
        return player;
    }

    /// <returns>Coins won.</returns>
    long Spin(Player player)
    {
        var spin = new Request("spin", [new("sid", $"{m_machine.Id}"), new("line", $"{m_machine.Lines.Count}"),
            new("bet", $"{Levels.UsualBet(player.Account.Level)}")], player, "localhost");
        m_server.Answer(spin);
        Watch?.Invoke(spin.Root.Element("result")!);
        return spin.Spin!.Win;
    }
}
