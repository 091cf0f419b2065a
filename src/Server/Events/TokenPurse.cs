namespace Server.Events;

/// <summary>What a player holds in an event. It waits for him until the event's next turn.</summary>
public abstract class TokenPurse
{
    /// <summary>The lobby has shown him the event.</summary>
    public bool HasJoined;

    public int Tokens;

    /// <summary>How full the bar is that brings the next tokens, in percent.</summary>
    public int Progress;
}
