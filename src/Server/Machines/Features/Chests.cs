using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>Symbols are collected on a bar; when it is full, a chest holds one of three jackpots. On some machines diamonds tell which.</summary>
sealed class Chests(bool hasDiamonds) : Feature
{
    const int Needed = 80;
    const double CellChance = 0.03;

    /// <summary>In stakes, and how often each is in the chest.</summary>
    static readonly (int Stakes, double Chance)[] s_jackpots = [(8, 0.7), (20, 0.25), (60, 0.05)];

    public override string Describe(MachineState state, long stake) =>
        $"108:{state.Collected}_{Needed}_0,0,0_{string.Join(',', s_jackpots.Select(jackpot => jackpot.Stakes))}";

    public override long Play(XElement result, MachineState state, int[] cells, long stake, bool asked, Random random)
    {
        int[] found = [.. Enumerable.Range(0, cells.Length).Where(_ => random.NextDouble() < CellChance)];
        if (asked)
            (found, state.Collected) = (random.Pick(3, Enumerable.Range(0, cells.Length)), Needed - 2);
        state.Collected += found.Length;
        string play = $"108:{state.Collected}_{Needed}_0,0,0";
        if (found.Length > 0)
            play += "_" + string.Join(',', found.Select(cell => $"{cell}-1"));
        long prize = 0;
        if (state.Collected > Needed)
        {
            state.Collected -= Needed;
            double luck = random.NextDouble();
            int won = luck < s_jackpots[2].Chance ? 2 : luck < s_jackpots[1].Chance + s_jackpots[2].Chance ? 1 : 0;
            prize = s_jackpots[won].Stakes * stake * (won == state.ChosenJackpot && !hasDiamonds ? 2 : 1);
            play += $"_{won + 1}_{prize}";
            if (hasDiamonds)
                play += $";47:{string.Join(',', Covers.Hide(won + 1, 3, 16, random))}";
        }
        Tell(result, play);
        return prize;
    }
}
