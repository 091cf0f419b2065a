namespace Server.Machines;

/// <summary>A jackpot that all players share: what it holds grows with time, as if many played for it.</summary>
public sealed class Jackpot
{
    public DateTime Since;

    /// <summary>How often it has been won. The number tells one win from the next, as each is told once.</summary>
    public int Wins;
}
