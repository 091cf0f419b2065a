namespace Server.Machines;

/// <summary>Symbols with a role of their own.</summary>
public static class Symbols
{
    public const int Wild = 11, Bonus = 12, Scatter = 13, LastLetter = 14;

    /// <summary>From here on they are pieces of large ones.</summary>
    public const int FirstPiece = 65;

    /// <summary>Nothing begins with them.</summary>
    public static bool IsPlain(int symbol) => symbol is < Wild or LastLetter;

    /// <summary>On pay lines only wilds and plain symbols count.</summary>
    public static bool IsOnLines(int symbol) => symbol is not (Bonus or Scatter);
}
