using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Each token counts for three jackpots at once, which take more and more of them. The greatest one asks for a high bet.</summary>
sealed class Counters : Bar
{
    /// <summary>By the game's number of the jackpot: tokens that fill it, and stakes that it pays.</summary>
    static readonly (int Id, int Needed, int Stakes)[] s_jackpots = [(1, 12, 3), (2, 60, 15), (4, 300, 60)];

    /// <summary>Stake from which on the greatest one counts.</summary>
    const int HighStake = 40_000;

    public override Trick[] Tricks => [new("tokens", 10, Collect), new("counters", 0, Fill)];

    public override string? Describe(Machine machine, MachineState state, XElement entry)
    {
        entry.SetAttributeValue("i_j", List(s_jackpots.Select(jackpot => Stand(state, jackpot, HighStake))));
        return null;
    }

    static Progress Of(MachineState state, int jackpot) => state.Bars.Of(nameof(Counters) + jackpot);

    /// <param name="more">What comes between the coins that the jackpot holds and its growth with the stake.</param>
    static string Stand(MachineState state, (int Id, int Needed, int Stakes) jackpot, long more)
    {
        Progress tokens = Of(state, jackpot.Id);
        (long held, double growth) = tokens.Promise(jackpot.Stakes, jackpot.Needed);
        return $"{jackpot.Id}_{tokens.Count}_{jackpot.Needed}_{held}_{more}_{growth}";
    }

    public override void Prepare(Draft spin) => Tell(spin, [], []);

    static void Tell(Draft spin, int[] cells, Dictionary<int, long> won)
    {
        IEnumerable<string> jackpots = s_jackpots.Select(jackpot => Stand(spin.State, jackpot, won.GetValueOrDefault(jackpot.Id)));
        spin.Say("isJackpot", $"{List(cells)}|{List(jackpots)}");
    }

    static void Fill(Draft spin)
    {
        (int id, int needed, _) = s_jackpots[0];
        Of(spin.State, id).Add(needed - 1 - Of(spin.State, id).Count, spin.Stake);
        Collect(spin);
    }

    static void Collect(Draft spin)
    {
        int[] cells = spin.Strew(Token, 1, 2);
        Dictionary<int, long> won = [];
        foreach ((int id, int needed, int stakes) in s_jackpots.Where(jackpot => jackpot != s_jackpots[^1] || spin.Stake >= HighStake))
        {
            Progress tokens = Of(spin.State, id);
            tokens.Add(cells.Length, spin.Stake);
            if (tokens.Count < needed)
                continue;
            won[id] = tokens.Promise(stakes, needed).Held;
            tokens.Take(needed);
        }
        spin.Prize = won.Values.Sum();
        spin.HasJackpot = won.Count > 0;
        Tell(spin, cells, won);
    }
}
