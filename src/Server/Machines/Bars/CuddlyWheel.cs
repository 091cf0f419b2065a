using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>
/// In free spins a win may turn a wheel of two multipliers, and the next wheel has higher ones. At any time one letter may cover several
/// reels.
/// </summary>
sealed class CuddlyWheel() : JackpotBar(111, hasMini: false)
{
    /// <summary>What the wheel of each level multiplies by; 0 is a jackpot.</summary>
    static readonly int[][] s_wheels = [[2, 3], [3, 5], [5, 0], [8, 0], [20, 0]];

    static string Wheels => string.Join('|', s_wheels.Select(List));

    public override Trick[] Tricks => [new("big-symbol", 80, Cover), new("wheel", 4.5, Turn, InFreeSpins: true)];

    public override string Describe(Machine machine, MachineState state, XElement entry) =>
        $"{base.Describe(machine, state, entry)}_{(state.FreeLeft > 0 ? Kept(state).Step : 0)}_{Wheels}";

    public override void Prepare(Draft spin)
    {
        if (!spin.IsFreeSpin)
            Kept(spin.State).Clear();
    }

    static void Cover(Draft spin)
    {
        int symbol = spin.OneOf(8, 9, 10), count = spin.OneOf(3, 3, 3, 3, 3, 3, 3, 4, 4, 5);
        spin.Put(symbol, Enumerable.Range(0, count * spin.Rows));
        spin.Tell(112, $"{symbol}_{count}_{List(Enumerable.Range(0, count))}");
    }

    void Turn(Draft spin)
    {
        Progress level = Kept(spin.State);
        if (level.Step == s_wheels.Length)
            return;
        spin.DrawSmallWin();
        int times = spin.OneOf(s_wheels[level.Step++]), tier = times == 0 ? DrawTier(spin) : -1;
        if (times == 0)
            Award(spin, tier);
        spin.Times = Math.Max(1, times);
        Tell(spin, 0, level.Step, Wheels, times, tier, 0);
    }
}
