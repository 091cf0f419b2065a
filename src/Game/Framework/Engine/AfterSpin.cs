namespace Game.Framework.Engine;

/// <summary>Moments after a spin at which a play type or a view may have a show of its own, in their order.</summary>
public enum AfterSpin
{
    // on the reels, before the wins
    BingoReward,
    FinalReward,
    BoxCollect, // a popup follows
    HighWilds,
    DoubledCoin,
    FallingWilds,
    BigMultiplier,
    ChangedWilds,
    FlyingWilds,
    CollectedWilds,

    // while the win is counted
    LateCoins,
    Coins, // nobody waits for them

    /// <summary>Before a jackpot or a big win during free spins; its popup follows.</summary>
    FreeSpinRate,

    // after the win
    Wheel, // its popup follows
    ClickToCollect,
}
