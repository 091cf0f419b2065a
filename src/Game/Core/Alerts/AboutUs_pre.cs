namespace Game.Core.Alerts;

/// <summary>What this game is, and the ways to reach its makers.</summary>
public class AboutUs_pre : AlertBase
{
    public Label CopyInfo = null!;

    protected override void OnStart()
    {
        base.OnStart();
        DBManager db = m_ControlMgr.m_DBMgr;
        CopyInfo.Text = string.Format(db.F_GetStrById(10037), m_ControlMgr.m_PhoneHelper.V_gameVerSetting, db.F_GetStrById(50017));
    }

    public void OnClickFBLike() => m_ControlMgr.m_PhoneHelper.F_LikeUs();

    public void OnClickSupport() => m_ControlMgr.m_PhoneHelper.F_SupportUser();

    public void OnClickEmail() => m_ControlMgr.m_PhoneHelper.F_SendEmail();

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
