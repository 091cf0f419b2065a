namespace Game.Core.Views;

/// <summary>The back button of a scene: it closes the popup on top; without one it asks whether to leave.</summary>
public class BackButton : ViewBase
{
    protected override void OnFrame()
    {
        if (!World.Input.Back)
            return;
        if (m_ControlMgr.m_AlertMgr.F_IsHasAlert())
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        else
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.QuitConfirm);
    }
}
