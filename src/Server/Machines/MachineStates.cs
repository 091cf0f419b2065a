namespace Server.Machines;

/// <summary>How a player has left his machines, by their ids.</summary>
public sealed class MachineStates
{
    public Dictionary<int, MachineState> Machines = [];

    /// <summary>The last bet on the usual ladder: the game takes it along to the other machines.</summary>
    public long Bet;

    /// <summary>The last spin was one of automatic or free ones, which nothing may stop.</summary>
    public bool InRun;

    /// <summary>The machine of the last spin.</summary>
    public int Played;

    public MachineState? OfLastSpin() => Machines.GetValueOrDefault(Played);

    public MachineState Of(Machine machine) =>
        Machines.TryGetValue(machine.Id, out MachineState? state) ? state : Machines[machine.Id] = new();
}
