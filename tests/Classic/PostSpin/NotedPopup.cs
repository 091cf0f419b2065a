using Game.Core;

namespace Tests.Classic.PostSpin;

/// <summary>A popup that writes down its name and parameter. A test can say what its parameter does when it shows.</summary>
public class NotedPopup : AlertBase
{
    public static List<string> Shown { get; } = [];

    /// <summary>By name: what the popup takes back of the data that opened it.</summary>
    public static Dictionary<string, Action> OnShow { get; } = [];

    /// <summary>Names of popups that close while they are being shown.</summary>
    public static HashSet<string> Hasty { get; } = [];

    protected override void ShowAlert(string Parameter)
    {
        string name = Node.Name.Replace("(Clone)", "");
        Shown.Add($"{name} {Parameter}".TrimEnd());
        OnShow.GetValueOrDefault(name)?.Invoke();
        if (Hasty.Contains(name))
            Close();
    }
}
