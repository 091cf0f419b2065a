using Engine.Content;

namespace Engine.Animation;

public enum TweenStyle { Once, Loop, PingPong }

/// <summary>
/// A motion that belongs to its object. Enabled, it plays as soon as the object appears; disabled, it rests until it is
/// switched on or told to play. At the end of a run it switches itself off.
/// </summary>
public abstract class Tween : Component
{
    /// <summary>Where the next run starts: at its beginning when it stands at its end, where it stands, or where it was reset to.</summary>
    enum Start { Anew, Here, Reset }

    Keys? m_curve;
    Start m_start;
    float m_wait;           // seconds left of the delay
    bool m_begins = true;   // hasn't moved since it was switched on or told to play
    bool m_told;            // plays because the code said so, not by itself
    bool m_telling;

    /// <summary>Seconds of one run.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before it moves; it stands at its start meanwhile.</summary>
    public float Delay { get; set; }

    public TweenStyle Style { get; set; }

    /// <summary>Plays again whenever its object appears; otherwise a run that has ended stays so.</summary>
    public bool Replay { get; set; }

    public Ease Ease { get; set; }

    /// <summary>Instead of an easing: the part of the way at times between 0 and 1, "0:0 0.3:1.2 1:1".</summary>
    public string Curve
    {
        get;
        set
        {
            field = value;
            m_curve = value.Length > 0 ? new Keys(value) : null;
        }
    } = "";

    /// <summary>Whose components are told of the end; without one it is the nearest node upwards with such a method.</summary>
    public Node? Target { get; set; }

    /// <summary>Name of a method, called once at the end of each run in either direction, when the last value stands.</summary>
    [Names(Named.Method)]
    public string Finished { get; set; } = "";

    /// <summary>A run has ended: like <see cref="Finished"/>, for code.</summary>
    public event Action? Ended;

    /// <summary>Where the motion stands, 0 at <c>From</c>, 1 at <c>To</c>, before easing.</summary>
    public float Progress { get; private set; }

    public bool Forward { get; private set; } = true;

    /// <summary>Plays on to the end, from where it stands.</summary>
    public void PlayForward() => Play(true);

    /// <summary>Plays back to the start, from where it stands.</summary>
    public void PlayReverse() => Play(false);

    public void Play(bool forward)
    {
        if (forward && m_start == Start.Reset)
            Progress = 0;
        Forward = forward;
        m_told = true;
        if (m_telling && AtEnd)
            return;         // an end call that sends it where it stands would be told of the end for ever
        m_start = Start.Here;
        Enabled = true;
        Begin();
    }

    /// <summary>Goes to the start of the run under way, or to <c>From</c> when it rests. An enabled tween plays from there.</summary>
    public void ResetToStart()
    {
        Forward |= !Enabled || Style == TweenStyle.PingPong;      // its way back is part of the run
        Progress = Forward ? 0 : 1;
        m_start = Start.Reset;
        Begin();
        if (HasWay)
            Show();
    }

    /// <summary>Goes to the last value of its direction, at once and without a call.</summary>
    public void JumpToEnd()
    {
        Progress = Forward ? 1 : 0;
        Enabled = false;
        Show();
    }

    bool AtEnd => Progress == (Forward ? 1 : 0);

    void Begin()
    {
        m_begins = true;
        m_wait = Delay;
    }

    /// <summary>What plays by itself begins anew with its object, and stands at its start before it is seen.</summary>
    protected internal override void OnAppear()
    {
        if (!Replay && (m_told || !Enabled))
            return;
        Enabled = Forward = true;
        ResetToStart();
    }

    protected internal override void OnEnable() => Begin();

    protected internal override void OnAnimate()
    {
        // the frame it was started in counts as well, so that a timer of the same length finds it at its end
        float seconds = m_begins ? World.Delta * 2 : World.Delta;
        if (m_begins && m_start == Start.Anew && Style == TweenStyle.Once && AtEnd)
            Progress = Forward ? 0 : 1;
        if (m_wait > World.Tolerance)
        {
            m_wait -= seconds;
            if (m_begins)
                Show();
            m_begins = false;
            return;
        }
        m_begins = false;
        m_start = Start.Anew;
        float step = Duration > 0 ? seconds / Duration : 1;
        Progress += Forward ? step : -step;
        if (Forward ? Progress >= 1 - 1e-4f : Progress <= 1e-4f)
            Turn();
        else
            Show();
    }

    /// <summary>An end is reached.</summary>
    void Turn()
    {
        switch (Style)
        {
            case TweenStyle.Loop:
                Progress = Math.Clamp(Progress + (Forward ? -1 : 1), 0, 1);
                Show();
                return;
            case TweenStyle.PingPong:
                Progress = Math.Clamp(Forward ? 2 - Progress : -Progress, 0, 1);
                Forward = !Forward;
                Show();
                return;
        }
        Progress = Forward ? 1 : 0;
        Show();
        Enabled = false;
        m_telling = true;
        try
        {
            Calls.Tell(this, Target, Finished);
            Ended?.Invoke();
        }
        finally
        {
            m_telling = false;
        }
    }

    void Show() => Apply(m_curve?.At(Progress) ?? Ease.At(Progress));

    /// <summary>There is something between the first and the last value.</summary>
    protected abstract bool HasWay { get; }

    /// <summary>Shows the motion at an eased part of its way; it may lie beyond 0 and 1.</summary>
    protected abstract void Apply(float part);
}
