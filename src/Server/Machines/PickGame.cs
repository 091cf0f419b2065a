namespace Server.Machines;

/// <summary>A settled pick game, in the words of the protocol.</summary>
/// <param name="Content">What the boxes hold, in the order in which they are opened.</param>
public sealed record PickGame(string Content, string LastPick, int Picks, long Win);
