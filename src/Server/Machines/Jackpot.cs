namespace Server.Machines;

/// <summary>A jackpot of the house: what it holds grows with time, as if many played for it.</summary>
public sealed class Jackpot
{
    public DateTime Since;

    /// <summary>Numbers them: each is told once.</summary>
    public int Wins;
}
