using Server.Machines;

namespace Server.Commerce;

/// <summary>A booster that one spin uses up.</summary>
/// <param name="Wilds">So many cells turn wild.</param>
/// <param name="Times">What the spin's lines are multiplied by.</param>
sealed record SpinBooster(int Kind, int Wilds = 0, int Times = 1)
{
    public static readonly SpinBooster None = new(0), Wild = new(1001, Wilds: 3), Doubler = new(1002, Times: 2);

    /// <summary>What it has done to a spin; null for none.</summary>
    public string? Describe(Deal deal) => this == None ? null : $"{Kind}:{(Wilds > 0 ? string.Join(',', deal.BoostedCells) : Times)}";
}
