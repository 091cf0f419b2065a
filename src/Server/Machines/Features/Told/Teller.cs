namespace Server.Machines.Features.Told;

/// <summary>
/// A feature that has a word in every spin, free spins and its own respins too, and plays them from what the player has collected.
/// </summary>
public abstract class Teller : Feature
{
    /// <summary>Jackpots are multiples of the stake; nothing else is in them.</summary>
    protected const string Three = "0,0,0", Four = "0,0,0,0";

    public override string[] Asks => [Draft.Free];

    /// <param name="spin">Begun by the machine's bars; drawn here where it has none.</param>
    public Draft Play(Draft? spin, Machine machine, MachineState state, string asked, DateTime now, Random random)
    {
        if (spin is null)
            (spin = new(machine, state, asked, now, random)).DrawAny();
        Tell(spin);
        return spin;
    }

    protected abstract void Tell(Draft spin);

    /// <summary>Cells with their values, as the play types read them.</summary>
    protected static IEnumerable<string> Pairs(IEnumerable<KeyValuePair<int, long>> sheet, char between = '~') =>
        sheet.OrderBy(cell => cell.Key).Select(cell => $"{cell.Key}{between}{cell.Value}");

    /// <summary>What is collected belongs to one bet: true, once, when the spin has another.</summary>
    protected static bool HasNewBet(Draft spin)
    {
        bool isNew = spin.State.Counts[0] != spin.State.Bet;
        spin.State.Counts[0] = spin.State.Bet;
        return isNew;
    }
}
