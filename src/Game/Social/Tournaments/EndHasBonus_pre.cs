using Game.Commerce;
using Game.Lobby.Tiles;
using Game.Net;

namespace Game.Social.Tournaments;

/// <summary>The result of a tournament: the player's prize beside the winners, or only those. It shows the oldest result, and takes it along.</summary>
public partial class EndHasBonus_pre : AlertBase
{
    const int VipSwitch = 3;

    /// <summary>Everything; the view of the prize; the view of the winners alone.</summary>
    public Node Main = null!, Bonus = null!, Rank = null!;

    public RowList List = null!, ListBonus = null!;

    /// <summary>The player's own row below the winners.</summary>
    public EndRankInfo_pre RankBoxPreBonus = null!;

    public Label rankNum = null!, WinNum = null!, VipNum = null!, AllBonus = null!, BonusText3 = null!, ShareLab = null!;

    /// <summary>The frames around a rank among the first three, and around the others.</summary>
    public Node First = null!, Second = null!;

    public Node BecomeVip = null!, FaceBookObj = null!, ShareObj = null!, CollectBtn = null!, SpeedUpFather = null!;
    public VipProgress VipExpObj = null!;
    public Img_MissionIcon_pre MissionIcon = null!, MissionIcon2 = null!;
    public Clip? ConestWinAudioClipTop3, ConestWinAudioClipOther, CloseSound;

    /// <summary>Seconds that the coins fly, and that the entry into a top list has before the popup closes.</summary>
    public float m_DelayTime3 = 3, m_DelayTimeTop = 1;

    RaceDB.RaceEndInfo m_result = new();
    bool m_IfShop, m_isCollected;

    /// <summary>Prize and VIP bonus.</summary>
    long AllNum;

    bool m_IfBonus => !m_result.m_isOnlyRank;

    protected override void OnStart()
    {
        base.OnStart();
        if (Race.V_GetRaceEndInfo is not { } result)
        {
            Close();
            return;
        }
        m_result = result;
        (m_IfBonus ? Bonus : Rank).SetActive(true);
        if (m_IfBonus)
            ShowPrize();
        else
            CloseInAutoSpins();
        ShowWinners(m_IfBonus ? ListBonus : List);
        MissionDB.MissionInfo? m_missionInfo = Missions.F_GetChapterInfoByName(result.RaceMissionName);
        foreach (Img_MissionIcon_pre icon in (Img_MissionIcon_pre[])[MissionIcon, MissionIcon2])
        {
            icon.Node.SetActive(m_missionInfo != null);
            icon.SetPicPrefabXiao(result.RaceMissionName + "_1", m_missionInfo);
        }
    }

    /// <summary>Also when the player comes back to it from his profile.</summary>
    protected override void ShowAlert(string Parameter) => StayOpen(nameof(CollectUnasked));

    protected override void OnFrame()
    {
        if (World.Input.WentDown)
            StayOpen(m_IfBonus ? nameof(CollectUnasked) : nameof(OnClickClose));
    }

    void ShowPrize()
    {
        Hear(EM_GAMEEVENT.PayOver, EM_GAMEEVENT.EndShare, EM_GAMEEVENT.CheckPay);
        Popups.F_SetAlertBackAlpha(0.8f);
        (long prize, long vipBonus) = (Number(m_result.Reward), Number(m_result.VipMore));
        AllNum = prize + vipBonus;
        (rankNum.Text, WinNum.Text, VipNum.Text) = ($"{m_result.Rank:n0}", $"{prize:n0}", $"{vipBonus:n0}");
        (AllBonus.Text, BonusText3.Text) = ($"{AllNum:n0}", $"WIN ${AllNum:n0}");
        bool isOnTop = m_result.Rank <= 3;
        (isOnTop ? First : Second).SetActive(true);
        Audio.AsTune(Play(isOnTop ? ConestWinAudioClipTop3 : ConestWinAudioClipOther));
        BecomeVip.SetActive(vipBonus == 0 && Player.F_CtrlsInfo(VipSwitch));
        VipExpObj.Refresh();
        FaceBookObj.SetActive(Phone.m_FeedAdd != "");
        ShareLab.Text = Text(10137);

        bool hasWheel = m_result.TurntablePrice != "";
        bool hasVideo = !hasWheel && Player.HasFirstNoOffersYesAD && Phone.IsADtournament == "true" && m_result.AdType != "false";
        if (hasWheel)
            OfferWheel();
        SpeedUpFather.SetActive(hasVideo);
        CollectBtn.SetActive(!hasWheel && !hasVideo);
        CloseInAutoSpins(nameof(CollectUnasked));
    }

    void ShowWinners(RowList list)
    {
        list.Build<EndRankInfo_pre>("RankBox_", m_result.AllGetRank.Count, (row, index) => row.F_InitRankBox(index));
        if (m_result.AllGetRank.Values.FirstOrDefault(Ranks.IsOwn) is not { } own)
            return;
        RankBoxPreBonus.Node.SetActive(true);
        RankBoxPreBonus.F_InitRankBox((int)Number(own.rank) - 1);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.PayOver)
            DisableLoading();
        else if (EventId == EM_GAMEEVENT.CheckPay)
            TakePurchase(Parameter1 != "False");
        else if (Parameter1 is "3" or "4")      // a share has ended
            EndOpenShop(Parameter1 == "3");
    }

    /// <summary>The back button.</summary>
    public override void OnClickClose()
    {
        if (Rank.ActiveSelf)
            OnClickRankClose();
        else if (Turntable.ActiveSelf)
            LeaveOffer();
        else
            OnClickShowBonus();
    }

    public void OnClickRank()
    {
        Bonus.SetActive(false);
        Rank.SetActive(true);
        ShowWinners(List);
    }

    public void OnClickRankClose()
    {
        Rank.SetActive(false);
        Bonus.SetActive(m_IfBonus);
        if (m_IfBonus)
            return;
        Play(CloseSound);
        OnClickClose2();
    }

    public void OnClickOther() => ShareObj.SetActive(!ShareObj.ActiveSelf);

    public void OnClickVipBonus() => Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, priority: true);

    public void OnClickShowBonus()
    {
        if (ShareObj.ActiveSelf && !Player.V_IsFbLogin)
        {
            ShareObj.SetActive(false);      // who then doesn't log in collects without a share
            Facebook.FB_CallFBLogin(null);
        }
        else
            ShareAndCollect(shop: false);
    }

    public void OnClickOpenShop() => ShareAndCollect(shop: true);

    void ShareAndCollect(bool shop)
    {
        if (ShareObj.ActiveSelf && Player.V_IsFbLogin && !m_isCollected)
            Facebook.F_SendFeed(EM_ShareStyle.WinRace, shop, false);
        else
            EndOpenShop(shop);
    }

    /// <summary>Not while the player reads what lies on top, thinks about the wheel, or it turns: some seconds later.</summary>
    void CollectUnasked()
    {
        if (!Node.Active || Turntable.ActiveSelf && !hasbuyTurntableMega)
            CloseInAutoSpins(nameof(CollectUnasked));
        else
            EndOpenShop(shop: false);
    }

    void EndOpenShop(bool shop)
    {
        if (m_isCollected)
            return;
        (m_isCollected, m_IfShop, m_result.m_getRankBonus) = (true, shop, false);
        Main.SetActive(false);
        Popups.F_SetAlertBackAlpha(0);
        long coins = hasbuyTurntableMega ? Number(m_result.Reward) : AllNum;
        CountCoins(coins);
        LogGain(CoinSource.Tournament, coins);
        StartRoutine(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(m_DelayTime3);
        if (Slots.TakeTopRace())
        {
            Send(EM_GAMEEVENT.AddRank, "1");
            yield return Wait.Seconds(m_DelayTimeTop);
        }
        OnClickClose2();
    }

    /// <summary>Also who opens the shop while the coins fly, or logs in to share it, has had this result.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        Race.m_raceEndInfo.Remove(m_result);
    }

    void OnClickClose2()
    {
        Race.DeleteOneRace();
        Close();
        if (m_IfShop)
            Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "0");
        if (Race.M_RandomActivityType == "")
            return;
        Phone.waitPar = new() { ["type"] = Race.M_RandomActivityType, ["from"] = 3 };
        (Settings.StopRandomCallBack, Race.M_RandomActivityType) = (false, "");
        Popups.F_ShowAlert(EM_AlertStyle.RandomActiveInfoBox);
    }

    /// <summary>The prize comes with what the video adds.</summary>
    public void OnClickSpeedUp()
    {
        (Player.V_AdCoins2, Phone.ClickAdType, Phone.PlacementId, Race.M_AdType) = (AllNum, "7", "tournament", m_result.AdType);
        OnClickClose2();
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }
}
