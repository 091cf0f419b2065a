namespace Engine.Animation;

/// <summary>A motion started by code, see <see cref="Moves"/>. It goes on while its object is hidden and ends with it.</summary>
public sealed class Move
{
    readonly Node m_node;
    readonly float m_seconds;
    readonly Ease m_ease;
    readonly Action<float> m_show;
    readonly Action? m_end;
    float m_time = World.Delta;     // the frame it was started in counts

    internal Move(Node node, float seconds, Ease ease, Action<float> show, Action? end)
    {
        (m_node, m_seconds, m_ease, m_show, m_end) = (node, seconds, ease, show, end);
        Done = node.IsDestroyed;
        if (!Done)
            World.Current.Start(this);
    }

    public bool Done { get; private set; }

    /// <summary>Leaves everything where it is; the end call doesn't come.</summary>
    public void Stop() => Done = true;

    internal void Advance()
    {
        Done |= m_node.IsDestroyed;
        if (Done)
            return;
        m_time += World.Delta;
        try
        {
            if (m_time < m_seconds - World.Tolerance)
            {
                m_show(m_ease.At(m_time / m_seconds));
                return;
            }
            Done = true;
            m_show(1);
            m_end?.Invoke();
        }
        catch (Exception error)
        {
            Done = true;
            Log.Error($"{m_node.Path}: a motion", error);
        }
    }
}
