namespace Game.Core;

/// <summary>The timers of one object: they end with it.</summary>
public sealed class Waits
{
    readonly List<int> m_timers = [];

    /// <summary>Calls back after some seconds, at once after none. A method that waits already begins its wait anew.</summary>
    /// <returns>The timer's number, for <see cref="TimerUtil"/>.</returns>
    public int After(float seconds, TimerUtil.TimerComplete callBack)
    {
        m_timers.RemoveAll(static timer => !TimerUtil.Instance.CheckExist(timer));
        int timer = TimerUtil.Instance.StartTimer(seconds, callBack);
        m_timers.Add(timer);
        return timer;
    }

    public void End()
    {
        foreach (int timer in m_timers)
            TimerUtil.Instance.CancelTimer(timer);
        m_timers.Clear();
    }
}
