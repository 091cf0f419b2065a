namespace Game.Quests;

/// <summary>Seconds left as "25:01:01". The text is made anew only when they change, so it may be asked for in every frame.</summary>
public sealed class Countdown
{
    long m_seconds;

    public string lastTime { get; private set; } = "00:00:00";

    public string Of(long seconds)
    {
        if (seconds != m_seconds)
            lastTime = FunctionUtil.FormatTime_Day_Or_HHMMSS(m_seconds = seconds);
        return lastTime;
    }
}
