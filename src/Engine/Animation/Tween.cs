namespace Engine.Animation;

public enum TweenStyle { Once, Loop, PingPong }

/// <summary>
/// A motion that belongs to its object. Enabled, it plays as soon as the object appears; disabled, it rests until it is
/// switched on or told to play.
/// </summary>
public abstract class Tween : Component
{
    /// <summary>Seconds of one run.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before it moves; it stands at its start meanwhile.</summary>
    public float Delay { get; set; }

    public TweenStyle Style { get; set; }
    public Ease Ease { get; set; }

    /// <summary>Instead of an easing: pairs of time and value between 0 and 1, "0:0 0.3:1.2 1:1".</summary>
    public string Curve { get; set; } = "";

    /// <summary>Whose components are told of the end; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called once at the end of each run in either direction, when the last value stands.</summary>
    public string Finished { get; set; } = "";

    /// <summary>The same for code.</summary>
    public event Action? Ended;

    /// <summary>Where the motion stands, 0 at <c>From</c>, 1 at <c>To</c>, before easing.</summary>
    public float Progress { get; private set; }

    public bool Forward { get; private set; } = true;

    /// <summary>On to the end, from where it stands.</summary>
    public void PlayForward() { }

    /// <summary>Back to the start, from where it stands.</summary>
    public void PlayReverse() { }

    /// <summary>To the first value of the current direction, at once; an enabled tween plays from there.</summary>
    public void ResetToStart() { }

    /// <summary>To the last value of the current direction, at once and without a call.</summary>
    public void JumpToEnd() { }

    /// <summary>Shows the motion at an eased part of its way; it may lie beyond 0 and 1.</summary>
    protected abstract void Apply(float part);
}
