namespace Server.Machines.Bars;

/// <summary>What one bar remembers of a player. Each bar uses the fields that it needs.</summary>
public sealed class Progress
{
    public int Count, Step;

    /// <summary>Coins or bets that go with what was collected.</summary>
    public long Worth;

    /// <summary>Cells, reels or counts by reel.</summary>
    public List<int> Places = [];

    /// <summary>When the bar's time runs out.</summary>
    public DateTime Until;

    /// <summary>The average stake that things were collected with, so that a raised bet doesn't make old ones dearer.</summary>
    /// <param name="stake">The present one, which stands for nothing collected.</param>
    public long Average(long stake) => Count > 0 && Worth > 0 ? Worth / Count : stake;

    /// <summary>A prize of so many average stakes, when the missing things are collected at the stake that is set.</summary>
    /// <param name="needed">So many things win it.</param>
    public JackpotWorth Promise(int stakes, int needed) =>
        new(stakes * Worth / Math.Max(Count, needed), (double)stakes * Math.Max(0, needed - Count) / needed);

    public void Add(int count, long stake) => (Count, Worth) = (Count + count, Worth + count * stake);

    /// <summary>Takes as many as were needed, and leaves the rest for the next time.</summary>
    public void Take(int needed) => (Count, Worth) = (Count - needed, Worth * (Count - needed) / Count);

    public void Clear() => (Count, Step, Worth, Places) = (0, 0, 0, []);
}
