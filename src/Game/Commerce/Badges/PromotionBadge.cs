using Game.Commerce.Offers;

namespace Game.Commerce.Badges;

/// <summary>Shows while the promotion with its effect runs, but not before its picture is there: it must not lead to an empty popup.</summary>
public abstract class PromotionBadge(EM_ActiveType effect) : Listening
{
    /// <summary>Seconds between the looks for the picture.</summary>
    protected float m_checkPicTime = 10;

    protected SettingDB.ActivityInfo? m_LimitInfo;
    protected float m_checkPicTimeGo = 10;

    protected int Effect => (int)effect;
    protected bool Runs => m_LimitInfo is { CountTime: > 0 };
    protected bool HasPicture => m_LimitInfo != null && ActiveInfoBox_pre.PromotionPicture(m_LimitInfo.ActiveImgAdd).IsStored;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.ActiveOk);
        LookUp();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => LookUp();

    protected void LookUp() => m_LimitInfo = Settings.F_GetDouble(Effect);

    protected override void OnFrame()
    {
        m_checkPicTimeGo += World.Delta;
        if (!Runs)
            SetInfoOff();
        else if (m_checkPicTimeGo > m_checkPicTime)
        {
            m_checkPicTimeGo = 0;
            if (HasPicture)
                SetInfoOn();
        }
    }

    public abstract void SetInfoOn();

    public abstract void SetInfoOff();
}
