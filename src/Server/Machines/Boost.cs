namespace Server.Machines;

/// <summary>What a booster adds to one spin.</summary>
/// <param name="Wilds">So many cells turn wild.</param>
/// <param name="Times">What its wins are multiplied by.</param>
public sealed record Boost(int Wilds, int Times)
{
    public static readonly Boost None = new(0, 1);
}
