namespace Game.Net;

public partial class FBHelper
{
    /// <summary>Counts what players do. Without the phone's SDK the log is where it ends.</summary>
    public void LogAppEvent(string name, string parameter = "", object? value = null) =>
        Log.Info(parameter == "" ? $"app event {name}" : $"app event {name}: {parameter} = {value}");
}
