using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A piece of behaviour on a node. Subclasses override only what they need: an empty override takes time, too.</summary>
public abstract class Component : Living
{
    bool m_enabled = true;
    bool m_running;     // created, switched on and on an active node
    bool m_appeared;
    internal bool Started;
    internal bool Created { get; private set; }

    public Node Node { get; internal set; } = null!;
    public World World => World.Current;

    /// <summary>Off: no frames and, for a widget, no drawing; calls, messages and events still arrive.</summary>
    public bool Enabled
    {
        get => m_enabled;
        set
        {
            if (m_enabled == value)
                return;
            m_enabled = value;
            if (Node != null)
                RefreshLife();
        }
    }

    public bool Running => m_running;

    /// <summary>Once, when the object is made, before anybody else can call it.</summary>
    protected internal virtual void OnCreate() { }

    /// <summary>Every time the node appears, also when the component is off.</summary>
    protected internal virtual void OnAppear() { }

    /// <summary>Every time the component is switched on or its node appears.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the first frame.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>50 times a second.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>50 times a second, when all delayed calls of the frame have run: for what moves by itself.</summary>
    protected internal virtual void OnAnimate() { }

    /// <summary>50 times a second, after everything has moved.</summary>
    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>Calls a method of this component by name after some seconds, 0 means in the next frame. It may be asked for several times.</summary>
    public void Invoke(string method, float seconds) => World.CallLater(this, method, seconds);

    public void CancelInvoke(string method) => World.CancelCalls(this, method);

    public void CancelInvoke() => World.CancelCalls(this, null);

    public bool IsInvoking(string method) => World.IsCallPending(this, method);

    /// <summary>Runs steps over several frames; the first one inside this call. It ends with this component.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps, [CallerArgumentExpression(nameof(steps))] string name = "") =>
        World.StartRoutine(this, steps, name.Split('(')[0]);

    /// <summary>Stops the routines that were started as <c>StartRoutine(name(...))</c>.</summary>
    public void StopRoutine(string name) => World.StopRoutines(this, name);

    public void StopAllRoutines() => World.StopRoutines(this, null);

    /// <summary>Takes the component off its node.</summary>
    public void Remove()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        End();
        Node.Forget(this);
    }

    internal void RefreshLife()
    {
        if (Node.Active && !Created && !IsDestroyed)
        {
            Created = true;
            Guard(static component => component.OnCreate());
        }
        if (m_appeared != Node.Active)
        {
            m_appeared = Node.Active;
            if (m_appeared && !IsDestroyed)
                Guard(static component => component.OnAppear());
        }
        bool run = Node.Active && m_enabled && !IsDestroyed;     // the calls may have switched things off
        if (run == m_running)
            return;
        m_running = run;
        if (run)
        {
            World.Enlist(this);
            Guard(static component => component.OnEnable());
        }
        else
        {
            World.Delist(this);
            Guard(static component => component.OnDisable());
        }
    }

    internal void End()
    {
        if (m_running)
        {
            m_running = false;
            World.Delist(this);
            Guard(static component => component.OnDisable());
        }
        World.Drop(this);
        if (Created)
            Guard(static component => component.OnDestroy());
        Created = false;
    }

    /// <summary>An exception ends the call, not the game.</summary>
    internal void Guard(Action<Component> call)
    {
        try
        {
            call(this);
        }
        catch (Exception error)
        {
            Log.Error($"{Node.Path} ({GetType().Name})", error);
        }
    }

    internal void Guard<T>(Action<Component, T> call, T value)
    {
        try
        {
            call(this, value);
        }
        catch (Exception error)
        {
            Log.Error($"{Node.Path} ({GetType().Name})", error);
        }
    }
}
