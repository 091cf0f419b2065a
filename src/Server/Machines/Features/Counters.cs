using System.Globalization;
using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Each jackpot symbol counts for three jackpots at once, which take more and more of them. The greatest one asks for a high bet.</summary>
sealed class Counters : Feature
{
    const double SpinChance = 0.1;

    /// <summary>By the game's number of the jackpot: symbols that fill it, and stakes that it pays.</summary>
    static readonly (int Id, int Needed, int Stakes)[] s_jackpots = [(1, 12, 3), (2, 60, 15), (4, 300, 60)];

    /// <summary>Stake from which on the greatest one counts.</summary>
    const int HighStake = 1000;

    public override string DescribeBar(MachineState state, long stake) =>
        string.Join(',', s_jackpots.Select((jackpot, i) => $"{jackpot.Id}_{state.Counts[i]}_{jackpot.Needed}_{jackpot.Stakes * stake}_{HighStake}"));

    public override long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random)
    {
        int[] landed = asked || random.NextDouble() < SpinChance ? random.Pick(random.Next(1, 3), Enumerable.Range(0, cells.Length)) : [];
        if (asked)
            state.Counts[0] = s_jackpots[0].Needed - 1;
        long all = 0;
        var told = new List<string>();
        for (int i = 0; i < s_jackpots.Length; i++)
        {
            (int id, int needed, int stakes) = s_jackpots[i];
            if (i < 2 || stake >= HighStake)
                state.Counts[i] += landed.Length;
            long prize = state.Counts[i] >= needed ? stakes * stake : 0;
            if (prize > 0)
                state.Counts[i] -= needed;
            all += prize;
            told.Add(string.Create(CultureInfo.InvariantCulture, $"{id}_{state.Counts[i]}_{needed}_{stakes * stake}_{prize}"));
        }
        result.SetAttributeValue("isJackpot", $"{string.Join(',', landed)}|{string.Join(',', told)}");
        return all;
    }
}
