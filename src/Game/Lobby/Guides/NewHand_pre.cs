namespace Game.Lobby.Guides;

/// <summary>Points newcomers to a machine when they have done nothing for a while.</summary>
public class NewHand_pre : ViewBase
{
    public float StartTime = 15, StartTimeGo;
    public bool CanStart = true;

    protected override void OnFrame()
    {
        if (!CanStart || !m_ControlMgr.m_PhoneHelper.canAutoLoad || (StartTimeGo += World.Delta) < StartTime)
            return;
        StartTimeGo = 0;
        CanStart = false;
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.CreateAmazingTips, "0", m_ControlMgr.m_DBMgr.IsCommonVersion ? "4" : "1");
    }
}
