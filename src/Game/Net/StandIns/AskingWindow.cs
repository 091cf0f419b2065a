namespace Game.Net.StandIns;

/// <summary>A phone's window that asks something. Who waits for the answer is told once, also when the window goes without one.</summary>
public abstract class AskingWindow<T> : PhoneWindow
{
    Action<T>? m_answer;

    /// <summary>The answer of a player who goes another way.</summary>
    protected abstract T Refusal { get; }

    /// <param name="failure">The answer when there is no such window.</param>
    protected static TWindow? Ask<TWindow>(string template, Action<T> answer, T failure) where TWindow : AskingWindow<T>
    {
        var window = Create<TWindow>(template);
        if (window != null)
            window.m_answer = answer;
        else
            answer(failure);
        return window;
    }

    protected override void GoBack() => Answer(Refusal);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Answer(Refusal);
    }

    protected void Answer(T answer)
    {
        Action<T>? waiting = m_answer;
        m_answer = null;
        Node.Destroy();
        waiting?.Invoke(answer);
    }
}
