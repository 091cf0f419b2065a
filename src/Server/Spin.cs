namespace Server;

/// <summary>A spin that has been played. Whoever answers it puts it on the request; experience, tasks and tournaments count it from there.</summary>
/// <param name="Machine">The machine's id and name.</param>
/// <param name="Bet">All that was staked; 0 when the spin was free.</param>
/// <param name="Win">All that it has paid.</param>
public sealed record Spin(int Machine, string Name, long Bet, long Win)
{
    /// <summary>What wins are counted in: the stake, also in a spin that cost nothing.</summary>
    public long Unit { get; init; }

    /// <summary>It is the pick game that a spin has won: more of that one's win, and no spin of its own.</summary>
    public bool IsGame { get; init; }

    public bool IsWorth(int stakes) => Unit > 0 && Win >= stakes * Unit;

    /// <summary>It was a free spin or a respin.</summary>
    public bool IsFree { get; init; }

    /// <summary>What a round of free spins has paid, told with its last spin; else 0.</summary>
    public long RoundWin { get; init; }

    public bool HasFiveOfAKind { get; init; }

    public bool HasJackpot { get; init; }

    /// <summary>Free spins or respins follow it.</summary>
    public bool GoesOn { get; init; }

    /// <summary>It was one of automatic spins.</summary>
    public bool IsAutomatic { get; init; }

    /// <summary>The player has pressed for it himself, or has come to the end of free spins: what would stop automatic ones comes only now.</summary>
    public bool HasTime => this is { IsAutomatic: false, GoesOn: false } && (!IsFree || RoundWin > 0);

    /// <summary>It has no show of its own, or has ended free spins without a big one, so there is room for an offer.</summary>
    public bool IsQuiet => HasTime && (IsFree ? RoundWin < 10 * Unit : Win == 0);
}
