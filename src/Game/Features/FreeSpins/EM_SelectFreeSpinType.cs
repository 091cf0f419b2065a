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

    /// <summary>Buttons with numbers, where the last one hides anything. The choice stays on the screen for a while.</summary>
    FreeFreeSpinWild,

    /// <summary>Buttons with numbers.</summary>
    LabelFreeFreeSpinWild,
}
