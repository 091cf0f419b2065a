using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The full bar pays its pot. The game knows what a token is worth at each bet.</summary>
sealed class PotCollector : Collector
{
    public override string? Describe(Machine machine, MachineState state, XElement entry)
    {
        entry.SetAttributeValue("i_n", Bar(state).Count);
        entry.SetAttributeValue("i_ns", Needed);
        entry.SetAttributeValue("ic_b", Bar(state).Worth);
        entry.SetAttributeValue("ib", List(Players.Levels.Bets(int.MaxValue).Select(bet => $"{bet}_{Value(bet * machine.Lines.Count)}")));
        return null;
    }

    protected override void Tell(Draft spin, int[] cells, Progress bar, long pot)
    {
        spin.Prize += pot;
        spin.Say("ic_num", bar.Count);
        spin.Say("ic_nums", Needed);
        spin.Say("ic_bonus", bar.Worth);
        spin.Say("ic_coll", pot);
    }
}
