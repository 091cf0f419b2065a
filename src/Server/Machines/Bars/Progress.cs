namespace Server.Machines.Bars;

/// <summary>How far a player has got with one bar.</summary>
public sealed class Progress
{
    public int Count, Step;

    /// <summary>Coins or bets that go with what was collected.</summary>
    public long Worth;

    /// <summary>Cells, reels or counts by reel.</summary>
    public List<int> Places = [];

    /// <summary>When its time runs out.</summary>
    public DateTime Until;

    public void Clear() => (Count, Step, Worth, Places) = (0, 0, 0, []);
}
