namespace Game.Events;

/// <summary>Tells of the tokens that a spin has brought, and offers the way to their board.</summary>
public abstract class TokenNotice : EventPopup
{
    public Label timeCount = null!;

    /// <summary>The tick that asks for this notice the next time, too.</summary>
    public Toggle selectMark = null!;

    AudioSourceItem? _getDiceClip;

    protected abstract TokenEvent Event { get; }
    protected override string Module => Event.Module;

    protected override void Init()
    {
        timeCount.Text = $"{Event.Tokens}";
        selectMark.On = World.Settings.Text(Event.NoticeKey) != bool.FalseString;
        _getDiceClip = moduleTextureHelper.Play(Event.NoticeSound);
        CloseInAutoSpins();
    }

    public void ToggleSelect(bool on)
    {
        World.Settings.Set(Event.NoticeKey, on.ToString());
        World.Settings.Set(Event.NoticeKey + "_Time", "");
    }

    public void OnLetsGoClick()
    {
        Event.WantBoard();
        OnClickClose();
    }

    public override void OnClickClose()
    {
        Stop(ref _getDiceClip);
        Close();
    }
}
