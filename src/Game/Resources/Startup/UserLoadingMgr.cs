using Game.Net.StandIns;

namespace Game.Resources.Startup;

/// <summary>The second half: a guest is offered to log in with Facebook, then the lobby opens.</summary>
public class UserLoadingMgr : LoadingBar
{
    const string ProfileSent = "hasGetFBInfo", GuideSeen = "HadEnterFirstGuideScene";

    public Label LoadingNum = null!;
    public Node? LoadingAnim, HelpObj;

    bool m_IfStartMiddle, m_StartNext, m_IfLoadEnd, m_IfStartPrecent, m_CheckFacebookLogin, m_IfLoadEnd2, m_IfChangeScence;

    protected override Label Number => LoadingNum;

    DBManager Data => m_ControlMgr.m_DBMgr;

    bool hasGetFBInfo
    {
        get => World.Settings.Text(ProfileSent) == "true";
        set
        {
            World.Settings.Set(ProfileSent, value ? "true" : "false");
            World.Settings.Save();
        }
    }

    bool MustSeeGuide => Data.IsMirethvaleReel && World.Settings.Int(GuideSeen) != 1;

    protected override void OnStart()
    {
        prog_Load.Value = 0.6f;
        UpdateLoadingNumInfo();
        m_IfStartMiddle = m_IfLoadEnd = true;
    }

    public void LoadResFinsh_CallBack(string text) => m_IfLoadEnd = true;

    protected override void OnFrame()
    {
        if (m_IfStartMiddle && RunTo(0.75f, fast: m_StartNext) && m_StartNext && m_IfLoadEnd)
        {
            m_StartNext = m_IfStartMiddle = false;
            m_IfStartPrecent = true;
        }
        if (m_IfStartPrecent)
        {
            if (!m_CheckFacebookLogin)
                ReportLogin();
            RunTo(1, fast: true);
        }
        else if (!m_CheckFacebookLogin)
        {
            m_StartNext = true;
            LoadingAnim?.SetActive(false);
        }
        if (!m_IfChangeScence && m_IfLoadEnd2 && prog_Load.Value >= 1)
            Leave();
    }

    void ReportLogin()
    {
        SettingDB saved = Data.m_SettingDB;
        PhoneHelper phone = m_ControlMgr.m_PhoneHelper;
        m_CheckFacebookLogin = true;
        bool returningGuest = saved.V_FBState != EM_AccoutStyle.FaceBook && saved.V_NoviceTips != 0 && saved.V_TestInfo != "0";
        if (returningGuest)
        {
            phone.CallGuestLogin(saved.V_UsedUserId);
            if (phone.showFbLogin)
                OfferFacebook();
            else
                CloseFacebookLogin();
            return;
        }
        saved.V_TestInfo = "1";
        if (SandboxFacebook.IsLoggedIn && phone.showFbLogin)
            phone.CallFacebookLogin(saved.V_UsedUserId, saved.V_UsedFBId, "");
        else
            phone.CallGuestLogin(saved.V_UsedUserId);
        m_IfLoadEnd2 = true;
        Data.PlayLoadingAnimGo2();
    }

    /// <summary>The bar waits behind the offer.</summary>
    void OfferFacebook()
    {
        m_IfStartPrecent = false;
        m_ControlMgr.m_ResHelper.F_CleanAllLoadResPack();
        ShowBar(false);
        if (!m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.FacebookLogin, "", Node, nameof(CloseFacebookLogin)))
            CloseFacebookLogin();
    }

    public void CloseFacebookLogin()
    {
        if (!MustSeeGuide)
            Data.PlayLoadingAnimGo2();
        ShowBar(true);
        m_IfStartPrecent = m_IfLoadEnd2 = true;
    }

    void ShowBar(bool visible)
    {
        prog_Load.Node.SetActive(visible);
        HelpObj?.SetActive(visible);
    }

    void Leave()
    {
        m_IfLoadEnd2 = false;
        m_IfChangeScence = true;
        m_ControlMgr.m_ResHelper.F_CleanAllLoadResPack();
        if (MustSeeGuide && !m_ControlMgr.m_PhoneHelper.ignorHallLoading)
        {
            World.Settings.Set(GuideSeen, 1);
            Data.F_ChangeScence("FirstGuideScene", "");
        }
        else
            Data.F_ChangeScence("Scence", "");
        if (Data.m_SettingDB.V_FBState != EM_AccoutStyle.FaceBook || hasGetFBInfo)
            return;
        m_ControlMgr.m_PhoneHelper.GetFBInfo();
        hasGetFBInfo = true;
    }
}
