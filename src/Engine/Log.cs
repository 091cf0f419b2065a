namespace Engine;

public enum LogLevel
{
    Info,
    Warning,

    /// <summary>Content lacks what was asked for: something isn't seen or heard.</summary>
    Missing,
    Error,
}

/// <summary>The one place that log lines go through; lines may come from any thread.</summary>
public static class Log
{
    /// <summary>Called for every line, on the thread that wrote it: text, stack trace of an exception, level.</summary>
    public static event Action<string, string, LogLevel>? Received;

    /// <summary>Off: informational lines are dropped.</summary>
    public static bool Verbose { get; set; } = true;

    public static void Info(string text)
    {
        if (Verbose)
            Write(text, "", LogLevel.Info);
    }

    public static void Warning(string text) => Write(text, "", LogLevel.Warning);

    public static void Missing(string text) => Write("There is no " + text, "", LogLevel.Missing);

    public static void Error(string text) => Write(text, "", LogLevel.Error);

    public static void Error(string text, Exception error) =>
        Write($"{text}: {error.GetType().Name}: {error.Message}", error.StackTrace ?? "", LogLevel.Error);

    static void Write(string text, string trace, LogLevel level) => Received?.Invoke(text, trace, level);
}
