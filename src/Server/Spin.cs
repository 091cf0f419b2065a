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

    /// <summary>The game stops for its five of a kind, which tells of a place on the board, too.</summary>
    public bool IsFiveCheered { get; init; }

    public bool HasJackpot { get; init; }

    /// <summary>Free spins or respins follow it.</summary>
    public bool GoesOn { get; init; }

    /// <summary>It was an automatic spin, and not the last one.</summary>
    public bool IsAutomatic { get; init; }

    /// <summary>No other follows by itself, and no total is due: what would stop automatic spins, or stand before a total, comes only now.</summary>
    public bool HasTime => this is { IsAutomatic: false, IsFree: false, GoesOn: false };

    /// <summary>It has no show of its own, so there is room for an offer.</summary>
    public bool IsQuiet => HasTime && Win == 0;
}
