namespace Game.Core.Alerts;

/// <summary>Thanks for a rating.</summary>
public class RateUsGift_pre : AlertBase
{
    public void OnClickCollect() => OnClickClose();

    public override void OnClickClose()
    {
        CountWin(5000);
        Close();
    }
}
