namespace Game.Classic.Reels;

/// <summary>How a reel is told to stop.</summary>
public enum StopKind
{
    /// <summary>At once, as there is no result to wait for.</summary>
    Plain,

    /// <summary>On its result, perhaps after a while of suspense.</summary>
    Result,

    /// <summary>After a while of suspense in any case.</summary>
    Delayed,

    /// <summary>The player has asked for it.</summary>
    Player,
}
