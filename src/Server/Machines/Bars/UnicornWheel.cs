using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>Three wheels on the reels win one of three kinds of free spins, or a pick game.</summary>
sealed class UnicornWheel : Bar
{
    const int Wild = 0, Wizard = 2, Picks = 3, Spins = 10, Every = 1000, MiddleCell = 7;

    /// <summary>The multipliers of each level of the pick game.</summary>
    static readonly int[][] s_levels = [[4, 5, 6, 8, 10], [10, 12, 15, 20, 25], [25, 30, 40, 50, 100]];

    public override Trick[] Tricks =>
        [.. ((string[])["sticky-wild", "butterflies", "wizard", "unicorns"]).Select((name, kind) => new Trick(name, Every, spin => Turn(spin, kind)))];

    public override string? Describe(Machine machine, MachineState state, XElement entry) =>
        state.FreeLeft > 0 && Kept(state).Step > 0 ? $"102:f{Kept(state).Step - 1}" : null;

    void Turn(Draft spin, int kind)
    {
        spin.Celebrate(Token);
        spin.Tell(102, kind == Picks ? PlayPicks(spin) : kind.ToString());
        if (kind != Picks)
            (spin.FreeSpins, Kept(spin.State).Step) = (Spins, kind + 1);
    }

    public override void Prepare(Draft spin)
    {
        Progress run = Kept(spin.State);
        if (!spin.IsFreeSpin)
            run.Clear();
        if (run.Step == 0)
        {
            spin.Tell(102, "");     // what the wheel has won is over
            return;
        }
        spin.DrawPlain();
        int kind = run.Step - 1;
        if (kind == Wizard)
        {
            int[] hat = spin.PickCells(spin.OnceIn(3) ? 0 : 1);
            spin.Times = hat.Length == 0 ? 1 : spin.OneOf(2, 3, 3, 5);
            spin.Tell(102, $"f{kind}_{List(hat)}_{spin.Times}");
            return;
        }
        run.Places = kind == Wild ? [MiddleCell] : [.. run.Places.Union(spin.PickCells(spin.OnceIn(4) ? 1 : 0, Enumerable.Range(spin.Rows, 4 * spin.Rows)))];
        spin.Tell(102, $"f{kind}_{List(spin.Put(Symbols.Wild, run.Places))}_");
    }

    /// <summary>On each level every multiplier lies twice, and on all but the last four arrows with them.</summary>
    static string PlayPicks(Draft spin)
    {
        List<string> levels = [];
        int won = 0;
        while (won == 0)
        {
            int[] values = s_levels[levels.Count], board = [.. values, .. values, .. levels.Count < s_levels.Length - 1 ? new int[4] : []];
            spin.Random.Shuffle(board);
            int last = Enumerable.Range(1, board.Length).First(pick => Array.IndexOf(board, board[pick]) < pick);
            levels.Add(List(board.Take(last + 1)));
            won = board[last];
        }
        spin.Prize += won * spin.Stake;
        return $"{Picks}_{string.Join('|', levels)}_{levels.Count}_{won}_{List(s_levels.Select(values => values.Max()))}";
    }
}
