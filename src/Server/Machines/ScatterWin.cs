namespace Server.Machines;

/// <summary>A win of scatters, which count wherever they lie.</summary>
public sealed record ScatterWin(int Symbol, int[] Cells, long Coins);
