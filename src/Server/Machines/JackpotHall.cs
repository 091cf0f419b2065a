namespace Server.Machines;

/// <summary>The jackpots, and who won them last.</summary>
public sealed class JackpotHall
{
    /// <summary>By the number of the machine.</summary>
    public Dictionary<int, List<Jackpot>> Pools = [];
    public List<JackpotNews> News = [];
}
