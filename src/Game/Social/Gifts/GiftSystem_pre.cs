namespace Game.Social.Gifts;

/// <summary>The window of gifts: those to collect, those to send, and the news. The parameter "1" opens it on sending.</summary>
public partial class GiftSystem_pre : AlertBase
{
    /// <summary>The tabs, each of which shows its page.</summary>
    public Toggle HideCollect = null!, HideSend = null!;

    /// <summary>The dot for unread news.</summary>
    public Node hongdian = null!;

    public Label FBNum1 = null!;
    public Clip? CloseSound;

    protected override void ShowAlert(string Parameter)
    {
        if (!Once())
            return;         // it shows again after a message on top of it
        (Parameter == "1" ? HideSend : HideCollect).On = true;
        hongdian.SetActive(Settings.F_IsHasNewsInToday());
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Player.V_IFAd)
            Phone.F_MoneyNotEnoughVideoFisrtRequest(false);
        FBNum1.Text = Player.FacebookGift;
        Hear(EM_GAMEEVENT.CheckPay, EM_GAMEEVENT.FriendListSortOk, EM_GAMEEVENT.bagListOK, EM_GAMEEVENT.bagListNotOK, EM_GAMEEVENT.GetBagOK,
            EM_GAMEEVENT.SendGiftButtenOn);
        StartSendTab();
        Bag.F_GetALLGift();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.CheckPay:
                OnClickClose();
                break;
            case EM_GAMEEVENT.FriendListSortOk:
                TakeFriendState();
                break;
            case EM_GAMEEVENT.bagListOK:
                ShowFriendState();
                ShowGifts();
                break;
            case EM_GAMEEVENT.bagListNotOK:
                ShowGifts();        // the gift is still there
                TellIfLost(onTop: true);
                break;
            case EM_GAMEEVENT.GetBagOK:
                Invoke(nameof(AskForGifts), m_DelayGetBagTime);
                break;
            case EM_GAMEEVENT.SendGiftButtenOn:
                GiftsSelectAll.Enabled = true;
                Bag.F_GetSendGifts();
                break;
            case EM_GAMEEVENT.GetSendGiftsOK:
                ShowFriends();
                break;
            case EM_GAMEEVENT.SendGiftsFriendOK:
                ShowSent();
                break;
        }
    }

    public void OnClickInBoxInfo() => hongdian.SetActive(false);

    public override void OnClickClose()
    {
        Play(CloseSound);
        Close(EM_AlertRetVal.Cancel);
    }
}
