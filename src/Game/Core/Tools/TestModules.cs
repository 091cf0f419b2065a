namespace Game.Core.Tools;

/// <summary>Two buttons that only write a log line, to see that touches arrive.</summary>
public class TestModules : ViewBase
{
    public void OnClickTest(string name) => Log.Info(name + " was clicked");
}
