namespace Server.Machines.Features;

/// <summary>In free spins a symbol keeps the cells that it has landed on.</summary>
/// <param name="attribute">How the game is told of them.</param>
sealed class Sticky(int symbol, string attribute) : OwnFreeSpins
{
    protected override RoundSpin PlanFree(Machine machine, MachineState state, int[] cells, Random random)
    {
        for (int cell = 0; cell < cells.Length; cell++)
            if (cells[cell] == symbol || state.Held.ContainsKey(cell))
                cells[cell] = state.Held[cell] = symbol;
        bool goesOn = state.FreeLeft > 1 && state.Held.Count > 0;
        return RoundSpin.Of(("icons", Join(cells)), (attribute, goesOn ? Join(state.Held.Keys.Order()) : null));
    }
}
