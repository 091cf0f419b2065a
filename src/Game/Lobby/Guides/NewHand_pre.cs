namespace Game.Lobby.Guides;

/// <summary>Points newcomers to a machine when they have done nothing for a while.</summary>
public class NewHand_pre : ViewBase
{
    public float StartTime = 15, StartTimeGo;
    public bool CanStart = true;

    protected override void OnFrame()
    {
        if (!CanStart || !Phone.canAutoLoad || (StartTimeGo += World.Delta) < StartTime)
            return;
        StartTimeGo = 0;
        CanStart = false;
        Send(EM_GAMEEVENT.CreateAmazingTips, "0", DB.IsCommonVersion ? "4" : "1");
    }
}
