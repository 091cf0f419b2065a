using Game.Features;

namespace Game.Classic.Console;

/// <summary>From the result to the permission for the next spin.</summary>
public partial class GameConsole_pre
{
    /// <summary>A hint after the first spin that the player has started himself.</summary>
    public Node? InfoNotice;

    /// <summary>Seconds from the permission to the popups that wait until the win has counted.</summary>
    public float checkTime;

    static bool InSeriesOfSpins => Slots.V_FreeSpinNum > 0 || Machine.RespinSpinNumNow > 0;

    /// <summary>Respins are played on a bar of their own.</summary>
    static bool HasRespinBar => HasLockBar || Slots.V_ALLTopCollectName.Contains("ReSpinNew") || Machine.HasRezezoRespin;

    static bool HasLockBar => Slots.V_ALLTopCollectName.Exists(name => name is "WinLockRespin2" or "WinLockRespin");

    /// <summary>How long the last win is celebrated; null when nobody waits for it.</summary>
    static float? TierTime => WinTier.OfLastWin is { IsWaitedFor: true } tier ? tier.Time : null;

    /// <param name="isFirst">The framework's first word when it begins, without a spin.</param>
    void OnResult(bool isFramework, bool isFirst)
    {
        ShowLowCoins();
        if (Slots.V_NotEnoughMoney)
        {
            MoneyNotEnoughInAutoSpin();
            if (!isFramework)
                StopSpinEff();
        }
        else if (m_CanStop)
            ShowSpin(SpinLook.Stop);
        if (!isFirst)
            RefreshBadges(isFirst: false);
    }

    void OnSpinEnd()
    {
        if (Slots.OnlySpinPlaySound == "true")
            StopSpinEff();
        PlayStartChWildEff();
        if (HasRespinMusic)
            PauseSpinEff();
        EndStop();
        BeginMusicHold();
    }

    /// <summary>The reels stand: there is nothing left to stop.</summary>
    public void EndStop()
    {
        if (!m_CanStop)
            return;
        Log.Info("m_CanStop = false");
        m_CanStop = false;
        ShowSpin(SpinLook.Locked);
    }

    void OnCanSpin()
    {
        _inSpinFlow = false;
        if (Slots.V_FreeSpinNum > 0)
            Chain(0.1f);
        else if (HasRespinBar && Machine.RespinSpinNumNow >= 1)
            ChainRespin();
        else if (!HasRespinBar && Slots.V_Respin != "" && Slots.V_RespinNum > 0)
            Chain(HasCoinWin && WinTier.OfLastWin is { } tier ? tier.Time : 0.2f);
        else
            EndPlainSpin();
        CountLastWin();

        checkTime = TierTime + WinTier.OfLastWin?.PopupDelay ?? 0.1f;
        if (PopupWaitsForCount && Slots.V_AutoSpinNum == 0)
            Invoke(nameof(SpinEndShowWinRule2), checkTime);
        else
            SpinEndShowWinRule2();
    }

    /// <summary>A question for a rating, an offer, or what leads out of the machine opens when the player has seen his win.</summary>
    static bool PopupWaitsForCount => Settings.V_RateCoins != 0 && Phone.m_GooglePlayAdd != ""
        || Slots.M_RandomActivityType != "" && Slots.RandomActivityOnce || Settings.VuderEzar_receive != 0 && DB.IsInVuderEzarModel;

    /// <summary>The next free spin or respin follows by itself after some seconds.</summary>
    void Chain(float seconds)
    {
        m_FreeSpinCoolTime = seconds;
        m_isSpinRoll = m_IfFreeSpinCool = TutorialDone;
    }

    void ChainRespin()
    {
        if (HasLockBar)
            ChainLockRespin();
        else if (Machine.HasRezezoRespin)
        {
            float delay = HasCoinWin && TierTime is { } time ? time + 2 : 2;
            Chain(delay);
            if (!TutorialDone)
                return;
            if (m_ifNoviceTips2)
                World.Find("RezezoRespinGameObj")?.Send("Openjihuo");
            Invoke(nameof(WaitForRezezoRespin), delay - 0.5f);
        }
        else
            Chain(0.1f);
    }

    void ChainLockRespin()
    {
        Chain(1.5f);
        if (!TutorialDone)
            return;
        if (m_ifNoviceTips2)
            World.Find("EmeraldFairyPlayBar")?.Send("Openjihuo");
        Invoke(nameof(WaitForWinRespinLock), 1.5f);
    }

    public void WaitForWinRespinLock() => Send(EM_GAMEEVENT.WinRespinLock);

    public void WaitForRezezoRespin() => Send(EM_GAMEEVENT.RezezoReSpinTitle);

    void EndPlainSpin()
    {
        if (!HasRespinBar && Slots.V_Respin == "")
            Machine.WildChangeAnim = Machine.WildChangeIcon = "1";
        m_isSpinRoll = false;
        UnseenPrize.Forget();
        UnseenPrize.Settle();
        if (!TutorialDone || !m_ifNoviceTips2 || IsAutomatic || Settings.V_InfoNotice != 0)
            return;
        if (InfoNotice.Exists())
            Popups.F_Hint(InfoNotice);
        Settings.V_InfoNotice = 1;
    }

    /// <summary>Removes the hint when it has been read; one that hasn't been shown waits on.</summary>
    void CloseInfoNotice()
    {
        if (InfoNotice.Exists() && InfoNotice.Active)
            InfoNotice.Destroy();
    }

    void CountLastWin()
    {
        if (!Slots.m_BuyTurntablShow && !PanelShows && Slots.V_FreeSpinNum < 1)
            StartGoldChange(Slots.V_LastWin);
        if (Picks.V_GetScoreNumTemp != 0)
            Picks.V_GetScoreNumTemp = 0;
        else if (!Slots.V_FirstEndFreeSpin2 && !Slots.m_BuyTurntablShow)
        {
            if (Slots.m_BigWinShow)
            {
                ShowWholeWin();
                m_GoldChangeSpeed *= 5;
            }
            else if (!Machine.RespinBonusStart)
                WinNumChange();
        }
    }

    /// <summary>Opens the controls, or lets automatic spins go on.</summary>
    public void SpinEndShowWinRule2()
    {
        if (SlotsWinLineMgr?.CheckSpecEvent2() == false)
            return;
        bool isAuto = Global.IsInAutoSpinState;
        if (!IsAutomatic)
        {
            HideAutoMark();
            m_isSpinRoll |= Machine.IfRespin;
            ChangeBtnState();
        }
        else if (Slots.V_IsStartFreeSpin || Slots.V_FreeSpinNum > 0 || Slots.V_RespinNum >= 1 || Machine.RespinSpinNumNow >= 1)
        {
            HideAutoMark();
            ChangeBtnState();
        }
        else
        {
            if (SpinBG.SpriteName != m_CanAutoSpin && (isAuto || Slots.V_Respin == ""))
                ShowSpin(isAuto ? SpinLook.Auto : SpinLook.AutoEnding);
            WaitForNextAutoSpin(!isAuto && Slots.V_Respin == "" ? 0.5f
                : !HasCoinWin || Slots.V_FirstEndFreeSpin ? m_AutoSpinCoolTime
                : TierTime + 0.5f ?? m_AutoSpinCoolTimeLong);
        }
    }

    void HideAutoMark()
    {
        AutoSpinNum?.Enabled = false;
    }

    void OnCanSpin3()
    {
        if (!_waitSkipEnd)
        {
            CanSpin3Logic();
            return;
        }
        StopAddGoldAtNewFramework("dontSendEvent");
        Invoke(nameof(EndSkip), 0.3f);
    }

    /// <summary>Ends a count that the player has cut short: he wants to spin on.</summary>
    void EndSkip()
    {
        _doSkip = _waitSkipEnd = false;
        CanSpin3Logic();
        SpinOn();
    }

    public void CanSpin3Logic()
    {
        _inSpinFlow = _canSkip = false;
        ChooseSpinMusic();
        if (Slots.V_FreeSpinNum > 0)
            Chain(0.2f);
        else if (!HasRespinBar || Machine.RespinSpinNumNow < 1)
        {
            m_isSpinRoll = false;
            UnseenPrize.Forget();
            UnseenPrize.Settle();
            if (IsAutomatic)
                WaitForNextAutoSpin(0.1f);
            else
                ChangeBtnState();
        }
        else if (HasLockBar)
            ChainLockRespin();
        else
            Chain(!Machine.HasRezezoRespin || !HasCoinWin ? 0.1f : TierTime + 1 ?? 1);
    }
}
