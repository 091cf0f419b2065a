using Game.Classic.Console;
using Game.Framework.Engine;

namespace Game.Data.Machines;

/// <summary>Entering a machine, and what is set back at an entry, at a spin and at a result.</summary>
public partial class SlotsMachineDB
{
    /// <summary>What has been shown or offered in this visit, whatever scenes it has led through.</summary>
    public HashSet<string> SeenInVisit { get; } = [];

    /// <summary>What has been shown or offered of the last result.</summary>
    public HashSet<string> SeenOfResult { get; } = [];

    /// <summary>How the server holds the machines that were played since the lobby's last news.</summary>
    readonly Dictionary<int, Reply> m_states = [];

    /// <summary>A pick game waited when the player came from the lobby.</summary>
    int m_gameAtEntry;

    /// <summary>The server has played on without the game.</summary>
    bool m_isBehind;

    /// <summary>The answer to a spin was lost, and the server hasn't told since how it holds the machine.</summary>
    public bool IsStateUnknown { get; private set; }

    public SlotsMachineDB() { }

    /// <summary>Each visit has an object of its own. Nothing of the last one lasts but what is named here.</summary>
    public SlotsMachineDB(SlotsMachineDB last)
    {
        (m_NowMission, m_states, IsStateUnknown) = (last.m_NowMission, last.m_states, last.IsStateUnknown);
        HighRollerOnce = last.HighRollerOnce;
        (m_DailyBarType, m_DailyBarScr, m_DailyBarGo, m_DailyBarAll) = (last.m_DailyBarType, last.m_DailyBarScr, last.m_DailyBarGo, last.m_DailyBarAll);
        (m_DailyBarBonusC, m_DailyBarBonusAll) = (last.m_DailyBarBonusC, last.m_DailyBarBonusAll);
    }

    /// <summary>The player has left for another visit: late answers are none of its business.</summary>
    bool IsOver => Slots != this;

    /// <summary>Nothing when the machine wasn't played since the lobby's last news.</summary>
    Reply State => m_states.GetValueOrDefault(m_NowMission?.Id ?? 0);

    /// <summary>Prepares the machine in <see cref="m_NowMission"/>; its package is loaded.</summary>
    public void F_InitSlots(MissionDB.MissionInfo? Mission)
    {
        if (Mission is null)
        {
            Log.Info("关卡空");
            return;
        }
        Log.Info("F_InitSlots:" + m_NowMission.name);
        if (State.Exists)
        {
            m_NowMission.Forget();
            m_NowMission.ReadState(State);
        }
        (Race.M_RandomActivityType, Phone.canAutoLoad) = ("", true);
        m_ruleNum = m_lineNum = m_NowMission.OpenRule;
        CountUseBet();
        m_iconStyle.Refill(new Fields(m_NowMission.icon ?? "", ',', "icon").Ints());
        m_IsStartFreeSpin = m_NowMission.FreeTime > 0;
        m_gameAtEntry = m_NowMission.MiniGame;
        m_IsStartMiniGame = m_gameAtEntry != 0;
        InitSlotsLine();
        ResetRewardLine();
        ReadSlotsConfig();
        initAllRow();
        stuffSlotsIcon2();
        isFirstInit = !NewSlotCtrl.Instance.Exists();
        costNeedUseInfo();
        ReadPlayTableConfig();
    }

    /// <summary>Replies that change the state of a machine tell it, too; the lobby's tell all machines.</summary>
    public void KeepState(Reply root)
    {
        if (root["slots"].Exists)
            m_states.Clear();
        else if (root["machine"] is { Exists: true } state)
            m_states[state.Int("sid")] = state;
        else
            return;
        Reply spin = root["result"];        // other answers aren't followed by a look at what waits, and free spins by none at a pick game
        IsStateUnknown &= !root["slots"].Exists && (!spin.Has("icons") || spin.Has("free"));
    }

    /// <summary>
    /// The answer to a spin was lost, and the server may have played it: when something waits on the machine, the visit begins anew. So it
    /// does when free spins have ended without the game.
    /// </summary>
    /// <param name="atRest">No spin is under way.</param>
    public void AskState(bool atRest = false)
    {
        if (Web.IsPlayedElsewhere)
        {
            BeginAnew(betweenSpins: true);
            return;
        }
        bool isRefused = IsFree && Web.IsRefused;       // nothing of what the game remembers can be played
        IsStateUnknown = true;      // the question may go with the scene
        Post("spin", (xml, document) =>
        {
            IsStateUnknown = xml == Reply.Failed && !Web.IsRefused;
            if (xml == Reply.Failed || IsOver || !State.Exists)
                return;
            TimeBar_CallBack(xml, document);        // the lost result has emptied it
            bool waits = StillWaits();
            if (waits || IsFree && !atRest)
                BeginAnew(betweenSpins: isRefused || !waits);
        }, [.. GetBetForm(), ("task", "true")]);
    }

    /// <summary>Whether something waits on the machine, as the server has told last. When nothing does, the game has caught up.</summary>
    public bool StillWaits()
    {
        var held = new MissionDB.MissionInfo();
        held.ReadState(State);
        return m_isBehind = held.IsWaiting;
    }

    /// <summary>As soon as the spin is through, the machine's scene is made anew of what the server holds.</summary>
    /// <param name="betweenSpins">Also before a free spin that would follow by itself.</param>
    public void BeginAnew(bool betweenSpins)
    {
        m_isBehind = Player.IsBalanceInDoubt = true;        // another window may have won with what it has played
        Engine.World.Current.Find("Camera")?.Get<GameView>()?.BeginAnew(betweenSpins);
    }

    /// <summary>The game that opens has been played in another window.</summary>
    public void TellPlayed()
    {
        Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.GameIsPlayed}");
        BeginAnew(betweenSpins: true);
    }

    /// <summary>
    /// From a pick game, the album or a board back into the machine: its scene is made anew of what the server holds. A classic
    /// machine goes on with what its last result has left to show; the others begin a visit, which takes up whatever waits.
    /// </summary>
    public void ComeBack()
    {
        if (SlotFrameworkType != "default" || m_isBehind)
        {
            DB.InitSlots();
            Slots.SeenInVisit.UnionWith(SeenInVisit);
            return;
        }
        if (State.Exists)
            m_NowMission.ReadState(State, onlyBars: true);
        int game = State.Int("g", m_gameAtEntry);
        m_IsStartMiniGame |= game == 1 && (!Picks.V_IsPlayedMiniGame || SeenOfResult.Add("MissedGame"));     // once: it may fail again
        m_IsJackPotBonus = false;
    }

    /// <summary>Takes the machine's own ladder of bets, or else the player's.</summary>
    public void SetMissionBet()
    {
        if (new Fields(m_NowMission.NewBet, ',', "NewBet").Longs() is { Count: > 0 } own)
        {
            Player.m_Multiple.Refill(own);
            Player.m_MultipleOld.Refill(own);
            return;
        }
        Player.m_Multiple.Refill(Player.m_Multiple2);
        Player.m_MultipleOld.Refill(Player.m_MultipleOld2);
        CountUseBet();
    }

    /// <summary>Chooses the bet to start with.</summary>
    public void CountUseBet()
    {
        MissionDB.MissionInfo machine = m_NowMission;
        if (machine.New_RespinLeftTime >= 1 && machine.New_RespinTotalTime > 0)
            machine.LastUseBet = machine.New_BaseBet;
        UseBet(FindBet(machine));
    }

    /// <summary>The bet that the player will find on a machine: a feature that waits is played with the one that won it.</summary>
    /// <param name="remembered">The bet that he brings along; by default the last one of all machines.</param>
    public static long FindBet(MissionDB.MissionInfo machine, long? remembered = null)
    {
        if (machine.FreeTime < 1 && !machine.IfFreeSel && machine.SaveRespinBet.Count > 0)
            return long.Parse(machine.SaveRespinBet[0]);
        if (machine.New_RespinLeftTime >= 1 && machine.New_RespinTotalTime > 0)
            return machine.New_BaseBet;
        if (machine.isNew is 4 or 6 || machine.FreeTime > 0 || machine.IfRespin || machine.m_IfNewRespin
            || machine.SaveRespinBet.Count > 0 || machine.IfFreeSel || machine.HasRezezoRespin)
            return machine.LastUseBet;
        if (machine.NewBet != "" && machine.LastUseBet2 != 0)
            return machine.LastUseBet2;
        long brought = remembered ?? (long)Settings.F_GetMissionUseBet();
        List<long> own = new Fields(machine.NewBet, ',', "NewBet").Longs();
        List<long> ladder = machine == Machine ? Player.m_Multiple : Player.m_Multiple2;
        bool usable = brought > 0 && (own.Count > 0 ? own.Contains(brought) : brought <= ladder[^1]);
        return usable ? brought : machine.LastUseBet;
    }

    /// <summary>Free spins that waited may have been won with an average of bets, which can't be set: the player has his own back.</summary>
    public void LeaveFeatureBet()
    {
        List<long> ladder = Player.m_Multiple;
        if (ladder.Contains(m_selMult))
            return;
        long bet = FindBet(m_NowMission);
        UseBet(ladder.LastOrDefault(step => step <= bet, ladder[0]));
        costNeedUseInfo();
    }

    void UseBet(long perLine)
    {
        m_selMult = perLine;
        Player.F_SetPlayUseBet(perLine);
    }

    /// <param name="FreeSpinNum">Place of the chosen option.</param>
    public void SetSellectFreeSpin(int FreeSpinNum)
    {
        m_SendFreeSpinSelect = FreeSpinNum;
        m_IsStartFreeSpin = true;
        m_NowMission.FreeAll = m_NowMission.FreeTime = m_NowMission.m_SellectFreeSpinNumOne[FreeSpinNum];
    }

    public void SetSellectBonusAndSpin(int FreeBonusALLNum, int FreeSpinNum)
    {
        SetSellectFreeSpin(FreeSpinNum);
        m_NowMission.FreeBonusAll = 0;
    }

    public void SetTurnTableFreeSpin(int FreeSpinNum)
    {
        m_NowMission.FreeAll = m_NowMission.FreeTime = FreeSpinNum;
        m_NowMission.FreeBonusAll = 0;
    }

    public void IAllJackPotValue() { }

    void ClearWins()
    {
        foreach (List<int> list in (List<int>[])[m_winLine, m_winPoint, m_winNum, m_speLine, m_spePoint])
            list.Clear();
        foreach (List<string> list in (List<string>[])[m_winLineList, m_winLineBonus, m_winLineInfos, m_spePos])
            list.Clear();
    }

    /// <summary>At a spin.</summary>
    public void InitSlotsLine()
    {
        Shop.HasPayAmazingCards = false;
        m_Speconce = m_IfRespin = m_SendCoinWithoutBuy = false;
        m_FreeEndAllNum = m_RespinAll = 0;
        m_FreeEndWin = m_lastWin = 0;
        m_RespinNum = -1;
        m_slotsIcon.Refill(Enumerable.Repeat(0, GridSize));
        V_LockWildSoundList.Clear();
        m_RespinAnim.Clear();
        F_SetDragonsMission("");
    }

    /// <summary>At a result, before it is read.</summary>
    public void ResetRewardLine()
    {
        m_RewardIconList.Refill(Enumerable.Repeat("-1", 15));
        m_BigIconStartIndex.Refill(Enumerable.Repeat(-1, 5));
        m_BigIconInRow.Refill(Enumerable.Repeat(-1, 5));

        m_IsEndFreeSpin = m_IsEndFreeSpin2 = m_IsNewFreeSpin = m_IfFreeSpinAdd = m_IfFreeSpinTurn = m_IfDoubleGame = false;
        m_IfGetDiamond = m_IfGetDiamondBonus = m_IfGetDiamondBonus2 = m_IfGetMiniGame = false;
        m_IfReveal = m_IfHotSymbolOnce = m_IfCompassWild = m_IfNtoNWild = m_IfPositionBonusOnce = false;
        m_IfDropCollect = m_IfCollectMissionBonus = HasCollectIconJackPot = HasCollectWild = HasTopCollect = false;
        m_IfTurntableScattar = m_IfTurntableScattar2 = m_IfTurntableFreeSpin = m_IfTurntableFreeSpin2 = false;
        m_IsChangeWild = m_IsChangeWild2 = m_IsBigRankWild = V_IsNeedCircleWild = V_IsNeedCircleWildLock = false;
        m_IfOneJackPotCollect = m_IfOneJackPotBonus = m_IfMiddleBigIconEvent = m_IfMiddleBigIcon = false;
        m_IsNewFreeSpin2 = true;

        V_StandWildRate = MutilNum = 1;
        V_MutilNum2 = "1_1";
        m_ChangeWildIcon2 = m_BigRankWildIcon = m_FreeBet = m_Multiply = m_TurntableScattarResult = m_FreeSpinAddNum = 0;
        RewardTopCollectNum = StartRewardTopCollectNum = FreeSpinMult = FreeSpinNum = m_OneJackPotBonusType = 0;
        m_TimeBarTime = m_TimeBarType = m_TimeBarGo = 0;
        m_TimeBarBonusC = m_TimeBarBonusT = m_TimeBarBonusAll = 0;
        StopSpinTime = AllTopCollectNum = NowTopCollectNum = 0;
        RewardCoins = OnlyRewardCoins = m_OneJackPotBonusValue = 0;

        m_RevealIconIndex = m_DropName = V_StartStandWildPos = "";
        ChIconNum = FreeSpinCopyPos = null;
        ChPos = CollectNum = CollectPos = CollectRemaining = CollectRemainingOld = null;
        TimeBarCollect = TopCollectIconPos = AllTopCollectNumArr = TopCollectMinigame = null;

        foreach (List<int> list in (List<int>[])[m_ChangeWildIndex, m_ChangeWildIndex2, m_ChangeWildRow, m_BigRankWildIndex,
            V_StandWildIconIndex, m_RewardBoxAnim, m_RewardIconAnim, m_RewardIconAnimFather, m_RewardLongIconAnim,
            m_RevealList, m_FlyRankNum, m_TurntableScattarList, m_FreeSpinAddList, WILDAminSlotsIcon])
            list.Clear();
        foreach (List<string> list in (List<string>[])[V_RovodovAzoriManList, GoldSelectIcon, ScatterSelectIcon,
            m_ScattarExtraPos, AllWinPos, BigIconFlyPos, m_MiddleBigIconList])
            list.Clear();
        m_JackPotOld.Clear();
        m_ChangeIconList.Clear();
        m_OneJackPotPos.Clear();
        AlightIconPos.Clear();
        JumpWildIconPos.Clear();
        changeMultWildFreePosDic.Clear();

        if (m_NowMission != null)
        {
            m_NowMission.runRowEffArr = null;
            m_NowMission.AllJackPotType = 0;
            m_NowMission.AllJackPotBonus = 0;
            m_NowMission.AllJackPotDia.Clear();
        }
        Settings.SpinTurntable_base = Settings.SpinTurntable2_Active = "0";
        Settings.SpinTurntable2_value = null;
    }
}
