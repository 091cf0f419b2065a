using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Six pots that grow with every spin. So many of a symbol anywhere on the reels win theirs.</summary>
sealed class Pots : Feature
{
    /// <summary>The part of a stake by which each pot grows.</summary>
    const double Growth = 0.001;

    static readonly (int Symbol, int Count, int Stakes)[] s_pots = [(6, 5, 2), (5, 5, 3), (4, 5, 4), (3, 5, 5), (2, 5, 12), (1, 5, 30)];

    public override bool PlaysFreeSpins => true;

    /// <summary>What each holds at any bet, and how it grows with the stake.</summary>
    public override string Describe(MachineState state, long stake) => $"{Tell(state, 0)}_{string.Join(',', s_pots.Select(pot => pot.Stakes))}";

    static long Value(MachineState state, int pot, long stake) => s_pots[pot].Stakes * stake + state.Counts[pot];

    static string Tell(MachineState state, long stake) =>
        $"65:{string.Join('|', s_pots.Select(pot => $"{pot.Count}*{pot.Symbol}"))}_{string.Join(',', s_pots.Select((_, i) => Value(state, i, stake)))}";

    /// <summary>The smallest pot, for those who ask.</summary>
    public override RoundSpin? Plan(Machine machine, bool isFreeSpin, string asked, Random random)
    {
        if (asked == "")
            return null;
        int[] cells = machine.Reels.Draw(random);
        foreach (int cell in random.Pick(s_pots[0].Count, Enumerable.Range(0, cells.Length)))
            cells[cell] = s_pots[0].Symbol;
        return new(new XElement("spin", new XAttribute("icons", string.Join(',', cells))));
    }

    public override long Play(XElement result, MachineState state, int[] cells, long stake, string asked, Random random)
    {
        for (int i = 0; i < s_pots.Length; i++)
            state.Counts[i] += (int)(stake * Growth);
        string play = Tell(state, stake);
        int won = Array.FindLastIndex(s_pots, pot => cells.Count(cell => cell == pot.Symbol) >= pot.Count);
        long prize = won < 0 ? 0 : Value(state, won, stake);
        if (won >= 0)
        {
            play += $"_{prize}_{won}";
            state.Counts[won] = 0;
        }
        Tell(result, play);
        return prize;
    }
}
