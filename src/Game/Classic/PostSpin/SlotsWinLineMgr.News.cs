using Game.Classic.Console;
using Game.Net;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>Steps of the chain that tell the player something: of big wins, events, levels and offers.</summary>
public partial class SlotsWinLineMgr
{
    /// <summary>The special shop isn't offered by the first spin on a machine.</summary>
    bool m_sawFirstShop;

    /// <summary>Celebrates a win of ten times the bet or more.</summary>
    /// <param name="fromMiniGame">The win of a pick game that is waiting to be credited, not of the spin.</param>
    bool IsPlayWinRewardAnim(long WinNum, string CallBack, bool fromMiniGame = false)
    {
        if (!fromMiniGame && HasCheered || CheckWinRewardNumUseAnim(WinNum) is not (> 0 and int size))
            return false;
        FirstTimeInSpin(Cheer);
        if (m_ControlMgr.PlatformType == EM_PlatformType.Amazon)
            m_ControlMgr.m_AmazonHelper.F_AddAchievement((int)(size == 1 ? AmazonHelper.EM_AchievementsId.bigWin5 : AmazonHelper.EM_AchievementsId.megaWin5));
        bool opens = Open(BigWinNew, CallBack, $"{size - 1 + (fromMiniGame ? 4 : 0)}");
        m_IfBigWin = opens && CallBack == nameof(CloseWinAnim);
        return opens;
    }

    /// <summary>A happy player may be asked for a rating later.</summary>
    public void CloseWinAnim()
    {
        m_IfBigWin = false;
        if (Player.V_IfRate != "1" && World.Random.Next(99) <= 9 && Player.V_Level >= 6)
            Settings.V_NeedShowRate = true;
        SpinEndShowWinRule();
    }

    /// <summary>Tells of new dice or picks, unless the player doesn't want to hear of them.</summary>
    bool OpenNotice(EM_AlertStyle popup, ref bool news, string setting, bool sounds = true)
    {
        news = false;
        if (sounds)
            Audio.PlaySound("GetCollectMoveClip", needStopPreClip: false);
        bool isUnwanted = bool.TryParse(World.Settings.Text(setting), out bool wanted) && !wanted;
        return !isUnwanted && OpenLater(popup, 1.5f);
    }

    /// <summary>The board of an event, here or, as most have it, in a scene of its own.</summary>
    bool OpenBoard(EM_AlertStyle board, int enterType)
    {
        if (enterType == 0)
            return OpenLater(board, 1.5f, "fromSpinTrigger");
        Send(OpenBigAlert, board + "&fromSpinTrigger", "game");
        return true;
    }

    static bool HasDailyTasks()
    {
        if (TakeTrue(ref Settings.pop))
            return true;
        Send(FinshDailyTaskMini);
        return false;
    }

    /// <summary>The counter of the free spins isn't showing their total.</summary>
    bool ShowsNoFreeSpinTotal => World.Find<ShowFreeSpin_pre>("FreeSpinNum") is { m_isPanelShow3: false };

    /// <summary>In most editions the rest of the chain runs on behind this popup.</summary>
    bool OpenLevelUp()
    {
        if (Player.V_LevelspecialLvBonus != "0")
            return Signal(PlayerInfoChange);
        if (WaitsForLevelUp)
            return Open(PlayerLevelUpNew_ValeReel, nameof(CloseLvUp));
        Popups.F_ShowAlert(PlayerLevelUpNew, "", Node, nameof(CloseLvUp), maskBgAlpha: 0);
        return false;
    }

    static bool WaitsForLevelUp => DB.IsMirethvaleReel || DB.IsBrassBellVersion_IOS;

    public void CloseLvUp()
    {
        if (Player.V_LevelShop != null && Open(ShopNew2, nameof(CloseLvUp), "5"))
            return;
        if (Player.V_LvUpOpenMission != "" && DB.CheckCanAlertMissionUnLock)
            Popups.F_DirectShowAlert(UnLockNewMissionNew);
        if (WaitsForLevelUp)
            SpinEndShowWinRule();
    }

    bool OpenSpecialLvBonus()
    {
        FirstTimeInSpin("SpecialLvBonus");
        return Open(SpecialLvBonus, Again, "LevelUp");
    }

    bool OpenCardsUnlock()
    {
        Player.AmazingCardUnLockCard = true;
        return Open(AmazingCards_Unlock);
    }

    bool OpenCardBox()
    {
        string reason = Take(ref Player.AmazingCardUnLockCard) ? "for free"
            : Player.AmazingCards_CardBox_IsLvUp ? "from leveling up" : "from spinning";
        return Open(AmazingCards_CardBox, Again, reason);
    }

    public void PlayLevelAddCoinAnim() => Send(LevelUpAddCoinAinm, "0");

    public void PlayRaceAddCoinAnim() => Send(RaceEndAddCoinAinm);

    bool HasSpecialShop()
    {
        bool isFirst = !m_sawFirstShop;
        m_sawFirstShop = true;
        if (!FirstTimeInSpin("SpecialShop") || isFirst || Shop.specialmall is not { pop: 1 } shop)
            return false;
        shop.pop = 0;
        return true;
    }

    /// <summary>The wheel that multiplies what was just won can be bought.</summary>
    static bool IsWheelOffered(params ReadOnlySpan<string> types) =>
        Settings.SpinTurntable2_Active != "0" && types.Contains(Settings.SpinTurntable2_Type) && Slots.StartRewardTopCollectNum != 1;

    bool OpenOfferedWheel(string end)
    {
        if (Settings.SpinTurntable2_ShowType != 1)
            return Open(EM_AlertStyle.SpinTurntable2, end);
        Send(OpenBigAlert, "SpinTurntable2", "game");
        return true;
    }

    /// <summary>What the console asks for once the spin is released; false when a popup has opened, whose close makes it ask again.</summary>
    public bool CheckSpecEvent2()
    {
        if (IsInsideFeature)
        {
            Slots.M_RandomActivityType = "";
            Settings.V_RateCoins = 0;
            return true;
        }
        if (Settings.V_RateCoins != 0 && Phone.m_GooglePlayAdd != "" && Slots.V_AutoSpinNum <= 0)
            return !Open(GoToRate, nameof(CloseRateWin));
        if (Settings.SpinTurntable_base != "0")
            return !Open(SpinTurntable, nameof(CloseRateWin));
        if (Slots.M_RandomActivityType == "" || !Take(ref Slots.RandomActivityOnce))
            return true;
        Send(StopAutoSpinOutSide);
        Tell("GameConsole", "ChangeBtnStateAfterPlayTable", false);
        Phone.waitPar = new() { ["type"] = Slots.M_RandomActivityType, ["from"] = 2 };
        Settings.StopRandomCallBack = false;
        return !Open(RandomActiveInfoBox, nameof(CloseRateWin));
    }

    static bool IsInsideFeature => Machine.SaveRespinBet.Count > 0 || Machine.IfFreeSel || Machine.FreeTime != 0 || Machine.MiniGame != 0
        || Machine.IfRespin || Machine.m_IfNewRespin || Machine.HasRezezoRespin || Machine.GloriousPlayMiniGameAll != null
        || Machine.AllPoseidonMiniGame != null;

    public void CloseRateWin() => SpinEndShowWinRule2();

    public void SpinEndShowWinRule2() => Send(CanSpin2);

    public void CloseMaxIconShow() => SpinEndShowWinRule();

    public void CloseRaceInfoWin() => SpinEndShowWinRule();

    public void CloseOneJackPotBonus() => SpinEndShowWinRule();

    public void CloseFreeBet() => SpinEndShowWinRule();
}
