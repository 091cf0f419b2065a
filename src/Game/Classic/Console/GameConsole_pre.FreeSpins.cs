using Game.Classic.PostSpin;

namespace Game.Classic.Console;

/// <summary>Free spins and respins: they follow each other without a press, and cost nothing.</summary>
public partial class GameConsole_pre
{
    /// <summary>Seconds between two of them, and then those that others take for a show.</summary>
    public float m_FreeSpinCoolTime = 0.2f, V_WaitFreeSpinTime = 0.3f;

    bool m_IfFreeSpinCool, m_ISCanNextFreeSpin;
    float m_FreeSpinCoolGo, m_WaitFreeSpinTimeGo;
    bool m_IfFreeSpinClickSpin;     // the player may cut the show of the last free spin's win

    /// <summary>The next one follows by itself.</summary>
    public bool IsBetweenFreeSpins => m_IfFreeSpinCool || m_ISCanNextFreeSpin;

    void WaitForFreeSpin()
    {
        if (Popups.F_IsHasAlert())
            return;         // the player has opened something, or the last one was lost, and he says when to try again
        m_ISCanNextFreeSpin |= HasPassed(ref m_IfFreeSpinCool, ref m_FreeSpinCoolGo, m_FreeSpinCoolTime);
        if (HasReached(ref m_ISCanNextFreeSpin, ref m_WaitFreeSpinTimeGo, V_WaitFreeSpinTime))
            StartFreeSpin();
    }

    public void StartFreeSpin()
    {
        Log.Info("EM_GAMEEVENT.CanSpinFree");
        m_IfFreeSpinClickSpin = false;
        m_CanStop = TutorialDone;
        if (CoinsRest)
            m_StartChange = false;
        else if (m_StartChange)
            ShowCoins(m_newGoldNum);
        Log.Info("StartSpin");
        BeginSpin(isFree: true);
    }

    void OnFreeSpin()
    {
        m_prizes = 0;
        StartFreeSpin();
        if (Slots.m_BigWinShow)
        {
            ShowWholeWin();
            m_GoldChangeSpeed *= 5;
            return;
        }
        m_winNum = 0;
        Slots.V_LastWin = 0;
        WinNumChange();
    }

    /// <summary>Before the player pays again.</summary>
    static void LeaveFeatureBet()
    {
        if (!InSeries)
            Slots.LeaveFeatureBet();
    }

    void CutFreeSpinWin()
    {
        if (!m_IfFreeSpinClickSpin)
            return;
        m_IfFreeSpinClickSpin = false;
        if (HasCoinWin || !TutorialDone)
            Send(EM_GAMEEVENT.FreeSpinClickSpin);
    }

    void OnEndFreeSpin(bool ended)
    {
        if (!ended)
            return;
        if (SlotsWinLineMgr != null)
        {
            SlotsWinLineMgr.m_WinLineDontShowAgain = false;
            SlotsWinLineMgr.StartSpin();
        }
        SlotsRewardMgr?.StartSpin();
        StopFreeSpinMusic();
        (m_DelayPause2, m_DelayPauseGo2) = (true, 0);
        Send(EM_GAMEEVENT.EndPlayIconAnim);
    }

    void OnEndFreeSpinStart()
    {
        StopAddMoneyObj?.SetActive(false);
        StopFreeSpinMusic();
        m_FreeSpinAudio = FindClip(FreeSpinMusic);      // a feature may have brought its own
    }

    /// <summary>Respins have a loop of their own.</summary>
    void StopMusicForRespin(bool hasBegun)
    {
        if (hasBegun)
            StopSpinEff();
    }

    void StopFreeSpinMusic()
    {
        m_BGFreeSource?.Stop();
        StopSpinEff();
    }
}
