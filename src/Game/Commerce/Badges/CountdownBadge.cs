namespace Game.Commerce.Badges;

/// <summary>A badge on which the promotion's name and its time take turns. A tap opens the promotion.</summary>
public abstract class CountdownBadge(EM_ActiveType effect) : PromotionBadge(effect)
{
    /// <summary>Seconds of a turn.</summary>
    const float m_ChangeTime = 3;

    /// <summary>All of it, with its button.</summary>
    public Node Father = null!;

    public Label Title = null!, CoolDown = null!;

    readonly Countdown m_countdown = new();
    float m_ChangeTimeGo;

    protected override void OnFrame()
    {
        if (Father.ActiveSelf && (m_ChangeTimeGo += World.Delta) > m_ChangeTime)
        {
            m_ChangeTimeGo = 0;
            ShowTitle(!Title.Enabled);
        }
        base.OnFrame();
        if (Runs)
            CoolDown.Text = m_countdown.Of(m_LimitInfo!.CountTime);
    }

    void ShowTitle(bool show) => (Title.Enabled, CoolDown.Enabled) = (show, !show);

    public override void SetInfoOn()
    {
        m_ChangeTimeGo = 0;
        if (!Father.ActiveSelf)
            ShowTitle(true);
        Father.SetActive(true);
    }

    public override void SetInfoOff() => Father.SetActive(false);

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.ActiveInfoBox, Settings.F_GetDoubleIndex(Effect));
}
