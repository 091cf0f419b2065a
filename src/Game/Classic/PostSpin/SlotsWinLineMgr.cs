namespace Game.Classic.PostSpin;

/// <summary>
/// What follows when the reels of a classic machine have stopped: first all that the spin has brought, one thing after another
/// (the chain), then its wins, over and over until the next spin (the display).
/// </summary>
public partial class SlotsWinLineMgr : SpinChain
{
    /// <summary>Between the stop of the last reel and what follows.</summary>
    const float m_WaitMaxCount = 0.12f;

    /// <summary>What lies over the symbols.</summary>
    public SlotsRewardMgr SlotsReward = null!;

    /// <summary>Counts the win in large figures.</summary>
    public Node? WinNumFather;

    /// <summary>The machine's entry checks are through; until then the end of a spin starts nothing.</summary>
    bool m_StartCheckFinsh;

    /// <summary>The next spin has been allowed.</summary>
    bool m_isReleased;

    /// <summary>Sounds that only some machines have.</summary>
    Clip? m_MultiWildSound, m_RespinBonusSound, m_BounsAudio, m_ScatterAudio, m_OnceWildAnimSource, m_AudioFreeSpinAfterStart,
        m_AudioFreeSpinAfterEnd;

    static bool TutorialDone => Settings.V_NoviceTips != 0;

    /// <summary>The spin has won something.</summary>
    static bool HasWin => Slots.V_RewardStyle != EM_RewardStyle.noReward;

    /// <summary>The result is more than a win on lines.</summary>
    static bool IsSpecial => Slots.V_RewardStyle is EM_RewardStyle.SpecialReward or EM_RewardStyle.goldAndSpecial;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.AddCoinAnimEnd, EM_GAMEEVENT.DiamondPointEnd, EM_GAMEEVENT.DiamondBonusEnd,
            EM_GAMEEVENT.FreeSpinClickSpin, EM_GAMEEVENT.StartSpin);
        Invoke(nameof(CheckSpecInStart), 0.2f);
        InitGetAudio();
        CreateRewardBox();
    }

    void InitGetAudio()
    {
        m_MultiWildSound = Find("CreatMutilSound");
        m_RespinBonusSound = Find("RespinBounsEffSound");
        m_ScatterAudio = Find("RandScatter");
        if (m_ScatterAudio is { Seconds: > 5 })
            m_showBoxAnimTimeAll = m_ScatterAudio.Seconds + 0.12f;
        if (Slots.V_NoBonus == "")
            m_BounsAudio = Find("RandBonus");
        m_OnceWildAnimSource = Find("OnceWILDAminBG");
        m_AudioFreeSpinAfterStart = Find("AudioFreeSpinAfterStart");
        m_AudioFreeSpinAfterEnd = Find("AudioFreeSpinAfterEnd");

        static Clip? Find(string clip) => Audio.GetAudioClip(clip);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                Slots.SeenOfResult.Clear();
                m_CheckAnimGo = Tick;
                m_WinLineDontShowAgain = false;
                break;
            case EM_GAMEEVENT.SpinEnd:
                OnSpinEnd(keepsLines: Parameter1 == "1");
                break;
            case EM_GAMEEVENT.AddCoinAnimEnd:
                Popups.F_AfterSetAlertRetVal(EM_AlertRetVal.forgo);
                break;
            case EM_GAMEEVENT.DiamondPointEnd or EM_GAMEEVENT.DiamondBonusEnd:
                SpinEndShowWinRule();
                break;
            case EM_GAMEEVENT.FreeSpinClickSpin:
                FreeSpinStopWinShow();
                break;
        }
    }

    void OnSpinEnd(bool keepsLines)
    {
        if (!keepsLines)
            DropLines();
        if (!m_StartCheckFinsh)
            return;
        CancelInvoke(nameof(StartChain));
        Invoke(nameof(StartChain), m_WaitMaxCount);
    }

    void StartChain() => SpinEndShowWinRule();

    /// <summary>Ends the display of the last spin, when the next one starts or free spins are over.</summary>
    public void StartSpin()
    {
        DB.m_GameFlow.CheckReset();
        m_isReleased = m_WaitFreeSpinBox = false;
        m_dueRespins = null;
        CleanAllLine();
        m_display = WinDisplay.Idle;
        m_NeedShowLineNum = 0;
        m_DelayCount = 0;
        ShowLine("");
        objSlotLineIdLab0?.SetActive(false);
        StepWinBonus();
    }

    /// <summary>Ends the sounds of the win, as the player doesn't want to wait for his coins.</summary>
    public void StepWinBonus()
    {
        Audio.StopAndReleaseSound(ref m_tierSource);
        Send(EM_GAMEEVENT.StepWinBonusEvent);
    }

    /// <summary>Allows the next spin, unless a collect bar still pays out.</summary>
    void ReleaseSpin()
    {
        m_isReleased = true;
        if (Slots.StartRewardTopCollectNum == 0)
        {
            Send(EM_GAMEEVENT.CanSpin);
            return;
        }
        Log.Info("无法Spin：" + Slots.StartRewardTopCollectNum);
        Send(EM_GAMEEVENT.StopCanSpin);
    }

    static bool FirstTimeInSpin(string what) => Slots.SeenOfResult.Add(what);
}
