namespace Odds;

/// <summary>A paid spin with the free ones that followed it.</summary>
/// <param name="Jackpot">What the spins with a jackpot have paid.</param>
/// <param name="HasGame">A game, free spins or respins.</param>
public readonly record struct Played(long Stake, long Won, int Spins, long Jackpot, bool HasFreeSpins, bool HasGame)
{
    public double Return => (double)Won / Stake;
}
