using Game.Commerce;
using Game.Commerce.Offers;

namespace Game.Lobby;

/// <summary>What the lobby does on events and buttons, and what it shows of the player.</summary>
public partial class ScenceView
{
    static readonly EM_GAMEEVENT[] s_events =
    [
        EM_GAMEEVENT.OpenBigAlert, EM_GAMEEVENT.VipInfoOk, EM_GAMEEVENT.GetBagOK, EM_GAMEEVENT.GetBagNotOK, EM_GAMEEVENT.ActiveOk,
        EM_GAMEEVENT.ClearScence, EM_GAMEEVENT.ChangeSound, EM_GAMEEVENT.ScenceViewRace, EM_GAMEEVENT.FacebookBonusEvent,
        EM_GAMEEVENT.NetConnectAgain, EM_GAMEEVENT.ShowTournament, EM_GAMEEVENT.ShowHigtLImit, EM_GAMEEVENT.ShowFeatur,
        EM_GAMEEVENT.CheckPay,
    ];

    /// <summary>Music of the lobby and of the room for high bets.</summary>
    public string[] BGSound = ["lobby", "high-roller"];

    public int BGSoundIndex;

    /// <summary>The VIP card, and the badge beside the player.</summary>
    public Sprite? VipIcon;

    [Unused("the bars and the menu do it")]
    public Sprite? SVipCard;

    public string[] vipSpNameMap = ["vip_jin", "vip_hue", "vip_jinn", "vip_lan", "vip_zi", "vip_hong", "vip_hei"];

    /// <summary>The piggy bank: its glow while it multiplies, its plain look, and badges for the factors above 1, 2 and 3.</summary>
    public Node? PigEff;
    public Sprite? PigIdel;
    public Node[] PigMult = [];

    public Sprite? BackGround;
    public string m_BigBg = "big_bg", m_BigBgSnow = "big_bg_snow", m_BigBgNewYear = "big_bg_newyear", m_BigBgLove = "big_bg_Love";

    /// <summary>How much more experience spins bring at the moment.</summary>
    public Label? ExpLabX2;

    /// <summary>Holds what stands in the middle of the lobby.</summary>
    public Node? Center;

    /// <summary>Turns while gifts are collected.</summary>
    [Unused("the bars and the menu do it")]
    public Node? waitAnim;

    /// <summary>Offers a rewarded video, with the coins that it brings.</summary>
    public Node? SenceAdObj;
    public Label? senceAdLb;

    AudioSourceItem? m_BGSound;

    /// <summary>Whether a machine's package fits on the disk.</summary>
    public static bool IsEnoughFreeSpace(MissionDB.MissionInfo machine)
    {
        if (Phone.F_GetCanUseSpace() < machine.FileSize)
            return false;
        Files.V_DownFileSize = machine.FileSize;
        return true;
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        switch (eventId)
        {
            case EM_GAMEEVENT.VipInfoOk:
                ShowVipInfo();
                break;
            case EM_GAMEEVENT.ActiveOk:
                ShowExperienceBoost();
                FetchPromotionPictures();
                break;
            case EM_GAMEEVENT.CheckPay when Parameter1 != "False":
                AskSoon();      // some offers are for who has never bought, or once
                break;
            case EM_GAMEEVENT.GetBagNotOK:
                waitAnim?.SetActive(false);
                CheckNeedShowOtherWin();
                break;
            case EM_GAMEEVENT.ClearScence:
                Center?.Destroy();
                break;
            case EM_GAMEEVENT.ChangeSound when Parameter1 == "0":
                StopBGSound();
                break;
            case EM_GAMEEVENT.ChangeSound when Parameter1 == "1":
                PlayBGSound();
                break;
            case EM_GAMEEVENT.ScenceViewRace when Race.V_HasRankBonus:
                Popups.F_ShowAlert(EM_AlertStyle.EndHasBonus, "0");
                break;
            case EM_GAMEEVENT.FacebookBonusEvent when Parameter1 == "-1":
                Phone.IfFacebookBonus = false;
                Open(EM_AlertStyle.FaceBookBonus, "0");
                break;
            case EM_GAMEEVENT.NetConnectAgain:
                SyncMissionAndPay(false);
                break;
            case EM_GAMEEVENT.ShowTournament or EM_GAMEEVENT.ShowFeatur or EM_GAMEEVENT.ShowHigtLImit:
                ShowVideoButton();
                break;
            case EM_GAMEEVENT.OpenBigAlert:
                OpenBigAlert(Parameter1, Parameter2);
                break;
        }
    }

    [Unused("the bars and the menu do it")]
    public void OnClickAbout() => Popups.F_ShowAlert(EM_AlertStyle.ContactUs);

    public void OnClickRank()
    {
        Popups.F_ShowAlert(EM_AlertStyle.Top100);
        Phone.CallZumiAnalysislog("T06", "03");
    }

    public void OnClickOpenVip()
    {
        Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo);
        Phone.CallZumiAnalysislog("T06", "02");
    }

    [Unused("the bars and the menu do it")]
    public void OnClickBadge() => Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "2");

    [Unused("the bars and the menu do it")]
    public void OnClickQuit() => DB.F_ChangeScence("Quit");

    [Unused("the bars and the menu do it")]
    public void OnClickGetMoreGold() => Player.F_ChangePlayerPoint(2000);

    public void DayBonusAddCoinAnim() => Invoke(nameof(CloseTopPopup), 2);

    public void CloseTopPopup() => Popups.F_AfterSetAlertRetVal(EM_AlertRetVal.forgo);

    public void CloseDayBonus() => CheckNeedShowOtherWin();

    /// <summary>Leaves for the scene that event boards fill.</summary>
    public void OpenBigAlert(string? AlertName, string? BackScence)
    {
        Slots.LeaveFor(AlertName, BackScence);
        Files.F_CleanAllLoadResPack();
        DB.F_ChangeScence("BigAlert");
    }

    public void PlayBGSound()
    {
        int index = Missions.V_NeedMissionType == "3" ? 1 : 0;
        if (Settings.V_Effect == 0 || index == BGSoundIndex && m_BGSound is { IsPlaying: true })
            return;
        BGSoundIndex = index;
        StopBGSound();
        m_BGSound = Audio.AsTune(Audio.PlaySound(BGSound[BGSoundIndex], isLoop: true), Tune.Place);
        m_BGSound?.Volume = 0.8f;
    }

    public void StopBGSound() => m_BGSound?.Stop();

    /// <summary>The sky of the season.</summary>
    public void ShowBackground()
    {
        string themed = Phone.m_Theme switch { 1 => m_BigBgSnow, 2 => m_BigBgNewYear, 3 => m_BigBgLove, _ => m_BigBg };
        if (BackGround.Exists())
            BackGround.SpriteName = BackGround.Atlas?.Find(themed) != null ? themed : m_BigBg;
    }

    public void ShowVipInfo()
    {
        int level = Vip.V_VipInfo.VipLevel;
        if (SVipCard.Exists())
            SVipCard.SpriteName = "SVip_" + (level + 1);
        if (VipIcon.Exists() && level < vipSpNameMap.Length)
            VipIcon.SpriteName = vipSpNameMap[level];
    }

    public void CheckPigMult()
    {
        _ = float.TryParse(Player.V_PigInfo.PigRate, out float rate);
        int badge = rate > 3 ? 2 : rate > 2 ? 1 : rate > 1 ? 0 : -1;
        PigEff?.SetActive(badge >= 0);
        if (PigIdel.Exists() && (badge < 1 || PigMult.Length > 0))
            PigIdel.Enabled = badge < 0;
        foreach ((int factor, Node mark) in PigMult.Index())
            mark.SetActive(factor == badge);
    }

    void ShowExperienceBoost()
    {
        if (ExpLabX2.Exists() && Settings.F_GetActiveEff(1) is not -1 and float more)
            ExpLabX2.Text = Text(10144, more.ToString("n0"));
    }

    /// <summary>The promotions' pictures come before somebody opens them.</summary>
    void FetchPromotionPictures()
    {
        for (int i = 0; i < Settings.V_ActivityInfoNum; i++)
            if (Settings.F_GetActiveByIndex(i) is { } promotion)
                ServerPicture.Fetch(this,
                    [ActiveInfoBox_pre.PromotionPicture(promotion.ActiveImgAdd), ActiveInfoBox_pre.PromotionPicture(promotion.GotoImgAdd)], () => { });
    }

    void ShowVideoButton()
    {
        if (!SenceAdObj.Exists())
            return;
        bool show = Player.HasFirstNoOffersYesAD && Phone.IsADLobby == "true" && Global.sceneTabShowType != SceneTabShowType.HighRoller;
        SenceAdObj.SetActive(show);
        if (show && senceAdLb.Exists() && long.TryParse(Phone.IsADbonus, out long coins))
            senceAdLb.Text = coins.ToString("n0");
    }
}
