namespace Engine;

/// <summary>A running routine: the steps of a method that takes several frames.</summary>
public sealed class Routine
{
    readonly IEnumerator<Wait> m_steps;
    Wait m_wait;
    double m_due;
    long m_frame;
    bool m_stepping;

    internal Routine(Component owner, IEnumerator<Wait> steps, string name) => (Owner, m_steps, Name) = (owner, steps, name);

    public string Name { get; }
    public bool Done { get; private set; }
    internal Component Owner { get; }

    public void Stop()
    {
        if (Done)
            return;
        Done = true;
        if (!m_stepping)
            Close();
    }

    /// <summary>Runs what stands in finally blocks.</summary>
    void Close() => Owner.Guard(static (_, steps) => steps.Dispose(), m_steps);

    internal void Advance(World world, Wait.Kind phase)
    {
        if (Done || m_stepping || Owner.IsDestroyed)
            return;
        if (IsReady(world, phase))
            Step(world);
    }

    bool IsReady(World world, Wait.Kind phase) => m_wait.What switch
    {
        Wait.Kind.FrameEnd => phase == Wait.Kind.FrameEnd,
        Wait.Kind.Load => ((SceneLoad)m_wait.Thing!).Done,
        _ when phase != Wait.Kind.Frame || m_frame == world.Frame => false,
        Wait.Kind.Seconds => world.Now >= m_due,
        Wait.Kind.Until => Holds((Func<bool>)m_wait.Thing!),
        Wait.Kind.Routine => ((Routine)m_wait.Thing!).Done,
        _ => true,
    };

    /// <summary>A condition that fails ends the routine like any of its steps.</summary>
    bool Holds(Func<bool> condition)
    {
        try
        {
            return condition();
        }
        catch (Exception error)
        {
            Log.Error($"{Owner.Node.Path} {Name}", error);
            Stop();
            return false;
        }
    }

    internal void Step(World world)
    {
        m_stepping = true;
        bool more = false;
        try
        {
            more = m_steps.MoveNext();
        }
        catch (Exception error)
        {
            Log.Error($"{Owner.Node.Path} {Name}", error);
        }
        m_stepping = false;
        if (!more || Done)
        {
            Done = true;
            Close();
            return;
        }
        m_wait = m_steps.Current;
        m_frame = world.Frame;
        m_due = world.Now + m_wait.Duration - World.Tolerance;
    }
}
