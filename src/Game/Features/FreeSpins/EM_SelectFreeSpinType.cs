namespace Game.Features.FreeSpins;

/// <summary>How a machine lets its player choose free spins.</summary>
public enum EM_SelectFreeSpinType
{
    /// <summary>He takes one of three numbers of free spins.</summary>
    WildFreeSpin,

    /// <summary>Coins and free spins.</summary>
    BonusFreeSpin,

    /// <summary>There is only one number to take.</summary>
    WildFreeSpinOnce,

    /// <summary>Closed buttons; what is behind them shows after the choice. The last one hides anything.</summary>
    FreeFreeSpinWild,

    /// <summary>Buttons with numbers.</summary>
    LabelFreeFreeSpinWild,
}
