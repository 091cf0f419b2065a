namespace Server.Machines;

/// <summary>The jackpots, and who won them last.</summary>
public sealed class JackpotHall
{
    public List<Jackpot> Jackpots = [];
    public List<JackpotNews> News = [];
}
