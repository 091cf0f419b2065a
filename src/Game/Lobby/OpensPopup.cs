namespace Game.Lobby;

/// <summary>A button that opens a popup is there as long as the popup is.</summary>
public class OpensPopup : ViewBase
{
    public EM_AlertStyle Popup;

    protected override void OnCreate() => Node.SetActive(Assets.Template($"AllAlert/{Popup}") != null);
}
