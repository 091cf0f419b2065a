namespace Game.Core.Alerts;

/// <summary>Help: by mail, or on the fan page.</summary>
public class ContactUs_pre : AlertBase
{
    protected override void OnEnable() => Log.Info("查询fb状态");

    public void OnClickEmail()
    {
        Phone.F_SendEmail();
        Phone.GetEventTrack("click_help", "CLICK", "UI", 1);
    }

    public void OnClickFB() => Phone.F_LikeUs();
}
