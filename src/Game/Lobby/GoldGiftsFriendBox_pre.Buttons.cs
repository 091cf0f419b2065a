namespace Game.Lobby;

/// <summary>The buttons of the bar.</summary>
public partial class GoldGiftsFriendBox_pre
{
    readonly Countdown m_specialLeft = new();

    void ShowBuyButtons()
    {
        ShopDB.Specialmall? offer = Shop.specialmall;
        bool more = Shop.V_ShopInfoExtra != 0;
        specialBuy?.SetActive(offer != null);
        normalBuy?.SetActive(offer is null);
        (offer is null ? ActivityBuyButton : SpecialActivityBuyButton)?.SetActive(more);
        (offer is null ? NoActivityBuyButton : SpecialNoActivityBuyButton)?.SetActive(!more);
        if (offer != null && specialCd != null)
            specialCd.Text = m_specialLeft.Of(offer.left);
    }

    public void ChangeBagNum()
    {
        bool any = Player.V_BagNum >= 1;
        ShowBag(any);
        if (any && BagNumLab.Exists())
            BagNumLab.Text = Player.V_BagNum.ToString();
    }

    void ShowBag(bool show)
    {
        if (BagNumLab.Exists())
            BagNumLab.Enabled = show;
        BagFlags?.SetActive(show);
    }

    public void OnClickBuy()
    {
        Send(EM_GAMEEVENT.ClickAmazingTips);
        Phone.F_GooglePlayPay(3);
        Report("00");
    }

    [Unused("one button buys, the gifts have their own")]
    public void OnClickBuyDiam()
    {
        Popups.F_ShowAlert(EM_AlertStyle.ShopNew, "3");
        Phone.GetEventTrack("click_shop", "CLICK", "UI", 1);
    }

    public void OnClickBuySpecial() => Popups.F_ShowAlert(EM_AlertStyle.SpecailMall, "", Node);

    public void OnClickPig()
    {
        Popups.F_ShowAlert(EM_AlertStyle.PigCoins);
        Report("07");
    }

    public void OnClickGiftsSystem()
    {
        ShowBag(false);
        Popups.F_ShowAlert(EM_AlertStyle.GiftSystem, "", Node, nameof(CloseGiftSystem));
        Report("05");
    }

    public void CloseGiftSystem()
    {
        Player.F_GetUserCollect(0);
        ChangeBagNum();
    }

    public void OnClickFriend()
    {
        Popups.F_ShowAlert(EM_AlertStyle.InviteSystem);
        Phone.GetEventTrack("click_facebook", "CLICK", "UI", 1);
    }

    [Unused("one button buys, the gifts have their own")]
    public void OnClickGift()
    {
        if (Player.V_IsFbLogin)
            Popups.F_ShowAlert(EM_AlertStyle.SendGift);
    }

    public void OnClickMission()
    {
        if (Player.V_Level < Player.TasksOpenLvl)
            return;
        Popups.F_ShowAlert(EM_AlertStyle.DailyTasks);
        Report("06");
    }

    public void OnClickSenceAd()
    {
        senceAdObj?.SetActive(false);
        if (Player.HasFirstNoOffersYesAD && Phone.IsADLobby == "true")
            Popups.F_ShowAlert(EM_AlertStyle.BackToLobbyAd, "lobby");
    }

    void Report(string button) => Phone.CallZumiAnalysislog("T06", button);
}
