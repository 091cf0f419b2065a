namespace Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, FrameEnd, Seconds, Until, Routine, Load }

    internal readonly Kind What;
    internal readonly double Duration;
    internal readonly object? Thing;

    Wait(Kind what, double seconds = 0, object? thing = null) => (What, Duration, Thing) = (what, seconds, thing);

    public static Wait Frame => new(Kind.Frame);

    /// <summary>The end of this frame, after everything has moved.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait Until(Func<bool> condition) => new(Kind.Until, 0, condition);

    public static Wait For(Routine routine) => new(Kind.Routine, 0, routine);

    /// <summary>Goes on when the new scene stands, before any of its components starts.</summary>
    public static Wait For(SceneLoad load) => new(Kind.Load, 0, load);
}
