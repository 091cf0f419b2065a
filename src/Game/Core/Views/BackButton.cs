namespace Game.Core.Views;

/// <summary>
/// The back button of a scene: it closes the popup on top; without one it asks whether to leave. What is about to open counts as open, and a
/// scene of boards has nothing else.
/// </summary>
public class BackButton : ViewBase
{
    protected override void OnFrame()
    {
        if (!World.Input.Back)
            return;
        if (Popups.HasPopups)
            Send(EM_GAMEEVENT.EscCloseAlert);
        else if (!DB.V_IfChangeing && !Global.IsInOpenActivityScence)
            Popups.F_ShowAlert(EM_AlertStyle.QuitConfirm);
    }
}
