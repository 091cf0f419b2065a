namespace Game.Core.Tools;

/// <summary>Fires the lobby's tips by hand, seen ones too: which one, and where.</summary>
public class DebugGUI : ViewBase
{
    public InputField _StrText = null!, _StrText2 = null!;
    public bool enable = true;

    protected override void OnCreate()
    {
        Phone.useGUITest = enable;
        if (!enable)
            Node.Destroy();
    }

    public void OnClickTest() => Send(EM_GAMEEVENT.CreateAmazingTips, _StrText.Text, _StrText2.Text);
}
