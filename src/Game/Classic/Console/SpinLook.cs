namespace Game.Classic.Console;

/// <summary>What the big button offers.</summary>
public enum SpinLook
{
    Ready,
    Locked,

    /// <summary>Stops the reels.</summary>
    Stop,

    /// <summary>Automatic spins run; holding the button ends them.</summary>
    Auto,

    /// <summary>The last automatic spin runs.</summary>
    AutoEnding,
}
