namespace Game.Net.Videos;

/// <summary>The shop's video button.</summary>
public class VideoCoins2_pre : VideoOffer
{
    protected override bool IsOffered => Phone.IsADMall == "true";

    public void OnClick()
    {
        if (SpeedUp is not { ActiveSelf: true })
            return;
        FatherAlert?.Send("F_ClosedAlert");
        Play("1", "store");
    }

    public void EndVideo() => SpeedUp?.SetActive(false);
}
