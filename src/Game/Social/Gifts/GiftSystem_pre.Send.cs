namespace Game.Social.Gifts;

/// <summary>A free gift for some friends, once a day.</summary>
public partial class GiftSystem_pre
{
    public enum EM_BagPanelType { NoFbBag, HasFbNoFriendBag, HasFbHasFriendBag }

    public RowList GiftsList = null!;
    public Node SendWaitAnim = null!, SendNoFBNoFriendPanel = null!, SendFBNoFriendPanel = null!;

    /// <summary>The friends, the introduction over them, what shows after that, and the confirmation.</summary>
    public Node NewSendGiftPanel = null!, SendFBPanel = null!, RealSendFBPanel = null!, EndSendFBPanel = null!;

    /// <summary>Notes: gifts may be sent; today's are used up; there is nobody to send to.</summary>
    public Node CanSendMsg = null!, CanNotSendMsg = null!, CanNotSendMsg2 = null!;

    public Sprite GiftsSelectAll = null!;
    public Label GiftStartMsg = null!, FBNum3 = null!;

    /// <summary>The chosen friends, in the order of their choice.</summary>
    readonly List<string> m_FBIDRealGiftsList = [];

    EM_BagPanelType m_BagListType;

    /// <summary>Gifts that may still be sent today, and how many of them are taken.</summary>
    int m_nowSendNum, m_nowSendNumGo;

    public bool HasGiftsLeft => m_nowSendNumGo < m_nowSendNum;

    void StartSendTab()
    {
        SendWaitAnim.SetActive(Player.V_IsFbLogin);
        SendNoFBNoFriendPanel.SetActive(!Player.V_IsFbLogin);
        SendNoFBNoFriendPanel.Find("Btn_Facebook")?.SetActive(Phone.showFbLogin);
        if (!Player.V_IsFbLogin)
            return;
        Hear(EM_GAMEEVENT.GetSendGiftsOK, EM_GAMEEVENT.SendGiftsFriendOK);
        Bag.F_GetSendGiftsNew();
    }

    void TakeFriendState()
    {
        m_BagListType = Player.V_FBFriendSortNum < 1 ? EM_BagPanelType.HasFbNoFriendBag : EM_BagPanelType.HasFbHasFriendBag;
        if (m_BagListType == EM_BagPanelType.HasFbHasFriendBag)
            Bag.F_GetSendGiftsBtn();
        Bag.F_GetALLGift();
    }

    void ShowFriendState()
    {
        if (m_BagListType != EM_BagPanelType.NoFbBag)
            SendNoFBNoFriendPanel.SetActive(false);
        SendFBNoFriendPanel.SetActive(m_BagListType == EM_BagPanelType.HasFbNoFriendBag);
        SendFBPanel.SetActive(m_BagListType == EM_BagPanelType.HasFbHasFriendBag);
        RealSendFBPanel.SetActive(false);
    }

    void ShowFriends()
    {
        List<BagDB.GiftsFriendsMsg> friends = Bag.V_GiftsFriendsMsg;
        m_nowSendNum = Math.Max(0, Bag.V_DayMaxSendGifts - Bag.V_DayNowSendGifts);
        FBNum3.Text = $"{Bag.V_InviteBonus:n0}";
        GiftStartMsg.Text = Text(10100, Bag.V_DayMaxSendGifts, Bag.V_DayNowSendGifts);
        EndWaiting();
        foreach (Node other in (Node[])[SendWaitAnim, SendNoFBNoFriendPanel, SendFBNoFriendPanel, RealSendFBPanel, EndSendFBPanel])
            other.SetActive(false);
        SendFBPanel.SetActive(true);
        NewSendGiftPanel.SetActive(true);
        CanSendMsg.SetActive(m_nowSendNum > 0);
        CanNotSendMsg.SetActive(m_nowSendNum == 0);
        CanNotSendMsg2.SetActive(m_nowSendNum > 0 && friends.Count == 0);
        GiftsList.Build<GiftsInfo_pre>("Invite_", friends.Count, (row, index) => row.F_initGiftsInfo(friends[index], this));
        Choose(all: true);
    }

    public void OnClickGiftsStart()
    {
        SendFBPanel.SetActive(false);
        RealSendFBPanel.SetActive(true);
    }

    public void OnAddGifts(string playerId)
    {
        m_FBIDRealGiftsList.Add(playerId);
        m_nowSendNumGo++;
        TickIfAll();
    }

    public void OnRemoveGifts(string playerId)
    {
        if (m_FBIDRealGiftsList.Remove(playerId))
            m_nowSendNumGo--;
        TickIfAll();
    }

    /// <summary>All are chosen when no gift is left for another friend, too.</summary>
    void TickIfAll() => GiftsSelectAll.Enabled = m_nowSendNumGo > 0
        && (!HasGiftsLeft || GiftsList.Rows<GiftsInfo_pre>().All(friend => !friend.BtnAdd.ActiveSelf));

    public void OnClickGiftsSelectAll() => Choose(all: !GiftsSelectAll.Enabled);

    /// <summary>Chooses nobody, or friends from the top for as long as there are gifts.</summary>
    void Choose(bool all)
    {
        foreach (GiftsInfo_pre friend in GiftsList.Rows<GiftsInfo_pre>())
            friend.OnClickYes();
        m_FBIDRealGiftsList.Clear();
        m_nowSendNumGo = 0;
        if (all)
            foreach (GiftsInfo_pre friend in GiftsList.Rows<GiftsInfo_pre>())
                friend.OnClickAdd();
    }

    public void OnClickGifts()
    {
        if (m_FBIDRealGiftsList.Count == 0 || Bag.V_GiftsMsg is not [var m_giftsMsg, ..])
            return;
        RealSendFBPanel.SetActive(false);
        Bag.F_SendGiftsFriend(string.Join(',', m_FBIDRealGiftsList), m_giftsMsg.GiftsOnlyID);
        m_FBIDRealGiftsList.Clear();
        GiftsList.Clear();
    }

    void ShowSent()
    {
        foreach (Node other in (Node[])[SendNoFBNoFriendPanel, SendFBNoFriendPanel, NewSendGiftPanel])
            other.SetActive(false);
        EndSendFBPanel.SetActive(true);
    }

    /// <summary>Opens the window anew, which fetches everything again.</summary>
    public void OnClickGiftsOK()
    {
        OnClickClose();
        Popups.F_WaitForShowAlert(EM_AlertStyle.GiftSystem, 0.2f, "1");
    }
}
