using Game.Net.StandIns;

namespace Game.Resources.Startup;

/// <summary>The second half: a guest is offered to log in with Facebook, then the lobby opens.</summary>
public class UserLoadingMgr : LoadingBar
{
    const string ProfileSent = "hasGetFBInfo", GuideSeen = "HadEnterFirstGuideScene";

    public Label LoadingNum = null!;
    public Node? HelpObj;

    [Unused("the bar shows it")]
    public Node? LoadingAnim;

    bool m_IfStartMiddle, m_StartNext, m_IfLoadEnd, m_IfStartPrecent, m_CheckFacebookLogin, m_IfLoadEnd2, m_IfChangeScence;

    protected override Label Number => LoadingNum;

    bool hasGetFBInfo
    {
        get => World.Settings.Text(ProfileSent) == "true";
        set
        {
            World.Settings.Set(ProfileSent, value ? "true" : "false");
            World.Settings.Save();
        }
    }

    bool MustSeeGuide => DB.IsMirethvaleReel && World.Settings.Int(GuideSeen) != 1;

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
            if (Popups.HasPopups && !DB.IsBehindCurtain)
                return;     // the next scene would take the question away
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
        m_CheckFacebookLogin = true;
        bool returningGuest = Settings.V_FBState != EM_AccoutStyle.FaceBook && Settings.V_NoviceTips != 0 && Settings.V_TestInfo != "0";
        if (returningGuest)
        {
            Phone.CallGuestLogin(Settings.V_UsedUserId);
            if (Phone.showFbLogin && !Phone.IsFbLoginQuiet)
                OfferFacebook();
            else
                CloseFacebookLogin();
            return;
        }
        Settings.V_TestInfo = "1";
        if (SandboxFacebook.IsLoggedIn && Phone.showFbLogin)
            Phone.CallFacebookLogin(Settings.V_UsedUserId, Settings.V_UsedFBId, "");
        else
            Phone.CallGuestLogin(Settings.V_UsedUserId);
        m_IfLoadEnd2 = true;
        DB.PlayLoadingAnimGo2();
    }

    /// <summary>The bar waits behind the offer.</summary>
    void OfferFacebook()
    {
        m_IfStartPrecent = false;
        Files.F_CleanAllLoadResPack();
        ShowBar(false);
        if (!Popups.F_ShowAlert(EM_AlertStyle.FacebookLogin, "", Node, nameof(CloseFacebookLogin)))
            CloseFacebookLogin();
    }

    public void CloseFacebookLogin()
    {
        if (!MustSeeGuide)
            DB.PlayLoadingAnimGo2();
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
        Files.F_CleanAllLoadResPack();
        if (MustSeeGuide && !Phone.ignorHallLoading)
        {
            World.Settings.Set(GuideSeen, 1);
            DB.F_ChangeScence("FirstGuideScene", "");
        }
        else
            DB.F_ChangeScence("Scence", "");
        if (Settings.V_FBState != EM_AccoutStyle.FaceBook || hasGetFBInfo)
            return;
        Phone.GetFBInfo();
        hasGetFBInfo = true;
    }
}
