namespace Game.Events.Trip;

/// <summary>The trip's button in the lobby.</summary>
public class VuderEzarButtom_pre : ViewBase
{
    public void OnClickOpen() => Popups.F_ShowAlert(EM_AlertStyle.VuderEzar);
}
