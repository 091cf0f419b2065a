namespace Game.Net.Videos;

/// <summary>A popup's own button for a video, there while the server and the ad network have one for it.</summary>
public abstract class VideoOffer : ViewBase
{
    public Node? SpeedUp;

    /// <summary>The popup that makes way for the video.</summary>
    public Node? FatherAlert;

    protected abstract bool IsOffered { get; }

    protected override void OnStart()
    {
        if (Player.HasFirstNoOffersYesAD && IsOffered)
            SpeedUp?.SetActive(true);
    }

    protected void Play(string type, string placement)
    {
        Phone.ClickAdType = type;
        Phone.PlacementId = placement;
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1", Node, "EndVideo");
    }
}
