using Game.Framework.Reels.Results;

namespace Game.PlayTypes;

/// <summary>Wilds that multiply: the server names their cells, and the result gets their symbols before it is shown.</summary>
public static class RateSymbols
{
    const int Double = 31, Triple = 32;

    public static void Put(SpinResultData result, int rate, IEnumerable<int> slots)
    {
        foreach (int slot in rate is 2 or 3 ? slots : [])
            result.ChangeGridResult(slot, rate == 2 ? Double : Triple);
    }
}
