using System.Xml.Linq;
using Server;
using Server.Machines;

namespace Odds;

/// <summary>Plays one machine on a server of his own, as the game would: he makes his choices, and plays out whatever he wins.</summary>
public sealed class Gambler
{
    /// <summary>Play data that offers respins or free spins.</summary>
    const string Offer = "158:";

    const int Level = 1000;

    readonly GameServer m_server;
    readonly Player m_player = new("1", []);
    readonly Taste m_taste;
    DateTime m_now = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);

    public Gambler(string content, string machine, Taste taste, int seed = 1)
    {
        m_taste = taste;
        m_server = new(new() { Content = content, Random = new(seed), Clock = () => m_now });
        Machine = m_server.Desk<Catalogue>().Machines.Single(each => each.Name == machine);
        State = m_player.Get<MachineStates>().Of(Machine);
        (m_player.Account.Level, m_player.Account.Coins) = (Level, long.MaxValue / 2);
        Machine.Admit(m_player.Account);
    }

    public Machine Machine { get; }
    public MachineState State { get; }

    /// <summary>Hears of every spin's result.</summary>
    public Action<XElement>? Watch { get; init; }

    /// <summary>A paid spin with all that it wins, up to the next paid one.</summary>
    /// <param name="round">Begins with this round.</param>
    public Played Play(long bet, string round = "")
    {
        long before = m_player.Account.Coins, stake = bet * Machine.Lines.Count;
        (int spins, long jackpot, bool hasFreeSpins, bool hasGame) = (0, 0, false, false);
        do
        {
            Request spin = Ask("spin", ("line", Machine.Lines.Count), ("bet", bet), ("selFree", m_taste.FreeSpins), ("selJackpot", m_taste.Jackpot),
                ("icons", round));
            round = "";
            XElement result = spin.Root.Element("result")!;
            Watch?.Invoke(result);
            spins++;
            hasFreeSpins |= State.FreeLeft > 0;
            hasGame |= State.IsNextFree || State.HasPickGame;
            jackpot += spin.Spin!.HasJackpot ? spin.Spin.Win : 0;
            m_now = m_now.AddSeconds(4);
            if (State.HasPickGame)
                Ask("speacial");
            if (m_taste.Feature > 0 && result.Attribute("play")?.Value.Contains(Offer) == true)
                Ask("selectSpin", ("selectId", m_taste.Feature));
            if (!State.IsNextFree && State.Bars.SavedBets.Count > 0)
                Ask("selfree");
        }
        while (State.IsNextFree);
        return new(stake, m_player.Account.Coins - before + stake, spins, jackpot, hasFreeSpins, hasGame);
    }

    Request Ask(string action, params ReadOnlySpan<(string Name, object Value)> fields)
    {
        var form = new List<KeyValuePair<string, string>>(fields.Length + 1) { new("sid", $"{Machine.Id}") };
        foreach ((string name, object value) in fields)
            form.Add(new(name, $"{value}"));
        var request = new Request(action, form, m_player, "localhost") { TakesOrders = true };
        m_server.Play(request);
        return request;
    }
}
