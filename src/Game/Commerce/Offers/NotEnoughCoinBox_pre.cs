using Game.Commerce.Props;
using Game.Lobby;
using Game.Net;

namespace Game.Commerce.Offers;

/// <summary>Three packs and a video for a player who can't pay his bet.</summary>
public class NotEnoughCoinBox_pre : PurchasePopup
{
    /// <summary>How large each pack's boosters are.</summary>
    static readonly float[] s_boosterScales = [0.86f, 0.9f, 0.86f];

    /// <summary>The packs' cards, and what is written on them.</summary>
    public Node[] packList = [], moreObjList = [];

    public Label[] PointsList = [], CoinsList = [], PricesList = [], moreList = [];

    /// <summary>Holds the video's button.</summary>
    public Node? ADObj;

    public Node loading = null!;

    SettingDB.NotEnoughCoinsInfo m_notEnoughInfo = new();

    /// <summary>Only a close that the player chose may lead to an ad.</summary>
    bool _activeClickClose = true;

    protected override Node Veil => loading;

    protected override void OnStart()
    {
        base.OnStart();
        Phone.CallZumiAnalysislog("T0B", $"U:{Player.V_UserId}|M:0|G:{Machine?.Id ?? 0}|C:{Player.V_GetNowPoint}");
        m_notEnoughInfo = Settings.F_GetNotEnoughCoinsByIndex();
        ADObj?.SetActive(Phone.noCoinsBonus > 0);
        for (int i = 0; i < packList.Length; i++)
            if (i < m_notEnoughInfo.info.Count)
                ShowPack(i);
            else
                packList[i].SetActive(false);
        Announce(PurchaseKind.OutOfCoins);
        Phone.F_InitShopItem(string.Join(',', m_notEnoughInfo.info));
        DisableLoading();
        if (World.Find("Camera")?.Get<ScenceView>() != null)
            F_ClosedAlert();
    }

    void ShowPack(int index)
    {
        PointsList[index].Text = $"+ {m_notEnoughInfo.points[index]} VIP PTS";
        CoinsList[index].Text = FunctionUtil.Grouped(m_notEnoughInfo.coins[index]);
        PricesList[index].Text = "$ " + m_notEnoughInfo.prices[index];
        moreList[index].Text = Percent.Of(m_notEnoughInfo.mores[index]);
        moreObjList[index].SetActive(m_notEnoughInfo.mores[index] > 0);
        if (index < 2 || ADObj is not { ActiveSelf: true })
            propMoreCompomentObj = PropMoreCompoment_pre.Show(this, propMoreCompomentPrefab, m_notEnoughInfo.propDetailsLs[index],
                new(packList[index].Position.X, packList[index].Position.Y), s_boosterScales[index]);
    }

    public void OnClickGoto1() => BuyPack(0);

    public void OnClickGoto2() => BuyPack(1);

    public void OnClickGoto3() => BuyPack(2);

    [Unused("there are three packs")]
    public void OnClickGoto4() => BuyPack(3);

    [Unused("there are three packs")]
    public void OnClickGoto5() => BuyPack(4);

    void BuyPack(int index) => BuyOffer(m_notEnoughInfo.info.ElementAtOrDefault(index), PurchaseKind.OutOfCoins, "buy_event");

    public void OnClickAd()
    {
        OnClickClose();
        Player.V_AdCoins = Phone.noCoinsBonus.ToString();
        (Phone.ClickAdType, Phone.PlacementId) = ("0", "notEnoughCoins");
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }

    protected override void EndPurchase(string? result) => F_ClosedAlert();

    public override void F_ClosedAlert()
    {
        _activeClickClose = false;
        OnClickClose();
    }

    public override void OnClickClose()
    {
        Log.Info("NotEnoughCoinBox OnClickClose:" + _activeClickClose);
        if (_activeClickClose)
            ShowAd();
        Close(EM_AlertRetVal.Cancel);
    }

    public void OnClickClose2() => Close(EM_AlertRetVal.OK);

    static void ShowAd()
    {
        if (Phone.outreward)
        {
            if (DB.m_SDKCtrl.IfHaswRewardedVideo())
                Popups.F_ShowAlert(EM_AlertStyle.BackToLobbyAd, "outreward");
        }
        else if (Phone.outinterstitial && DB.m_SDKCtrl.IfHasInterstitialVideo())
        {
            Phone.ClickAdType = PhoneHelper.AdType_outinterstitial_19;
            DB.m_SDKCtrl.ShowInterstitialVideo(false);
        }
    }
}
