namespace Game.Core.Alerts;

/// <summary>Help: by mail, or on the fan page.</summary>
public class ContactUs_pre : AlertBase
{
    protected override void OnEnable() => Log.Info("查询fb状态");

    public void OnClickEmail()
    {
        m_ControlMgr.m_PhoneHelper.F_SendEmail();
        m_ControlMgr.m_PhoneHelper.GetEventTrack("click_help", "CLICK", "UI", 1);
    }

    public void OnClickFB() => m_ControlMgr.m_PhoneHelper.F_LikeUs();
}
