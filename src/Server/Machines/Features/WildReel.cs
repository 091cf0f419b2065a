namespace Server.Machines.Features;

/// <summary>In free spins the middle reel is one tall wild.</summary>
sealed class WildReel : OwnFreeSpins
{
    protected override RoundSpin PlanFree(Machine machine, MachineState state, int[] cells, Random random)
    {
        cells.AsSpan(machine.Reels.Starts[2]..machine.Reels.Starts[3]).Fill(Symbols.Wild);
        return RoundSpin.Of(("icons", Join(cells)));
    }
}
