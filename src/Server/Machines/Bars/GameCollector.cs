using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The full bar opens the machine's pick game, at the bet that its tokens were collected with on average.</summary>
sealed class GameCollector : Collector
{
    /// <summary>The game counts these tokens itself, so none can be skipped.</summary>
    public override Trick[] Tricks => base.Tricks[..1];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"41:{Bar(state).Count}_{Needed}";

    protected override void Tell(Draft spin, int[] cells, Progress bar, long pot)
    {
        spin.HasPickGame = pot > 0;
        if (pot > 0)
            spin.NextBet = Math.Clamp(pot / Value(Needed * spin.Machine.Lines.Count), 1, spin.State.Bet);
        spin.Tell(41, $"{List(cells)}_{bar.Count}_{Needed}_{(pot > 0 ? 1 : 0)}");
    }
}
