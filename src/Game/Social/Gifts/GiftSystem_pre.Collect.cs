using Game.Net.Videos;

namespace Game.Social.Gifts;

/// <summary>The gifts that wait, and the offers around them.</summary>
public partial class GiftSystem_pre
{
    public RowList BagList = null!;
    public Node GiftWaitAnim = null!, GiftAfterWaitAnim = null!;
    public Template FCBag = null!, ADBag = null!, PayBag = null!, RATEBag = null!, PlayBag = null!, FLBag = null!;

    /// <summary>Seconds from a collected gift to the new list: its row slides out meanwhile.</summary>
    public float m_DelayGetBagTime = 0.6f;

    void AskForGifts() => Bag.F_GetALLGift();

    void ShowGifts()
    {
        EndWaiting();
        BagList.Clear();
        if (!Player.V_IsFbLogin && Phone.showFbLogin)
            BagList.Add<OfferRow>("bag_FC", FCBag).BagInfo(Player.FacebookGift, this);
        if (Player.HasFirstNoOffersYesAD && Phone.IsADMail == "true")
            BagList.Add<OfferRow>("bag_AD", ADBag).BagInfo("Bonus Coins", this);
        if (Settings.V_BagPid != null)
            OfferPack(Settings.V_BagPid);
        if (Settings.V_RateCoins != 0)
            BagList.Add<OfferRow>("bag_RATE", RATEBag).BagInfo($"{Settings.V_RateCoins:n0}", this);
        if (Settings.V_BagPlayId != null)
            BagList.Add<PlayFriendInfo_pre>("bag_PLAY", PlayBag).BagInfo(Settings.V_BagPlayName, Settings.V_BagPlayContent, Settings.V_BagLeftTime, this);
        for (int index = 0; index < Bag.V_BagInfoNum; index++)
            BagList.Add<FriendInfo_pre>("bag_" + index).F_initBagInfo(index, this);
        BagList.Add<OfferRow>("bag_FL", FLBag).BagInfo("", this);
        BagList.ShowTop();
    }

    void OfferPack(string pid)
    {
        Phone.F_InitShopItem(pid);
        BagList.Add<PayFriendInfo_pre>("bag_PAY", PayBag)
            .BagInfo(Settings.V_BagContent, Settings.V_BagValue, Settings.V_VpiPoint, Settings.V_BagPrice, Settings.V_BagPayLeftTime, this);
        Phone.SendDesc(PurchaseKind.Gift);
        Invoke(nameof(CancelSendDesc2), 5);
    }

    void CancelSendDesc2() => Phone.CancelCloseShop();

    void BeginWaiting()
    {
        GiftWaitAnim.SetActive(true);
        Invoke(nameof(GiftWaitAnimOff), 5);
    }

    void EndWaiting()
    {
        CancelInvoke(nameof(GiftWaitAnimOff));
        GiftWaitAnimOff();
        GiftAfterWaitAnim.SetActive(true);
    }

    void GiftWaitAnimOff() => GiftWaitAnim.SetActive(false);

    /// <param name="Single">0 collects or accepts, 1 declines.</param>
    public void GetBouns(int bagID, int Single)
    {
        foreach (FriendInfo_pre gift in BagList.Rows<FriendInfo_pre>())
            gift.F_SetOffBagInfo();
        Bag.F_GetGiftById(bagID, Single);
        BeginWaiting();
    }

    public void OnClickInviteFriend()
    {
        if (!Player.V_IsFbLogin)
        {
            Facebook.FB_CallFBLogin(null);
            return;
        }
        OnClickClose();
        Phone.F_FBInvitFriendDefault();
    }

    public void OnClickAD()
    {
        OnClickClose();
        World.Find<VideoCoins_pre>("VideoCoins")?.OnClick();
    }

    public void OnClickPay()
    {
        BeginWaiting();
        Phone.F_BuyItem(Settings.V_BagPid ?? "", type: PurchaseKind.Gift);
    }

    public void OnClickRate()
    {
        OnClickClose();
        Phone.canReLoad = false;
        Popups.F_ShowAlert(EM_AlertStyle.GoToRate, "1");
    }

    public void OnClickPlay()
    {
        if (!this.PlayMachine(Missions.F_GetChapterInfoById((int)Number(Settings.V_BagPlayId))))
            OnClickClose();
    }

    public void OnClickFL() => Phone.F_LikeUs();
}
