namespace Server.Machines;

/// <summary>A symbol that wins wherever it lies.</summary>
public sealed record ScatterWin(int Symbol, int[] Cells, long Coins);
