using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>A feature that deals the free spins itself, because it holds cells from one to the next. They bring no more free spins.</summary>
abstract class OwnFreeSpins : Feature
{
    public override void OnFreeSpins(XElement result, Machine machine, MachineState state, int spins, bool isFirst, Random random) =>
        (state.Held, state.Collected) = ([], 0);

    public sealed override RoundSpin? Plan(Machine machine, MachineState state, bool isFreeSpin, string asked, Random random)
    {
        if (isFreeSpin)
            return PlanFree(machine, state, machine.Reels.Replace(Symbols.Bonus, 9).Replace(Symbols.Scatter, 10).Draw(random), random);
        int[] cells = machine.Reels.Draw(random);
        if (asked != "")
        {
            cells = [.. cells.Select(icon => Symbols.IsOnLines(icon) ? icon : 10)];
            foreach (int first in machine.Reels.Starts[1..4])
                cells[first + 1] = Symbols.Scatter;
        }
        return PlanPaid(cells, random);
    }

    protected virtual RoundSpin PlanPaid(int[] cells, Random random) => RoundSpin.Of(("icons", Join(cells)));

    /// <param name="cells">What the reels have brought.</param>
    protected abstract RoundSpin PlanFree(Machine machine, MachineState state, int[] cells, Random random);

    protected static string Join<T>(IEnumerable<T> items) => string.Join(',', items);
}
