namespace Odds;

/// <summary>A paid spin with the free ones that followed it.</summary>
/// <param name="Jackpot">What the spins with a jackpot have paid.</param>
public readonly record struct Played(long Stake, long Won, int Spins, long Jackpot, bool HasFreeSpins)
{
    public double Return => (double)Won / Stake;
}
