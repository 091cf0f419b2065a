namespace Game.Social.Gifts;

/// <summary>The friends who play, and invitations to those who don't.</summary>
public class InviteSystem_pre : AlertBase
{
    /// <summary>Fetch the friends of a player who isn't logged in with Facebook, too.</summary>
    public bool ifTest = true;

    /// <summary>One shows at a time: log in; no friend plays; those who do; those to invite; invited; waiting.</summary>
    public Node NoFbPanel = null!, FbPanel = null!, FriendPanel = null!, InvitePanel = null!, InviteEnd = null!, LoadingAnim = null!;

    public RowList GiftsList = null!, InviteList = null!;
    public Sprite InviteSelectAll = null!;
    public Label FBNum1 = null!;

    /// <summary>The chosen friends, in the order of their choice.</summary>
    readonly List<string> m_FBIDRealInviteList = [];

    protected override void OnStart()
    {
        base.OnStart();
        FBNum1.Text = Player.FacebookGift;
        if (!Player.V_IsFbLogin && !ifTest)
        {
            OnClickInviteFriend();
            Show(NoFbPanel);
            return;
        }
        Hear(EM_GAMEEVENT.FriendListSortOk, EM_GAMEEVENT.FriendListSortNotOk, EM_GAMEEVENT.GetFBFriendOK, EM_GAMEEVENT.GetFBFriendNotOK,
            EM_GAMEEVENT.InviteSuccessOk, EM_GAMEEVENT.InviteSuccessNotOk);
        Show(LoadingAnim);
        Player.F_GetFBFriendSort();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.FriendListSortNotOk)
        {
            TellIfLost();
            OnClickClose();
        }
        else if (EventId == EM_GAMEEVENT.GetFBFriendOK)
            ShowInvitable();
        else if (EventId == EM_GAMEEVENT.InviteSuccessOk)
            Show(InviteEnd);
        else
            ShowPlaying();
        if (EventId == EM_GAMEEVENT.GetFBFriendNotOK)
            Phone.F_FBInvitFriendDefault();     // Facebook's own dialog
    }

    void Show(Node shown)
    {
        foreach (Node panel in (Node[])[NoFbPanel, FbPanel, FriendPanel, InvitePanel, InviteEnd, LoadingAnim])
            panel.SetActive(panel == shown);
    }

    void ShowPlaying()
    {
        List<LevelDB.FBFriendSort> friends = Player.m_FriendSort;
        Show(friends.Count == 0 ? FbPanel : FriendPanel);
        GiftsList.Build<GameFriendInfo_pre>("Invite_", friends.Count, (row, i) => row.F_initGiftsInfo(friends[i].LV, friends[i].FBID, friends[i].nick));
    }

    void ShowInvitable()
    {
        Show(InvitePanel);
        KeyValuePair<string, List<string>>[] friends = [.. Player.V_Friend!];
        InviteList.Build<InviteInfo_pre>("Invite_", friends.Length,
            (row, i) => row.F_initInviteInfo(friends[i].Key, friends[i].Value[0], friends[i].Value[1], this));
        Choose(all: true);
    }

    public void OnClickInviteFriend()
    {
        if (!Player.V_IsFbLogin)
        {
            Facebook.FB_CallFBLogin(null);
            return;
        }
        Show(LoadingAnim);
        Facebook.FB_GetUserFriend();
    }

    public void OnAddInvite(string facebookId)
    {
        m_FBIDRealInviteList.Add(facebookId);
        TickIfAll();
    }

    public void OnRemoveInvite(string facebookId)
    {
        m_FBIDRealInviteList.Remove(facebookId);
        TickIfAll();
    }

    void TickIfAll() => InviteSelectAll.Enabled = m_FBIDRealInviteList.Count == InviteList.Rows<InviteInfo_pre>().Count();

    public void OnClickInviteSelectAll() => Choose(all: !InviteSelectAll.Enabled);

    void Choose(bool all)
    {
        m_FBIDRealInviteList.Clear();
        foreach (InviteInfo_pre friend in InviteList.Rows<InviteInfo_pre>())
            if (all)
                friend.OnClickAdd();
            else
                friend.OnClickYes();
    }

    public void OnClickInvite()
    {
        if (m_FBIDRealInviteList.Count == 0)
            return;
        Phone.F_FBInvitFriend([.. m_FBIDRealInviteList]);
        ShowPlaying();      // stays if Facebook never answers
    }

    public void OnClickInviteOK() => ShowPlaying();

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
