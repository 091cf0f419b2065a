namespace Game.Commerce.Badges;

/// <summary>Lines pay double, up to a bet. This badge comes with the news; only a tap has to wait for the picture.</summary>
public class WinDouble_pre() : CountdownBadge(EM_ActiveType.WinDouble)
{
    public TouchArea CollBox = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ShowAtOnce();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        base.HandleEventMsg(EventId, Parameter1, Parameter2);
        ShowAtOnce();
    }

    void ShowAtOnce()
    {
        if (Runs)
            SetInfoOn();
    }

    public override void SetInfoOn()
    {
        base.SetInfoOn();
        Title.Text = "UP TO " + FunctionUtil.Grouped(m_LimitInfo!.TimeCoins);
        CollBox.Enabled = HasPicture;
    }
}
