namespace Server.Machines.Features.Told;

/// <summary>Wilds that multiply by 2 or 3.</summary>
static class MultiplyingWilds
{
    /// <summary>Gives some of a spin's wilds a factor; returns the cells of each factor.</summary>
    public static ILookup<int, int> Choose(Draft spin, bool all)
    {
        ILookup<int, int> factors = Enumerable.Range(0, spin.Cells.Length)
            .Where(cell => spin.Cells[cell] == Symbols.Wild && (all || spin.Random.Next(5) == 0)).ToLookup(_ => spin.OneOf(2, 2, 3));
        foreach (IGrouping<int, int> cells in factors)
            spin.TurnWild(cells, cells.Key);
        return factors;
    }
}
