namespace Game.Net.StandIns;

/// <summary>The partner channel of one edition. Here its lines end in the log.</summary>
public static class Analytics
{
    public static void Send(string key, string value = "") => Log.Info($"analytics {key} {value}".TrimEnd());
}
