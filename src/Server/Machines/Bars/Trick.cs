namespace Server.Machines.Bars;

/// <summary>Something that a bar does with a spin now and then. A spin has one at most, so the game shows them one by one.</summary>
/// <param name="Name">By which it can be asked for.</param>
/// <param name="Every">It comes about once in so many spins; 0: only when it is asked for.</param>
sealed record Trick(string Name, double Every, Action<Draft> Play, bool InFreeSpins = false);
