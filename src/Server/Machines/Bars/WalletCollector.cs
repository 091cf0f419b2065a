using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The full bar pays its pot, and each token shows what it adds.</summary>
sealed class WalletCollector : Collector
{
    public override string Describe(Machine machine, MachineState state, XElement entry) => $"22:{Bar(state).Count}_{Needed}_{Bar(state).Worth}";

    protected override void Tell(Draft spin, int[] cells, Progress bar, long pot)
    {
        spin.Prize += pot;
        spin.Tell(22, $"{Token}_{List(cells)}_{Value(spin.Stake)}_{bar.Count}_{Needed}_{bar.Worth}_{pot}");
    }
}
