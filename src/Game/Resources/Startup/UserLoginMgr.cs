using Game.Net.StandIns;

namespace Game.Resources.Startup;

/// <summary>The choice between Facebook and a guest's account.</summary>
public class UserLoginMgr : ViewBase
{
    /// <summary>Carries the <see cref="UserLoginView"/>.</summary>
    public Node ViewObj = null!;

    public void OnClickFBLogin()
    {
        if (SandboxFacebook.IsLoggedIn)
            IfIsLoginSucce("");
        else
            CallFBLogin();
    }

    public void CallFBLogin() => m_ControlMgr.m_FbHelper.FB_CallFBLogin(null);

    public void IfIsLoginSucce(string text) => GoOn(facebook: true, SandboxFacebook.UserId);

    public void OnClickGuestLogin() => GoOn(facebook: false, "0");

    void GoOn(bool facebook, string id)
    {
        LevelDB player = m_ControlMgr.m_DBMgr.m_LvDB;
        player.V_UserId = "0";
        player.V_FBAccount = id;
        player.V_IsFbLogin = facebook;
        m_ControlMgr.m_DBMgr.m_SettingDB.F_FBUserLogin(facebook, id);
        ViewObj.Send(nameof(UserLoginView.ShowGetServerInfo));
    }
}
