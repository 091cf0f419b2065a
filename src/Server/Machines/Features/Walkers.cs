namespace Server.Machines.Features;

/// <summary>
/// In free spins figures walk in from the right and turn the cells of their way wild. Those cells stay green, and full reels of green
/// win jackpots; where a figure stops, the next spin has a wild. For reels of four cells.
/// </summary>
sealed class Walkers : OwnFreeSpins
{
    const int Height = 4, LastReel = 4, Cells = 20;

    // what a held cell is
    const int Green = 0, Stopped = 1;

    /// <summary>Stakes for the third reel, for the second, and for all.</summary>
    static readonly int[] s_jackpots = [10, 40, 500];

    static readonly int[] s_steps = [0, 1, 1, 1, 2, 2, 2, 2, 2, 2, 3, 3, 4];

    public override string Describe(MachineState state, long stake) =>
        $"114:0,0,0_{Join(s_jackpots)}" + (state.FreeLeft > 0 && state.Held.Count > 0 ? $"_0_{Join(state.Held.Keys.Order())}" : "");

    protected override RoundSpin PlanFree(Machine machine, MachineState state, int[] cells, Random random)
    {
        foreach (int cell in state.Held.Keys.Where(cell => state.Held[cell] == Stopped).ToList())
            (cells[cell], state.Held[cell]) = (Symbols.Wild, Green);
        List<int> wilds = [];
        List<string> walkers = [];
        foreach (int row in random.Pick(random.Next(5) / 2, Enumerable.Range(0, Height)))
        {
            int start = LastReel * Height + row, steps = s_steps[random.Next(s_steps.Length)];
            int[] way = [.. Enumerable.Range(0, steps + 1).Select(step => start - step * Height)];
            foreach (int cell in way)
                state.Held[cell] = Green;
            state.Held[way[^1]] = Stopped;
            wilds.AddRange(way);
            walkers.Add($"{start}-{steps}");
        }

        int reached = state.Held.Count == Cells ? 3 : IsGreen(1) ? 2 : IsGreen(2) ? 1 : 0;
        int[] won = [.. Enumerable.Range(0, s_jackpots.Length).Skip(state.Collected).Take(reached - state.Collected)];
        state.Collected = reached;
        string told = won.Length == 0 ? "-1_0" : $"{Join(won)}_{Join(won.Select(jackpot => $"{{{s_jackpots[jackpot]}}}"))}";
        return RoundSpin.Of(("icons", Join(cells)), ("wilds", Join(wilds)), ("prize", won.Sum(jackpot => s_jackpots[jackpot])),
            ("play", walkers.Count > 0 ? $"114:0,0,0_{Join(walkers)}_{Join(state.Held.Keys.Order())}_{told}" : null));

        bool IsGreen(int reel) => Enumerable.Range(reel * Height, Height).All(state.Held.ContainsKey);
    }
}
