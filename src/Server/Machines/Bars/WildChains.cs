using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>
/// Wilds run from the last reel to the left; a third chain wins a jackpot. Where there are four jackpots the wilds of free spins are
/// counted, and twenty of them win the second greatest.
/// </summary>
sealed class WildChains(bool hasMini) : JackpotBar(hasMini ? 199 : 167, hasMini)
{
    const int Enough = 20, Reels = 5;

    public override Trick[] Tricks =>
    [
        new("chains", 124, spin => Run(spin, 2)),
        new("chain-jackpot", 200, spin => Run(spin, 3)),
        new("last-wilds", 0, CountAll, InFreeSpins: true),
    ];

    /// <summary>In the middle of free spins also the wilds so far.</summary>
    public override string? Describe(Machine machine, MachineState state, XElement entry) =>
        base.Describe(machine, state, entry) + (HasMini && state.FreeLeft > 0 ? $"_{Kept(state).Count}" : "");

    public override void Review(Draft spin)
    {
        Progress wilds = Kept(spin.State);
        if (!spin.IsFreeSpin || !HasMini)
        {
            wilds.Clear();
            return;
        }
        bool wasShort = wilds.Count < Enough;
        wilds.Count = Math.Min(Enough, wilds.Count + spin.Count(Symbols.Wild));
        if (wasShort && wilds.Count == Enough)
            Tell(spin, Enough, -Greatest, Award(spin, Greatest - 1));
        else
            Tell(spin, wilds.Count);
    }

    void CountAll(Draft spin)
    {
        Kept(spin.State).Count = Enough - 1;
        spin.Strew(Symbols.Wild, 1, 1);
    }

    void Run(Draft spin, int count)
    {
        List<string> chains = [];
        List<int> wilds = [];
        foreach (int row in spin.Pick(count, Enumerable.Range(0, spin.Rows)))
        {
            int head = (Reels - 1) * spin.Rows + row, length = 2 + spin.Weigh([3, 5]);
            wilds.AddRange(spin.Put(Symbols.Wild, [head]));
            wilds.AddRange(spin.TurnWild(Enumerable.Range(1, length - 1).Select(step => head - step * spin.Rows)));
            chains.Add($"{head}-{length}");
        }
        if (count < 3)
        {
            spin.LetWin([.. wilds]);
            Tell(spin, List(chains));
            return;
        }
        int tier = DrawTier(spin);
        Tell(spin, List(chains), -tier - 1, Award(spin, tier));
    }
}
