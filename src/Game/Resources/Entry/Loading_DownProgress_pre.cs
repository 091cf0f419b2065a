namespace Game.Resources.Entry;

/// <summary>The progress of a download, where landscape machines show it.</summary>
[Unused("the loading scene places its own bar")]
public class Loading_DownProgress_pre : ViewBase
{
    protected override void OnCreate()
    {
        if (!DB.IsVerticalMission)
            Node.Position = new(0, -100, -20);
    }
}
