using Game.Net.StandIns;

namespace Game.Resources.Startup;

/// <summary>The choice between Facebook and a guest's account.</summary>
[Unused("the loading panel offers the choice")]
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

    public void CallFBLogin() => Facebook.FB_CallFBLogin(null);

    public void IfIsLoginSucce(string text) => GoOn(facebook: true, SandboxFacebook.UserId);

    public void OnClickGuestLogin() => GoOn(facebook: false, "0");

    void GoOn(bool facebook, string id)
    {
        Player.V_UserId = "0";
        Player.V_FBAccount = id;
        Player.V_IsFbLogin = facebook;
        Settings.F_FBUserLogin(facebook, id);
        ViewObj.Send(nameof(UserLoginView.ShowGetServerInfo));
    }
}
