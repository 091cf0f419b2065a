namespace Server.Machines;

/// <summary>A winning line: how many of a symbol it holds from the left, and the coins it pays.</summary>
public sealed record LineWin(int Line, int Symbol, int Count, long Coins);
