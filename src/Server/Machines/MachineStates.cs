namespace Server.Machines;

/// <summary>How a player has left his machines, by their ids.</summary>
public sealed class MachineStates
{
    public Dictionary<int, MachineState> Machines = [];

    public MachineState Of(Machine machine) =>
        Machines.TryGetValue(machine.Id, out MachineState? state) ? state : Machines[machine.Id] = new();
}
