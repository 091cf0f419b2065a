namespace Game.Core.Alerts;

/// <summary>Thanks for a rating.</summary>
public class RateUsGift_pre : AlertBase
{
    public void OnClickCollect() => OnClickClose();

    public override void OnClickClose()
    {
        Send(EM_GAMEEVENT.OnlyAddCoinAdmin, "5000", "true");
        Close();
    }
}
