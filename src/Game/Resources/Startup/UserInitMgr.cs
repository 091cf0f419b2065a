using System.Globalization;
using System.Xml;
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
        m_ControlMgr.m_FbHelper.LogAppEvent("complete_registration");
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
        if (m_ControlMgr.m_PhoneHelper.F_GetCanUseSpace() < NeededSpace)
            m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.GameSysErr,
                ((int)EM_ErrType.FreeSpaceNotEnough).ToString(CultureInfo.InvariantCulture), Node, nameof(CallBack_FreeSpace));
        else if (m_ControlMgr.m_DBMgr.m_LvDB.V_IsFbLogin)
            GetFBUserInfo();
        else
            NickNameAndFriend_CallBack("", null);
    }

    public void CallBack_FreeSpace() => CheckFreePlace();

    public void GetFBUserInfo() => m_ControlMgr.m_FbHelper.FB_GetUserNickNameAndFriend(NickNameAndFriend_CallBack);

    public void NickNameAndFriend_CallBack(string xml, XmlDocument? document)
    {
        m_CheckFreePlace = true;
        CheckOtherNeed();
    }

    public void CheckOtherNeed() => m_ControlMgr.m_PhoneHelper.F_CheckNewVersion();

    /// <summary>The server has answered.</summary>
    public void CallFBInit()
    {
        m_ControlMgr.m_FbHelper.FB_CallFBInit(OnInitComplete);
        if (m_ControlMgr.m_PhoneHelper.AmazonInit)
            return;
        m_ControlMgr.m_PhoneHelper.AmazonInit = true;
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
        LevelDB player = m_ControlMgr.m_DBMgr.m_LvDB;
        SettingDB saved = m_ControlMgr.m_DBMgr.m_SettingDB;
        saved.V_UsedUserId = player.V_UserId;
        if (player.V_IsFbLogin)
            saved.V_FBNickName = player.V_UserNickName;
        if (player.V_Level > 1)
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
        LevelDB player = m_ControlMgr.m_DBMgr.m_LvDB;
        SettingDB saved = m_ControlMgr.m_DBMgr.m_SettingDB;
        bool facebook = saved.V_FBState == EM_AccoutStyle.FaceBook;
        if (facebook)
        {
            if (!SandboxFacebook.IsLoggedIn)
                Log.Warning("Facebook doesn't know the player any more");
            string id = SandboxFacebook.IsLoggedIn ? SandboxFacebook.UserId : saved.V_UsedFBId;
            saved.F_FBUserLogin(true, id);
            player.V_FBAccount = id;
            player.V_UserNickName = saved.V_FBNickName;
        }
        else
        {
            player.V_UserId = saved.V_FBState == EM_AccoutStyle.Guest ? saved.V_UsedUserId : "0";
            player.V_UserNickName = "0";
            player.V_FBAccount = "0";
            saved.F_FBUserLogin(false, "0");
        }
        player.V_IsFbLogin = facebook && SandboxFacebook.IsLoggedIn;
        m_StartNext = true;
    }
}
