namespace Game.Core.Alerts;

/// <summary>Offers coins for a login with Facebook; it stands on its scene without a mask.</summary>
public class FacebookLogin_pre : AlertBase
{
    public Label FBNum1 = null!;

    protected override void ShowAlert(string Parameter)
    {
        Popups.F_SetAlertBackAlpha(0);
        FBNum1.Text = Player.FacebookGift;
    }

    public void OnClickFacebook() => Facebook.FB_CallFBLogin(null);

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
