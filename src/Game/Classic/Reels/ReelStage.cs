namespace Game.Classic.Reels;

/// <summary>How far a turning reel is; each stage leads to the next, and the last to rest.</summary>
public enum ReelStage
{
    /// <summary>No end in sight.</summary>
    Free,

    /// <summary>The result is on the strip, and there is a stop line.</summary>
    Stopping,

    /// <summary>Past the stop line, on the way to the turning point.</summary>
    Overshoot,

    /// <summary>Back up to the stop line.</summary>
    Return,
}
