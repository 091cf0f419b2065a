namespace Game.Resources.Startup;

/// <summary>The login scene: one bar, run by two panels one after the other.</summary>
public class UserLoginView : ViewBase
{
    public UserInitMgr InitPanel = null!;
    public UserLoadingMgr LoadingPanel = null!;
    AudioSourceItem? m_BGSound;

    protected override void OnStart()
    {
        PhoneHelper phone = m_ControlMgr.m_PhoneHelper;
        m_ControlMgr.m_DBMgr.m_LvDB.V_IfFirstPayScence = true;
        if (phone.m_IsCheckFrist)
        {
            phone.m_IsCheckFrist = false;
            phone.CallZumiAnalysislog("T01");
        }
        phone.F_GcmCleam();
        PlayBGSound();
        phone.HasMissionInfo = false;
    }

    public void PlayBGSound()
    {
        if (m_ControlMgr.m_DBMgr.m_SettingDB.V_Effect == 0)
            return;
        m_BGSound?.Stop();
        m_BGSound = m_ControlMgr.m_SoundMgr.PlaySound("lobby", isLoop: true);
        if (m_BGSound != null)
            m_BGSound.Volume = 0.8f;
    }

    protected override void OnFrame()
    {
        if (!World.Input.Back)
            return;
        if (m_ControlMgr.m_AlertMgr.F_IsHasAlert())
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        else
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.QuitConfirm);
    }

    public void ShowGetServerInfo() => Show(init: false, loading: true);

    public void ShowLoginPanel() => Show(init: false, loading: false);

    void Show(bool init, bool loading)
    {
        InitPanel.Node.SetActive(init);
        LoadingPanel.Node.SetActive(loading);
    }

    public void OnClickHelp() => m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.ContactUs);
}
