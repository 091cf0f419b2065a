namespace Server.Machines.Bars;

/// <summary>What the bars of one machine remember of a player.</summary>
public sealed class BarState
{
    public Dictionary<string, Progress> Kept = [];

    /// <summary>The trick that goes on in the next spin, and whether that spin is free.</summary>
    public string Running = "";
    public bool IsRespin;

    /// <summary>Bets on the line of free spins that were won and wait to be chosen.</summary>
    public List<long> SavedBets = [];

    public Progress Of(string bar) => Kept.TryGetValue(bar, out Progress? kept) ? kept : Kept[bar] = new();
}
