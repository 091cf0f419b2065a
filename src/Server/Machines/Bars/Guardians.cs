/*
 * Guardians are put on random cells, and progress is kept for each symbol in the player's state:
 * how many have come and the sum of the stakes they came with. Land does all the work: it places,
 * counts, pays and resets, then sends the new standing.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Four guardians land now and then and are counted; each pays when enough of it have come, at the average stake that they came with.</summary>
sealed class Guardians : Bar
{
    static readonly (int Symbol, int Needed, int Stakes)[] s_guardians = [(8, 3, 4), (9, 4, 6), (10, 5, 9), (20, 6, 15)];

    /// <summary>
    /// The second trick surely pays: the first guardian needs three, and three of it land at once.
    /// </summary>
    public override Trick[] Tricks =>
    [
        new("guardian", 20, spin => Land(spin, [.. Enumerable.Range(0, spin.OneOf(1, 1, 1, 2)).Select(_ => spin.Random.Next(s_guardians.Length))])),
        new("guardian-bonus", 0, spin => Land(spin, [0, 0, 0, 3])),
    ];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"25:{Stand(state)}||0|0";

    static Progress Of(MachineState state, int symbol) => state.Bars.Of(nameof(Guardians) + symbol);

    static string Stand(MachineState state) => List(s_guardians.Select(each => $"{each.Symbol}_{each.Needed}_{Of(state, each.Symbol).Count}_{each.Stakes}"));

    static void Land(Draft spin, int[] guardians)
    {
        List<int> landed = [];
        foreach ((int cell, int guardian) in spin.PickCells(guardians.Length).Zip(guardians))
        {
            (int symbol, int needed, int stakes) = s_guardians[guardian];
            Progress kept = Of(spin.State, symbol);
            landed.Add(spin.Cells[cell] = symbol);
            kept.Worth += spin.Stake;
            if (++kept.Count < needed)
                continue;
            // Worth / needed is the average stake. Symbol 8 with stakes of 100, 100 and 400 pays
            // 600 * 4 / 3 = 800, four times the average of 200. Multiplying first keeps the
            // division from dropping a remainder too early.
            spin.Prize += kept.Worth * stakes / needed;
            kept.Clear();
        }
        spin.Tell(25, $"{Stand(spin.State)}|{List(landed)}|{spin.Prize}|{spin.Prize}");
    }
}
