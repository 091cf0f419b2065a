using System.Globalization;
using Game.Commerce.Badges;

namespace Game.Net.Videos;

/// <summary>The coin button of a machine: every now and then it offers a video for some seconds.</summary>
public class VideoCoins_pre : Listening, IActivity
{
    public Node? root;

    /// <summary>The offer, and what shows while there is none.</summary>
    public Node? SpeedUp;

    [Unused("the cocktail takes its turn")]
    public Node? SpeedUpPig;

    public Label? SpeedUpCloseLabel;
    public TouchArea? VideoCoins;

    /// <summary>Another offer that shares this place.</summary>
    [Unused("the cocktail takes its turn")]
    public CoolDownShopping_pre? coolDownShopping_pre;

    /// <summary>Another place of the scene that may offer the same; one offer is enough.</summary>
    public Node? elsewhere;

    public bool isWillShowSpeedUp, isShowSpeedUpPig;
    public Action? StateChangeCallBack;
    public float SpeedOpenTimeGo, SpeedOpenTime, SpeedCloseTimeGo, SpeedCloseTime, SpeedLabelTimeGo, SpeedLabelTime;

    bool HasTimedOffer => Player.interstitialArr != null && SpeedUp != null && SpeedUpCloseLabel != null && Phone.IsADgame == "true"
        && elsewhere is not { Active: true };

    bool InFreeSpins => Slots.V_FreeSpinNum > 0;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.MoneyNotEnoughAd);
        if (Player.interstitialArr is not { Length: >= 3 } times)
            return;
        SpeedCloseTime = Seconds(times[0]);
        SpeedLabelTime = Seconds(times[1]);
        SpeedOpenTime = Seconds(times[2]);
        SpeedOpenTimeGo = SpeedOpenTime - 10;       // the first one comes soon
    }

    static float Seconds(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float seconds) ? seconds : 0;

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.MoneyNotEnoughAd && Parameter1 is "6" or "1")
            Player.HasFirstNoOffersYesAD = Parameter1 == "6";
    }

    protected override void OnFrame()
    {
        if (!HasTimedOffer)
            StandBack();
        else if (!SpeedUp!.ActiveSelf)
            WaitForOffer();
        else if (SpeedUpCloseLabel!.Text == "")
            WaitForCountdown();
        else
            CountDown();
    }

    void WaitForOffer()
    {
        if (InFreeSpins)
            return;
        isWillShowSpeedUp = true;
        SpeedOpenTimeGo += Engine.World.Delta;
        SpeedCloseTimeGo = SpeedLabelTimeGo = 0;
        SpeedUpCloseLabel!.Text = "";
        if (SpeedOpenTimeGo < SpeedOpenTime)
            return;
        SpeedOpenTimeGo = 0;
        if (Player.HasFirstNoOffersYesAD)
            ShowOffer(true);
    }

    void WaitForCountdown()
    {
        SpeedLabelTimeGo += Engine.World.Delta;
        if (SpeedLabelTimeGo < SpeedLabelTime)
            return;
        SpeedLabelTimeGo = 0;
        SpeedUpCloseLabel!.Text = SpeedCloseTime.ToString(CultureInfo.InvariantCulture);
    }

    void CountDown()
    {
        SpeedCloseTimeGo += Engine.World.Delta;
        SpeedUpCloseLabel!.Text = ((int)SpeedCloseTime - (int)SpeedCloseTimeGo).ToString(CultureInfo.InvariantCulture);
        if (SpeedCloseTimeGo < SpeedCloseTime)
            return;
        SpeedCloseTimeGo = 0;
        SpeedUpCloseLabel.Text = "";
        ShowOffer(false);
        isWillShowSpeedUp = false;
        ExcuteStateChangeCallBack();
    }

    void ShowOffer(bool offer)
    {
        SpeedUp!.SetActive(offer);
        SpeedUpPig?.SetActive(!offer);
        VideoCoins?.Enabled = offer;
        isShowSpeedUpPig = !offer;
    }

    /// <summary>No offers at all.</summary>
    void StandBack()
    {
        if (SpeedUpPig != null)
        {
            if (SpeedUpPig.ActiveSelf)
                return;
            SpeedUpPig.SetActive(true);
            VideoCoins?.Enabled = false;
            isShowSpeedUpPig = true;
        }
        else if (SpeedUp is { ActiveSelf: true })
        {
            SpeedUp.SetActive(false);
            ExcuteStateChangeCallBack();
            isWillShowSpeedUp = false;
        }
    }

    /// <summary>Shows the offer now if one may come, and tells whether it did.</summary>
    public bool CheckIsWillShowSpeedUp
    {
        get
        {
            if (!HasTimedOffer || SpeedUp!.ActiveSelf || InFreeSpins || !Player.HasFirstNoOffersYesAD)
                return false;
            SpeedUpCloseLabel!.Text = "";
            ShowOffer(true);
            return true;
        }
    }

    public bool IsActive => CheckIsWillShowSpeedUp || coolDownShopping_pre is { IsActive: true };

    public void CheckState() { }

    public void ShowActivity() => root?.SetActive(true);

    public void HideActivity() => root?.SetActive(false);

    public void ExcuteStateChangeCallBack() => StateChangeCallBack?.Invoke();

    public void OnClick()
    {
        if (SpeedUp is { ActiveSelf: false })
            return;
        (Phone.ClickAdType, Phone.PlacementId) = SpeedUp is null ? ("8", "mail") : ("13", "treasureBox");
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1", Node, nameof(EndVideo));
    }

    [Unused("the cocktail takes its turn")]
    public void OnClickMore() => Phone.F_GotoGolgleShop(Player.V_Video777.m_Url777);

    public void EndVideo() { }
}
