namespace Game.Core.Alerts;

/// <summary>Tells the player of an error or a message of the system, by its code.</summary>
public class GameSysErr_pre : AlertBase
{
    /// <summary>A wider picture would reach the text.</summary>
    const float SignWidth = 100;

    public Label TitleLab = null!, InfoLab = null!, BtnLab = null!;

    /// <summary>The ribbon that holds the title; gone without one.</summary>
    public Node? TitleBox;

    /// <summary>A picture that fits the message, and what lies behind it.</summary>
    public Sprite Sign = null!, SignGround = null!;

    /// <summary>An extra line below the text.</summary>
    public Label FBBTitle2 = null!;

    /// <summary>Shown where closing without the main button's action makes sense.</summary>
    public Node? SecondButton;

    public Clip? CloseSound;

    EM_ErrType m_IsErrType;
    string m_titleStr = "", m_InfoStr = "", m_BtnStr = "";

    protected override void ShowAlert(string Parameter)
    {
        m_IsErrType = int.TryParse(Parameter, out int code) ? (EM_ErrType)code : default;
        SetInfoValue();
    }

    protected override void OnStart()
    {
        base.OnStart();
        TitleLab.Text = m_titleStr;
        if (m_InfoStr != "")        // otherwise the template's general words stay: a blank window would help nobody
            InfoLab.Text = m_InfoStr;
        if (m_BtnStr != "")
            BtnLab.Text = m_BtnStr;
        TitleBox?.SetActive(m_titleStr != "");
        SecondButton?.SetActive(m_IsErrType == EM_ErrType.GameIsPlayed);
        Sign.SpriteName = SignName;
        Sign.MakePixelPerfect();
        SignGround.Enabled = SignName.StartsWith("icon-");
        if (Sign.Size.X > SignWidth)
            Sign.Size *= SignWidth / Sign.Size.X;
    }

    /// <summary>Icons lie on a round ground, treasures stand by themselves.</summary>
    string SignName => m_IsErrType switch
    {
        EM_ErrType.LevelUnlock or EM_ErrType.FacebookUnlock or EM_ErrType.VipUnlock or EM_ErrType.LevelBetErr => "lock",
        EM_ErrType.FBUserLike or EM_ErrType.FBUserFirstLogin or EM_ErrType.FBInvite or EM_ErrType.StartGameBag
            or EM_ErrType.StartGameGcm => "pile-2",
        EM_ErrType.NetConnectAgain or EM_ErrType.NetConnectLost or EM_ErrType.DownLoadResErr or EM_ErrType.FBInitTimeOut => "icon-globe",
        EM_ErrType.accountErr => "icon-user",
        EM_ErrType.HadGetReward => "icon-gift",
        EM_ErrType.GameIsNotComp or EM_ErrType.GameIsPlayed => "icon-play",
        EM_ErrType.FreeSpaceNotEnough or EM_ErrType.BonusErr => "icon-alert",
        _ => "icon-info",
    };

    public void SetInfoValue()
    {
        (m_titleStr, m_InfoStr, m_BtnStr) = m_IsErrType switch
        {
            EM_ErrType.MaintainNetWork => ("", Phone.V_MaintainText, Phone.V_ManitainBtn),
            EM_ErrType.GameIsNotComp => (Text(30009), Text(30010), Text(30016)),
            EM_ErrType.GameIsPlayed => (Text(30017), Text(30042), Text(30014)),
            EM_ErrType.LevelUnlock => (Text(10312), Text(10005, Missions.V_UnlockValue), Text(30013)),
            EM_ErrType.FacebookUnlock => (Text(10312), Text(10007), Text(30013)),
            EM_ErrType.VipUnlock => (Text(10312), Text(60035, Missions.V_UnlockValue), Text(30013)),
            EM_ErrType.DownLoadResErr => (Text(60026), Text(30012), Text(30013)),
            EM_ErrType.FreeSpaceNotEnough => (Text(60026), Text(10063), Text(30013)),
            EM_ErrType.accountErr => (Text(10079), Text(10078), Text(10018)),
            EM_ErrType.BonusErr => (Text(60030), Text(60031), Text(30013)),
            EM_ErrType.LevelBetErr => (Text(60033, $"{Machine?.HighRoller:n0}"), Text(60034), Text(30013)),
            EM_ErrType.HadGetReward => ("", Text(10084), Text(30013)),
            EM_ErrType.NetConnectAgain or EM_ErrType.NetConnectLost => (Text(30040), Text(30041), "OK"),
            EM_ErrType.FBUserLike => (Text(10041), Text(10040, Phone.m_GameName), Text(30013)),
            EM_ErrType.FBInitTimeOut => (Text(30011), Text(30012), Text(30013)),
            EM_ErrType.FBUserFirstLogin => (Text(10032), Text(10029, $"{Player.V_fbGetBonus:n0}", ""), Text(30013)),
            EM_ErrType.FBInvite => (Text(10082),
                Text(10083, DB.m_FriendGiftDB.V_FBFriendInvitedNum, DB.m_FriendGiftDB.V_FBFriendInvitedBonus), Text(30013)),
            EM_ErrType.StartGameBag when Bag.V_StartGameBagNum > 0 => ("", Bag.V_StartGameBagMsg, Bag.V_StartGameBagBtn),
            EM_ErrType.StartGameGcm => ("", Bag.V_gcmBagTex, Bag.V_m_gcmBagBtn),
            _ => ("", "", ""),
        };
        if (m_IsErrType == EM_ErrType.NetConnectLost)
            Send(EM_GAMEEVENT.NetWorkError);
        if (m_IsErrType == EM_ErrType.FBInvite)
            Bag.F_GetGiftById(DB.m_FriendGiftDB.V_FBFriendInvitedID, 0);
        if (m_IsErrType == EM_ErrType.FBUserFirstLogin)
            ShowVipPoints();
    }

    /// <summary>New points are told once.</summary>
    void ShowVipPoints()
    {
        VIPDB.VIPInfo vip = Vip.V_VipInfo;
        FBBTitle2.Text = vip.VipAddExp == "0" ? "" : "VIP Points +" + vip.VipAddExp;
        vip.VipAddExp = "0";
    }

    /// <summary>The main button.</summary>
    public override void OnClickClose()
    {
        CheckMisInfoAgain();
        if (CloseSound != null)
            Audio.F_PlayNewAudioClip(CloseSound);
        if (Vip.HasNewLevel)
            Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "1");
        ErrOnCloseSpc();
        Close(EM_AlertRetVal.Cancel);
    }

    public void OnClickCloseForSpc()
    {
        ErrOnCloseSpc();
        Close(EM_AlertRetVal.Cancel);
    }

    /// <summary>Whoever waits for the connection tries again.</summary>
    public void CheckMisInfoAgain()
    {
        if (m_IsErrType is EM_ErrType.NetConnectLost or EM_ErrType.NetConnectAgain)
            Send(EM_GAMEEVENT.NetConnectAgain);
    }

    public void ErrOnCloseSpc()
    {
        if (m_IsErrType == EM_ErrType.accountErr)
        {
            Player.IsAccountFlagged = false;
            Phone.F_SendEmail();
        }
        else if (m_IsErrType == EM_ErrType.FBInitTimeOut)
            DB.F_ChangeScence("Quit");
    }
}
