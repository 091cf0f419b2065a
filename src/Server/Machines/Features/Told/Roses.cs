namespace Server.Machines.Features.Told;

/// <summary>
/// Three roses in a row start respins, in which all roses stay; a new one brings three respins again. Three or more side by side turn
/// golden and are worth double, and golden ones grow when another joins them. In free spins a wild reel walks to the left.
/// </summary>
sealed class Roses : Teller
{
    const int Rose = 20, Empty = 32, Respins = 3, Reels = 5, Rows = 3;
    static readonly int[] s_jackpots = [15, 50, 300];

    public override string[] Asks => [Draft.Free, "apart", "jackpot"];

    public override string Describe(MachineState state, long stake) => state.Round == ""
        ? Draft.Entry(140, Three, s_jackpots, -1, -1, 0, "", "", 0)
        : Draft.Entry(140, Three, s_jackpots, state.Collected, Respins, state.Bet, Pairs(Standing(state)), Golden(state).Keys, state.Counts[1]);

    static Dictionary<int, long> Standing(MachineState state) => state.Sheet("roses");
    static Dictionary<int, long> Golden(MachineState state) => state.Sheet("golden");
    static long Value(Draft spin) => spin.OneOf(1, 1, 1, 1, 1, 1, 2, 2, 3);

    protected override void Tell(Draft spin)
    {
        if (spin.IsRespin)
            Respin(spin);
        else if (spin.IsPaid && (spin.Comes("roses", 120) || spin.IsAsked("apart") || spin.IsAsked("jackpot")))
            Start(spin);
        else
        {
            if (spin.IsFreeSpin)
                spin.Put(Symbols.Wild, spin.Reel(Reels - 1 - spin.FreeSpinsPlayed % Reels));
            int[] roses = spin.PickCells(spin.Weigh(6, 2, 1));
            spin.Put(Rose, roses);
            spin.Tell(140, Three, roses.Select(cell => $"{cell}~{Value(spin)}"));
        }
    }

    static void Start(Draft spin)
    {
        MachineState state = spin.State;
        Standing(state).Clear();
        Golden(state).Clear();
        state.Counts[1] = 0;

        // the reels on which they land, and the first of those on which they have gathered
        (int[] reels, int first) = spin.IsAsked("roses") ? ([1, 2, 3], 1) : spin.IsAsked("apart") ? ([0, 3, 4], 2)
            : spin.OneOf<(int[], int)>(([0, 1, 2], 0), ([2, 3, 4], 2), ([0, 2, 4], 1), ([1, 3, 4], 2), ([0, 1, 3], 0), ([0, 1, 3, 4], 0));
        int row = spin.Random.Next(Rows);
        Dictionary<int, long> landed = reels.ToDictionary(reel => reel * Rows + row, _ => Value(spin));
        spin.Put(Rose, landed.Keys);
        foreach ((long value, int i) in landed.Values.Select((value, i) => (value, i)))
            Standing(state)[(first + i) * Rows + row] = value;
        state.Collected = Respins;
        Report(spin, landed);
    }

    static void Respin(Draft spin)
    {
        Dictionary<int, long> standing = Standing(spin.State);
        Dictionary<int, long> landed = Enumerable.Range(0, Reels * Rows)
            .Where(cell => !standing.ContainsKey(cell) && spin.Random.Next(20) == 0).ToDictionary(cell => cell, _ => Value(spin));
        Array.Fill(spin.Cells, Empty);
        spin.Put(Rose, landed.Keys);
        foreach ((int cell, long value) in landed)
            standing[cell] = value;
        spin.State.Collected = landed.Count > 0 ? Respins : spin.State.Collected - 1;

        // a reel that can still turn a pair golden takes its time
        int[] watched = [.. Enumerable.Range(2, Reels - 2).Where(reel => spin.Reel(reel).Any(cell =>
            (landed.ContainsKey(cell) || !standing.ContainsKey(cell)) && standing.ContainsKey(cell - Rows) && standing.ContainsKey(cell - 2 * Rows)
            && !Golden(spin.State).ContainsKey(cell - Rows)))];
        spin.Say("s140", watched.Length > 0 ? watched : null);
        Report(spin, landed);
    }

    static void Report(Draft spin, Dictionary<int, long> landed)
    {
        MachineState state = spin.State;
        long jackpot = 0;
        if (landed.Count > 0 && spin.Comes("jackpot", 25) && spin.Weigh(40, 9, 1) is var tier)
        {
            landed[landed.Keys.First()] = -1 - tier;
            state.Counts[1] += jackpot = s_jackpots[tier] * spin.Stake;
        }
        Gild(state);

        List<object> sections = [Three, Pairs(landed), state.Collected, Respins,
            Standing(state).OrderBy(rose => rose.Key).Select(rose => $"{rose.Key}~0~{rose.Value}"), Golden(state).Keys, jackpot, state.Counts[1]];
        if (state.Collected > 0)
            spin.GoOn();
        else
        {
            long total = Standing(state).Values.Sum() * spin.Stake + state.Counts[1];
            spin.Show(total, state.Counts[1] > 0);
            sections.Add(total);
        }
        spin.Tell(140, [.. sections]);
    }

    static void Gild(MachineState state)
    {
        var (standing, golden) = (Standing(state), Golden(state));
        int[] turning = [.. standing.Keys.Where(cell => !golden.ContainsKey(cell) && Run(cell, Rows) + Run(cell, -Rows) >= 2)];
        if (turning.Length > 0)
            foreach (int cell in golden.Keys)
                standing[cell]++;
        foreach (int cell in turning)
            (standing[cell], golden[cell]) = (standing[cell] * 2, 1);

        int Run(int cell, int step) => standing.ContainsKey(cell + step) ? 1 + Run(cell + step, step) : 0;
    }
}
