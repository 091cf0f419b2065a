using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The full bar opens the machine's pick game, at the bet that its tokens were collected with on average.</summary>
sealed class GameCollector : Collector
{
    /// <summary>The game counts these tokens itself, so none can be skipped.</summary>
    public override Trick[] Tricks => base.Tricks[..1];

    public override string Describe(Machine machine, MachineState state, XElement entry) => $"41:{Bar(state).Count}_{Needed}";

    /// <summary>There is no pot to be seen: tokens beyond those that it needed keep their worth for the next game.</summary>
    protected override long Empty(Progress bar)
    {
        long all = bar.Worth;
        bar.Take(Needed);
        return all - bar.Worth;
    }

    protected override void Tell(Draft spin, int[] cells, Progress bar, long pot)
    {
        if (pot > 0)
            spin.PickBet = Math.Max(1, (long)Math.Round((double)pot / Value(Needed * spin.Machine.Lines.Count)));
        spin.Tell(41, $"{List(cells)}_{bar.Count}_{Needed}_{(pot > 0 ? 1 : 0)}");
    }
}
