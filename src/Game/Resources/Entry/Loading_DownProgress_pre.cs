namespace Game.Resources.Entry;

/// <summary>The progress of a download, where landscape machines show it.</summary>
public class Loading_DownProgress_pre : ViewBase
{
    protected override void OnCreate()
    {
        if (!DB.IsVerticalMission)
            Node.Position = new(0, -100, -20);
    }
}
