namespace Server.Machines;

/// <summary>The shared jackpots, and who won them last.</summary>
public sealed class JackpotHall
{
    /// <summary>The jackpots by the number of their machine.</summary>
    public Dictionary<int, List<Jackpot>> Pools = [];
    public List<JackpotNews> News = [];
}
