using static Game.Quests.Hub;

namespace Game.Social;

/// <summary>Shows while a promotion with a certain effect runs: its title and its countdown take turns, a tap opens its popup.</summary>
public abstract class PromotionBadge(int effect) : Listening
{
    public Node Father = null!, Eff = null!;
    public Label Title = null!, CoolDown = null!;
    public TouchArea CollBox = null!;

    /// <summary>Seconds of a turn, between two looks for the promotion's picture, and since the last one.</summary>
    public float m_ChangeTime = 3, m_checkPicTime = 10, m_checkPicTimeGo = 10;

    readonly Countdown m_countdown = new();
    SettingDB.ActivityInfo? m_LimitInfo;
    float m_ChangeTimeGo;

    protected bool Runs => m_LimitInfo is { CountTime: > 0 };

    protected float Multiplier => Saved.F_GetActiveEff(effect);

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.ActiveOk);
        TakePromotion();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => TakePromotion();

    protected virtual void TakePromotion() => m_LimitInfo = Saved.F_GetDouble(effect);

    protected override void OnFrame()
    {
        m_checkPicTimeGo += World.Delta;
        if (!Runs)
        {
            Hide();
            return;
        }
        CoolDown.Text = m_countdown.Of(m_LimitInfo!.CountTime);
        if (Father.ActiveSelf && (m_ChangeTimeGo += World.Delta) > m_ChangeTime)
        {
            m_ChangeTimeGo = 0;
            (Title.Enabled, CoolDown.Enabled) = (!Title.Enabled, Title.Enabled);
        }
        if (m_checkPicTimeGo <= m_checkPicTime)
            return;
        m_checkPicTimeGo = 0;
        if (Files.F_IsExitsFileInRes(StoredName("active", m_LimitInfo.ActiveImgAdd)))
            PictureIsThere();
    }

    /// <summary>The popup has what it needs. Told again at every look.</summary>
    protected virtual void PictureIsThere() => CollBox.Enabled = true;

    protected void Show()
    {
        Father.SetActive(true);
        Eff.SetActive(true);
        Title.Enabled = !CoolDown.Enabled;
    }

    protected virtual void Hide()
    {
        Father.SetActive(false);
        Eff.SetActive(false);
        Title.Enabled = CoolDown.Enabled = CollBox.Enabled = false;
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.ActiveInfoBox, Saved.F_GetDoubleIndex(effect));
}
