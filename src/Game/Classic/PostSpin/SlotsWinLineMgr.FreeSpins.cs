using Game.Classic.Console;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>How free spins begin and end, and the way into the pick games.</summary>
public partial class SlotsWinLineMgr
{
    /// <summary>Pause before the next free spin, when nothing is shown in between.</summary>
    const float ShortWait = 0.3f;

    /// <summary>
    /// By the number of a machine's effect: how long the console waits for the one around the start or the end of free spins, and after
    /// how many seconds that is complete; 0 when the machine has no effect there.
    /// </summary>
    public List<float> StartEffAfterTime = [], StartEffAfterTime2 = [], EndEffAfterTime = [], EndEffAfterTime2 = [];

    /// <summary>The console's pause before the next free spin.</summary>
    void PauseFreeSpins(float seconds)
    {
        if (World.Find<GameConsole_pre>("GameConsole") is { } console)
            console.V_WaitFreeSpinTime = seconds;
    }

    public bool IsFreeSpinToPlay() => Slots.TakeNewFreeSpin();

    /// <summary>Opens the popup that fits the free spins just won.</summary>
    public void ShowNewFreeSpin()
    {
        if (Slots.V_IsSellectFreeSpin)
            OpenOrSkip(FreeSpinSelect, nameof(CloseFreeSpin));
        else if (Slots.StartRewardTopCollectNum == 1 && Slots.HasWheelBar)
            ReleaseSpin();      // the bar's wheel has yet to win them
        else if (Slots.TakeTurntableFreeSpin())
            OpenWheelForFreeSpins(TurntableScattar);
        else if (Slots.TakeTurntableFreeSpin2())
            OpenWheelForFreeSpins(TurntableScattar2);
        else if (Slots.V_FreeSpinTurn != "" && Slots.TakeFreeSpinTurn())
            OpenOrSkip(FreeSpinTurn, nameof(CloseFreeSpin2));
        else if (Slots.StartRewardTopCollectNum is 2 or 4 or 6)
            Log.Info("移动条中freespin奖励");      // the bar that gives them starts them, too
        else if (Machine.DiamondMiniGameAll is ["0", ..])
            OpenOrSkip(BigIconFly2MiniGame, nameof(CloseFreeSpin2));
        else
            OpenOrSkip(FreeSpinStart, nameof(CloseFreeSpin));
    }

    void OpenWheelForFreeSpins(EM_AlertStyle wheel)
    {
        if (!OpenWheel(wheel, nameof(CloseFreeSpin2)))
            CloseFreeSpin2();
    }

    /// <summary>The wheel or pick that gave them is over.</summary>
    public void CloseFreeSpin2() => OpenOrSkip(FreeSpinStart, nameof(CloseFreeSpin));

    public void CloseFreeSpin()
    {
        bool isNew = Slots.TakeSellectFreeSpin() || Slots.V_FreeSpinNum < Slots.V_NewFreeSpin;
        if (!isNew || !ShowAfterEffect("_FreeSpinAfterPrefab", StartEffAfterTime, StartEffAfterTime2, m_AudioFreeSpinAfterStart, nameof(RealCloseFreeSpin)))
            RealCloseFreeSpin();
    }

    public void RealCloseFreeSpin()
    {
        PauseFreeSpins(ShortWait);
        if (!Slots.TakeRespinAndFreeSpinEnd())
        {
            Slots.V_LastWin = 0;
            ReleaseSpin();
        }
        else if (CheckIsEndFreeSpin(false, false))
        {
            m_ShowLineIndex = 0;
            m_display = WinDisplay.LineByLine;
        }
    }

    /// <summary>
    /// Whether the free spins are over. Their end popup waits for the display of the last win: the chain only notes it
    /// (<paramref name="isCheckSpec"/>), the display then asks again, after all lines or, for a special win, at its first change.
    /// </summary>
    public bool CheckIsEndFreeSpin(bool isLineShowEnd, bool isCheckSpec)
    {
        m_WaitFreeSpinBox = false;
        if (!Slots.V_FirstEndFreeSpin)
            return false;
        if (isCheckSpec)
        {
            m_WaitFreeSpinBox = true;
            m_EndFreeSpinEvent |= IsSpecial;
            return false;
        }
        if (!HasWin)
        {
            if (isLineShowEnd)
                Invoke(nameof(OpenFreeSpinEnd), 0.2f);
        }
        else if (isLineShowEnd != IsSpecial)
        {
            SpinEndShowWinRule();
            OpenFreeSpinEnd();
        }
        return true;
    }

    void OpenFreeSpinEnd()
    {
        CancelInvoke(nameof(OpenFreeSpinEnd));
        if (Popups.HasPopups || DB.V_IfChangeing)
        {
            Invoke(nameof(OpenFreeSpinEnd), 0.1f);      // his cards may lead the player to the album: he is told when he comes back
            return;
        }
        Slots.TakeEndFreeSpin();
        OpenOrSkip(FreeSpinEnd, nameof(CloseGetFreeReward));
        Send(EndFreeSpinStart);
        SlotsReward.CleanAllFreeSpinAniObj();
    }

    /// <summary>Pays the total, once the player has seen it and, if he was offered one, the wheel that multiplies it.</summary>
    public void CloseGetFreeReward()
    {
        if (IsWheelOffered("freespin") && OpenOfferedWheel(nameof(CloseGetFreeReward)))
            return;
        if (Slots.V_FreeSpinBonusAll != 0)
        {
            CountCoins(Slots.V_FreeSpinBonusAll, "true");
            Slots.TakeFreeSpinAll();
            Slots.TakeFreeSpinBonusAll();
        }
        if (!ShowAfterEffect("_FreeSpinEndAfterPrefab", EndEffAfterTime, EndEffAfterTime2, m_AudioFreeSpinAfterEnd, nameof(RealFreeSpinEnd)))
            RealFreeSpinEnd();
    }

    public void RealFreeSpinEnd()
    {
        m_isReleased = true;
        m_EndFreeSpinEvent = false;
        PauseFreeSpins(ShortWait);
        if (Machine.SaveRespinBet.Count == 0)
        {
            Send(CanSpin);
            return;
        }
        Send(StopAutoSpinOutSide);      // a respin that was saved has to be settled first
        Tell("GameConsole", "ChangeBtnStateAfterPlayTable", false);
    }

    /// <summary>Plays the machine's own effect around the start or the end of free spins; false when it has none.</summary>
    bool ShowAfterEffect(string template, List<float> waits, List<float> lengths, Clip? clip, string end)
    {
        if (!int.TryParse(Slots.V_FreeSpinResNameEffAfter, out int effect) || lengths.ElementAtOrDefault(effect) == 0)
            return false;
        PauseFreeSpins(waits.ElementAtOrDefault(effect));
        if (Assets.Template($"FreeSpinResources/FreeSpinAfterPrefab/{effect}{template}")?.Create(Node) is { } shown)
        {
            shown.Position = new(0, 0, -600);
            shown.Destroy(6);
        }
        if (clip != null)
            Audio.F_PlayNewAudioClip(clip);
        return GoOnIn(lengths[effect], end);
    }

    /// <summary>The player starts the next free spin himself: the last win has been seen.</summary>
    void FreeSpinStopWinShow()
    {
        EndDisplayStep(WinDisplay.Idle);
        if (Slots.V_FreeSpinNum > 0 && Slots.V_RewardStyle != EM_RewardStyle.goldAndSpecial)
            Send(FreeSpin);
        Send(FreeSpinShowSpin, "false");
    }

    public bool IsNewMiniGameToPlay() => Slots.TakeMiniGame();

    /// <summary>Leaves for the machine's pick game.</summary>
    public void CloseMiniGame()
    {
        Picks.F_InitMiniGame();
        DB.F_ChangeScence(Machine.IsUseMiniGame ? "MiniGame" : Machine.GameType switch
        {
            EM_MiniGameType.Selectlimit => "Redouble",
            EM_MiniGameType.SelectSame => "SameDouble",
            EM_MiniGameType.SelectPickNum => "PicksDouble",
            EM_MiniGameType.SelectMutli => "PicksMutli",
            _ => "MiniGame",
        });
    }

    /// <summary>These two games end the spin themselves.</summary>
    public void HasPoseidonMiniGame() => Popups.F_ShowAlert(PoseidonMiniGame);

    public void HasGloriousMiniGame() => Popups.F_ShowAlert(GloriousPlayMiniGame);

    public void CloseSpinBonus()
    {
        Slots.v_SpinBonus.Clear();
        if (!m_EndFreeSpinEvent)
            Send(CanSpin);
        SpinEndShowWinRule();
    }
}
