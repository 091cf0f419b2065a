namespace Server.Machines.Features;

/// <summary>Every wild stops on a multiplier; of those on a line the highest counts. In free spins the wilds stay, with theirs.</summary>
sealed class Circles : OwnFreeSpins
{
    const int Turning = 70, Locking = 71;

    static readonly int[] s_stops = [2, 2, 2, 2, 2, 3, 3, 5];

    protected override RoundSpin PlanPaid(int[] cells, Random random) => Stop(Turning, [], cells, random);

    protected override RoundSpin PlanFree(Machine machine, MachineState state, int[] cells, Random random) => Stop(Locking, state.Held, cells, random);

    static RoundSpin Stop(int play, Dictionary<int, int> wilds, int[] cells, Random random)
    {
        for (int cell = 0; cell < cells.Length; cell++)
            if (wilds.ContainsKey(cell))
                cells[cell] = Symbols.Wild;
            else if (cells[cell] == Symbols.Wild)
                wilds[cell] = s_stops[random.Next(s_stops.Length)];
        return RoundSpin.Of(("icons", Join(cells)), ("wilds", Join(wilds.Keys)), ("wild-times", Join(wilds.Values)),
            ("play", wilds.Count > 0 ? $"{play}:{string.Join('|', wilds.Select(wild => $"{wild.Value}-{wild.Key}"))}" : null));
    }
}
