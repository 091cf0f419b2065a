namespace Game.Classic.PostSpin;

/// <summary>What happens after the reels have stopped, step by step.</summary>
public partial class SlotsWinLineMgr : ViewBase
{
    /// <summary>Symbols are turning into wilds.</summary>
    public bool IconToWildOnce;

    /// <summary>Opens the popup that fits the free spins just won.</summary>
    public void ShowNewFreeSpin() { }
}
