namespace Game.Core.Alerts;

/// <summary>What this game is, and the ways to reach its makers.</summary>
public class AboutUs_pre : AlertBase
{
    public Label CopyInfo = null!;

    protected override void OnStart()
    {
        base.OnStart();
        CopyInfo.Text = Text(10037, Phone.V_gameVerSetting, Text(50017));
    }

    public void OnClickFBLike() => Phone.F_LikeUs();

    public void OnClickSupport() => Phone.F_SupportUser();

    public void OnClickEmail() => Phone.F_SendEmail();

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
