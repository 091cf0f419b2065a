namespace Game.Classic.Console;

/// <summary>Cheers five of a kind, before whatever else the spin has brought.</summary>
public class FiveInARow_pre : AlertBase
{
    public Node Main = null!;
    public Clip? FiveSoundEff;

    AudioSourceItem? m_EffSource;

    // a list of the best tells of it as well: then the content goes first
    bool m_IfDelayTop;
    float m_DelayGoTop;
    public float m_DelayTimeTop = 0.1f;

    protected override void ShowAlert(string Parameter) => Popups.F_SetAlertBackAlpha(0);

    protected override void OnStart()
    {
        base.OnStart();
        Popups.F_SetAlertBackAlpha(0.2f);
        if (FiveSoundEff != null)
            m_EffSource = Audio.F_PlayNewAudioClip(FiveSoundEff);
    }

    public override void OnClickClose()
    {
        if (m_IfDelayTop)
            return;
        m_EffSource?.Stop();
        if (!Slots.TakeTopFiveOfAKind())
        {
            OnClickClose2();
            return;
        }
        Main.SetActive(false);
        Send(EM_GAMEEVENT.AddRank, "4");
        m_IfDelayTop = true;
        Popups.F_SetAlertBackAlpha(0);
    }

    public void OnClickClose2() => Close();

    protected override void OnFrame()
    {
        if (HasPassed(ref m_IfDelayTop, ref m_DelayGoTop, m_DelayTimeTop))
            OnClickClose2();
    }
}
