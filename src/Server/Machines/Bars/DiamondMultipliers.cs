/*
 * Keeps one prize per reel in the player's progress and pays it out through diamonds in free
 * spins. Prepare, which BarSet runs before the trick, draws the prizes when a paid spin wins free
 * spins; Pay then looks them up by reel. Both report under play type 118, while the tricks of paid
 * spins take theirs from FlyingBlocks under 117.
 */
using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Big wilds fly in, or past. In free spins each reel has a prize, which the diamonds on it multiply and pay.</summary>
sealed class DiamondMultipliers : Bar
{
    /// <summary>What the player picks each reel's prize from, in stakes.</summary>
    static readonly int[] s_choices = [1, 2, 3];

    List<int> Prizes(MachineState state) => Kept(state).Places;

    string Title(MachineState state) => string.Join('|', Prizes(state).Select((stakes, reel) => $"{reel}-{List(s_choices)}-{stakes}"));

    public override Trick[] Tricks =>
    [
        new("blocks", 71, spin => spin.Tell(117, $"{FlyingBlocks.Land(spin)}_true")),
        new("near-miss", 90, spin => spin.Tell(117, $"{FlyingBlocks.Choose(spin, out _)}_false")),
        new("diamonds", 5, Pay, InFreeSpins: true),
    ];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"118:{(state.FreeLeft > 0 ? List(Prizes(state).Select((stakes, reel) => $"{reel}-{stakes}")) : "")}";

    public override void Prepare(Draft spin)
    {
        bool begins = !spin.IsFreeSpin && spin.WinsFreeSpins;
        // Free spins can also start without a paid spin before them, as in BarOdds, and Pay needs
        // a prize for each reel. The two extra ones make 1 come up three times in five.
        if (begins || Prizes(spin.State).Count == 0)
            Kept(spin.State).Places = [.. Enumerable.Range(0, 5).Select(_ => spin.OneOf([.. s_choices, 1, 1]))];
        if (begins)
            spin.Tell(118, $"0_{Title(spin.State)}__0");
    }

    void Pay(Draft spin)
    {
        List<string> diamonds = [];
        foreach (int cell in spin.PickCells(spin.Random.Next(1, 3)))
        {
            (int times, int symbol) = spin.OneOf((2, 14), (2, 14), (3, 15), (5, 16));
            spin.Put(symbol, [cell]);
            // Cells are numbered reel by reel, so the division gives the reel. A prize of 3 under
            // a diamond of 5 adds 15 stakes.
            spin.Prize += Prizes(spin.State)[cell / spin.Rows] * times * spin.Stake;
            diamonds.Add($"{cell / spin.Rows}-{cell}-{times}");
        }
        spin.Tell(118, $"1_{Title(spin.State)}_{List(diamonds)}_{spin.Prize}");
    }
}
