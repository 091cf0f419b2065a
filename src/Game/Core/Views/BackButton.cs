namespace Game.Core.Views;

/// <summary>The back button of a scene: it closes the popup on top; without one it asks whether to leave.</summary>
public class BackButton : ViewBase
{
    protected override void OnFrame()
    {
        if (!World.Input.Back)
            return;
        if (Popups.F_IsHasAlert())
            Send(EM_GAMEEVENT.EscCloseAlert);
        else
            Popups.F_ShowAlert(EM_AlertStyle.QuitConfirm);
    }
}
