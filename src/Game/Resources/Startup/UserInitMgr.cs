using System.Globalization;
using System.Xml;
using Game.Lobby.Profile;
using Game.Net.StandIns;

namespace Game.Resources.Startup;

/// <summary>The first half: room on the disk, the server's greeting, Facebook; then who plays.</summary>
public class UserInitMgr : LoadingBar, EventHandler
{
    const long NeededSpace = 1048576;

    public UserLoadingMgr MyLoading = null!;

    /// <summary>Carries the <see cref="UserLoginView"/>.</summary>
    public Node ViewObj = null!;

    public Label LoadingNumP = null!;

    // Each step has a mark of its own: one that comes twice, after a second greeting, doesn't stand for another.
    bool m_CheckFreePlace, m_CheckFBFinsh, m_CheckVerOk;

    /// <summary>It is settled who plays; and the player's record is there.</summary>
    bool m_StartNext, m_StartNext2;

    bool m_handedOver;

    protected override Label Number => LoadingNumP;

    protected override void OnStart()
    {
        foreach (EM_GAMEEVENT id in new[] { EM_GAMEEVENT.CheckVerOk, EM_GAMEEVENT.playerInfoOk, EM_GAMEEVENT.NetConnectAgain })
            RegisterEventHandle(id, this);
        CheckFreePlace();
        prog_Load.Value = 0;
        UpdateLoadingNumInfo();
        Facebook.LogAppEvent("complete_registration");
    }

    protected override void OnFrame()
    {
        if (RunTo(0.6f, fast: m_StartNext) && m_StartNext && m_StartNext2 && !m_handedOver)
        {
            m_handedOver = true;
            ViewObj.Send(nameof(UserLoginView.ShowGetServerInfo));
        }
        if (m_CheckFreePlace && m_CheckFBFinsh && m_CheckVerOk && !m_StartNext)
            CheckShowPanel();
    }

    public void CheckFreePlace()
    {
        if (Phone.F_GetCanUseSpace() < NeededSpace)
            Popups.F_ShowAlert(EM_AlertStyle.GameSysErr,
                ((int)EM_ErrType.FreeSpaceNotEnough).ToString(CultureInfo.InvariantCulture), Node, nameof(CallBack_FreeSpace));
        else if (Player.V_IsFbLogin)
            GetFBUserInfo();
        else
            NickNameAndFriend_CallBack("", null);
    }

    public void CallBack_FreeSpace() => CheckFreePlace();

    public void GetFBUserInfo() => Facebook.FB_GetUserNickNameAndFriend(NickNameAndFriend_CallBack);

    public void NickNameAndFriend_CallBack(string xml, XmlDocument? document)
    {
        m_CheckFreePlace = true;
        CheckOtherNeed();
    }

    public void CheckOtherNeed() => Phone.F_CheckNewVersion();

    /// <summary>The server has answered.</summary>
    public void CallFBInit()
    {
        Facebook.FB_CallFBInit(OnInitComplete);
        if (Phone.AmazonInit)
            return;
        Phone.AmazonInit = true;
        if (m_ControlMgr.PlatformType == EM_PlatformType.Amazon)
            m_ControlMgr.m_AmazonHelper.F_InitAGS();
    }

    public void OnInitComplete(string xml, XmlDocument? document) => m_CheckFBFinsh = true;

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.CheckVerOk:
                m_CheckVerOk = true;
                break;
            case EM_GAMEEVENT.playerInfoOk:
                TakePlayer();
                break;
            case EM_GAMEEVENT.NetConnectAgain:
                CheckOtherNeed();
                break;
        }
    }

    void TakePlayer()
    {
        Settings.V_UsedUserId = Player.V_UserId;
        if (Player.V_IsFbLogin)
            Settings.V_FBNickName = Player.V_UserNickName;
        if (Player.V_Level > 1)
            LoadResFinsh_CallBack("");
        else
            m_StartNext2 = true;
    }

    public void LoadResFinsh_CallBack(string text)
    {
        m_StartNext2 = true;
        MyLoading.LoadResFinsh_CallBack(text);
    }

    public void CheckShowPanel()
    {
        bool facebook = Settings.V_FBState == EM_AccoutStyle.FaceBook;
        if (facebook)
        {
            if (!SandboxFacebook.IsLoggedIn)
                Log.Warning("Facebook doesn't know the player any more");
            string id = SandboxFacebook.IsLoggedIn ? SandboxFacebook.UserId : Settings.V_UsedFBId;
            Settings.F_FBUserLogin(true, id);
            Player.V_FBAccount = id;
            Player.V_UserNickName = Settings.V_FBNickName;
        }
        else
        {
            Player.V_UserId = Settings.V_FBState == EM_AccoutStyle.Guest ? Settings.V_UsedUserId : "0";
            Player.V_UserNickName = "0";
            Player.V_FBAccount = "0";
            Settings.F_FBUserLogin(false, "0");
        }
        Player.V_IsFbLogin = facebook && SandboxFacebook.IsLoggedIn;
        m_StartNext = true;
        if (!facebook)
            PlayerPicture.Forget();
    }
}
