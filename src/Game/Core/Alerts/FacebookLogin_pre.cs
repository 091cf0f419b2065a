namespace Game.Core.Alerts;

/// <summary>Offers coins for a login with Facebook; it stands on its scene without a mask.</summary>
public class FacebookLogin_pre : AlertBase
{
    public Label FBNum1 = null!;

    protected override void ShowAlert(string Parameter)
    {
        m_ControlMgr.m_AlertMgr.F_SetAlertBackAlpha(0);
        FBNum1.Text = int.TryParse(m_ControlMgr.m_DBMgr.m_LvDB.V_fbShowBonus, out int coins) ? $"{coins:n0}" : "";
    }

    public void OnClickFacebook() => m_ControlMgr.m_FbHelper.FB_CallFBLogin(null);

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
