/*
 * Runs methods of components after a delay and advances their routines, both kept in lists that
 * belong to the world. What is cancelled or stopped keeps its place until the running pass has
 * ended, because called code may cancel, stop or start things while a list is being walked by
 * index.
 */
namespace Engine;

public sealed partial class World
{
    readonly record struct PendingCall(Component Target, string Method, double Due, long Frame);

    readonly List<PendingCall> m_calls = [];
    readonly List<Routine> m_routines = [];

    internal void CallLater(Component target, string method, float seconds)
    {
        if (!target.IsDestroyed)
            m_calls.Add(new(target, method, Now + seconds - Tolerance, Frame));
    }

    internal void CancelCalls(Component target, string? method)
    {
        // Blanks the entry instead of removing it, so that the indexes in RunDueCalls stay right
        // when a called method cancels others.
        for (int i = m_calls.Count - 1; i >= 0; i--)
            if (m_calls[i].Target == target && (method is null || m_calls[i].Method == method))
                m_calls[i] = default;
    }

    internal bool IsCallPending(Component target, string method)
    {
        foreach (PendingCall call in m_calls)
            if (call.Target == target && call.Method == method)
                return true;
        return false;
    }

    void RunDueCalls()
    {
        // Calls added during the pass lie beyond this count. The frame check also holds back those
        // made earlier in the frame: a delay of 0 asked for in frame 10 runs in frame 11 at the
        // soonest.
        int count = m_calls.Count;
        for (int i = 0; i < count; i++)
        {
            PendingCall call = m_calls[i];
            if (call.Target is null || call.Due > Now || call.Frame == Frame)
                continue;
            // Cleared before the call, so the method no longer counts as pending and can ask for
            // itself again.
            m_calls[i] = default;
            if (!call.Target.IsDestroyed && !Calls.Call(call.Target, call.Method))
                Log.Warning($"{call.Target.Node.Path}: {call.Target.GetType().Name} has no method {call.Method}");
        }
        m_calls.RemoveAll(static call => call.Target is null);
    }

    internal Routine StartRoutine(Component owner, IEnumerator<Wait> steps, string name)
    {
        var routine = new Routine(owner, steps, name);
        // The first step runs at once, before the routine is listed. If it destroys the owner,
        // Drop can't find the routine, hence the check that follows.
        routine.Step(this);
        if (owner.IsDestroyed)
            routine.Stop();         // its last calls may still begin something, which ends at once
        else if (!routine.Done)
            m_routines.Add(routine);
        return routine;
    }

    internal void StopRoutines(Component owner, string? name)
    {
        for (int i = m_routines.Count - 1; i >= 0; i--)
            if (m_routines[i].Owner == owner && (name is null || m_routines[i].Name == name))
                m_routines[i].Stop();
    }

    void AdvanceRoutines(Wait.Kind phase)
    {
        // Routines started during the pass have taken their first step already and wait for the
        // next pass.
        int count = m_routines.Count;
        for (int i = 0; i < count; i++)
            m_routines[i].Advance(this, phase);
        m_routines.RemoveAll(static routine => routine.Done);
    }

    /// <summary>Everything that was pending for a component ends with it.</summary>
    internal void Drop(Component component)
    {
        CancelCalls(component, null);
        StopRoutines(component, null);
    }
}
