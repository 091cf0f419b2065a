namespace Game.Framework.Engine.Views;

/// <summary>Steps one after another: each says how many seconds the next one waits, and after none it follows at once.</summary>
sealed class Pipeline
{
    readonly Waits m_waits;
    readonly Func<float>[] m_steps;

    /// <summary>One for each step, so that a step that waits already begins its wait anew.</summary>
    readonly TimerUtil.TimerComplete[] m_starts;

    public Pipeline(Waits waits, params Func<float>[] steps)
    {
        (m_waits, m_steps) = (waits, steps);
        m_starts = [.. steps.Select((_, i) => new TimerUtil.TimerComplete(() => Do(i)))];
    }

    public void Start() => Do(0);

    void Do(int step)
    {
        float seconds = m_steps[step]();
        if (step + 1 < m_steps.Length)
            m_waits.After(seconds, m_starts[step + 1]);
    }
}
