namespace Game.Core;

/// <summary>The time left as text. It is made anew only when the seconds change, so it may be asked for in every frame.</summary>
/// <param name="write">A form of its own, from whole seconds; without one it is "25:01:01".</param>
public sealed class Countdown(Func<long, string>? write = null)
{
    public const long Day = TimeSpan.SecondsPerDay;

    long m_seconds = -1;
    string m_text = "";

    public string Of(float seconds)
    {
        long whole = Math.Max(0, (long)seconds);
        if (whole != m_seconds)
            m_text = (write ?? Clock)(m_seconds = whole);
        return m_text;
    }

    public static string Clock(long seconds) => FunctionUtil.FormatTime_Day_Or_HHMMSS(seconds);

    /// <summary>"1:01:01".</summary>
    public static string ShortClock(long seconds) => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}";

    /// <summary>A clock below one day, from there on the days that have begun: "2 DAYS". What is sold for a day begins with "1 DAY".</summary>
    public static string DaysBegun(long seconds) => seconds switch
    {
        < Day => Clock(seconds),
        _ => Days((seconds + Day - 1) / Day),
    };

    public static string Days(long count) => count == 1 ? "1 DAY" : $"{count} DAYS";
}
