using Game.Net.StandIns;

namespace Game.Net;

/// <summary>Rewarded videos and interstitials. The stand-in's videos are ready as soon as the server has named a unit.</summary>
public class GoogleAdmobHelper : ViewBase
{
    public void Init() => Log.Info("GoogleAdmob初始化完成");

    public bool IfHaswRewardedVideo() => Phone.AdUnitId != null;

    public bool IfHasInterstitialVideo() => Phone.interstitialUnitId != null;

    public void ShowRewardedVideo()
    {
        if (IfHaswRewardedVideo())
            VideoWindow.Open(HandleRewardBasedVideoClosed);
    }

    void HandleRewardBasedVideoClosed(bool watched)
    {
        if (watched)
        {
            Bag.V_AdType = Seal.Put($"video:{Phone.F_GetUUID()}", Guid.NewGuid().ToString("N"));
            Phone.onAdEnd_CallBack();
        }
        else
            Phone.onAdEndNotFinished_CallBack();
    }

    public bool ShowInterstitialVideo(bool showKillAdAlert)
    {
        if (!IfHasInterstitialVideo())
        {
            Phone.NoticeInterstitialAdClose();
            return false;
        }
        VideoWindow.OpenAd(Phone.onAdEnd_CallBack);
        return true;
    }
}
