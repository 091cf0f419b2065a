using Game.Classic.PostSpin;
using Game.Classic.Reels;

namespace Game.Classic.Console;

/// <summary>
/// The controls of a machine, of both frameworks: spin, bet, automatic spins, coins and win. They begin locked, and open whenever
/// those who follow a spin say that the next one may come.
/// </summary>
public partial class GameConsole_pre : Listening
{
    /// <summary>Takes a touch on the reels as one on the button, if the player wishes; the other lies before it while that does nothing.</summary>
    public TouchArea? SpinBox2, SpinBox3;

    public GameView GameViewObj = null!;
    public Slots_5_3Pre? Slots_5_3Pre, Slots_5_4Pre, Slots_5_5Pre, Slots_3_4_5Pre, Slots_3_3_3Pre;
    public SlotsWinLineMgr? SlotsWinLineMgr;
    public SlotsRewardMgr? SlotsRewardMgr;
    public ShowFreeSpin_pre? ShowFreeSpin;

    readonly Dictionary<EM_GAMEEVENT, Action<string, string>> m_reactions = [];

    static bool TutorialDone => Settings.V_NoviceTips != 0;

    /// <summary>The last spin has won coins, beside whatever else.</summary>
    static bool HasCoinWin => Slots.V_RewardStyle is EM_RewardStyle.goldReward or EM_RewardStyle.multiGoldReward;

    /// <summary>What the console hears, and what it does then.</summary>
    (EM_GAMEEVENT Id, Action<string, string> React)[] Reactions =>
    [
        (EM_GAMEEVENT.SlotFramework_PlayWinLineInfo, NewPlayLineInfo),
        (EM_GAMEEVENT.LoseWebNet, (_, _) => StartGoldChange(0)),
        (EM_GAMEEVENT.ReSpinNewBouns, (_, _) => OnRespinBonus()),
        (EM_GAMEEVENT.CanSpin, (_, _) => OnCanSpin()),
        (EM_GAMEEVENT.slotsResultOk, (_, _) => OnResult(isFramework: false, isFirst: false)),
        (EM_GAMEEVENT.slotsResultOk3, (word, _) => OnResult(isFramework: true, isFirst: word == "init")),
        (EM_GAMEEVENT.slotsInfoChange, (reason, _) => OnBetChange(reason == "levelup")),
        (EM_GAMEEVENT.slotsInfoChangeFirst, (_, _) => ShowInfoBeforeCount()),
        (EM_GAMEEVENT.FreeSpin, (_, _) => OnFreeSpin()),
        (EM_GAMEEVENT.SpinEnd, (_, _) => OnSpinEnd()),
        (EM_GAMEEVENT.StartSpin, (_, _) => OnStartSpin()),
        (EM_GAMEEVENT.EndFreeSpin, (ended, _) => OnEndFreeSpin(ended == "1")),
        (EM_GAMEEVENT.Respin, (begun, _) => StopMusicForRespin(begun == "1")),
        (EM_GAMEEVENT.LevelUpAddCoinAinm, (how, _) => PayLevelUp(how)),
        (EM_GAMEEVENT.RaceEndAddCoinAinm, (_, _) => PayTournament()),
        (EM_GAMEEVENT.DelayCoinsAdd, (seconds, _) => EndCountsIn(int.Parse(seconds))),
        (EM_GAMEEVENT.DiamondBonus, (_, _) => PayDiamonds()),
        (EM_GAMEEVENT.GoldChangeSpec, (_, _) => CountSpecialWin()),
        (EM_GAMEEVENT.StopWinSound, (_, _) => m_SpinSource?.Stop()),
        (EM_GAMEEVENT.FreeSpinShowSpin, (pressable, _) => ShowSpin(pressable == "true" ? SpinLook.Ready : SpinLook.Locked)),
        (EM_GAMEEVENT.OnlyAddCoinAdmin, PayAnywhere),
        (EM_GAMEEVENT.OnlyAddCoinAdmin2, PayIntoCoins),
        (EM_GAMEEVENT.FreeSpinClickSpinStart, (_, _) => m_IfFreeSpinClickSpin = true),
        (EM_GAMEEVENT.StopAutoSpinOutSide, (_, _) => StopAutoSpinOutSide()),
        (EM_GAMEEVENT.SpinSound, (tenths, _) => SetMusicVolume(int.Parse(tenths) / 10f)),
        (EM_GAMEEVENT.AddCoin, (win, _) => WriteWin(long.Parse(win))),
        (EM_GAMEEVENT.ReSpinNewBGM, (_, _) => ChangeReSpinSound()),
        (EM_GAMEEVENT.ReSpinNewBGM2, (_, _) => ChangeReSpinSound2()),
        (EM_GAMEEVENT.GetBuyPropResult, (_, _) => StopAutoSpinOutSide()),
        (EM_GAMEEVENT.EndFreeSpinStart, (_, _) => OnEndFreeSpinStart()),
        (EM_GAMEEVENT.RezezoReSpinEnd, (_, _) => ChangeSpinSound()),
        (EM_GAMEEVENT.CanSpin2, (_, _) => SpinEndShowWinRule2()),
        (EM_GAMEEVENT.ChangeSound, (given, _) => OnChangeSound(given == "0")),
        (EM_GAMEEVENT.CanSpin3, (_, _) => OnCanSpin3()),
        (EM_GAMEEVENT.CanSkip, (_, _) => OnCanSkip()),
        (EM_GAMEEVENT.FinshDailyTaskMini, (_, _) => ShowFinishedTasks()),
        (EM_GAMEEVENT.RefreshGameTask, (_, _) => RefreshTaskState()),
        (EM_GAMEEVENT.AutoClickSpinOne, (_, _) => TimerUtil.Instance.StartTimer(0.3f, PressByItself)),
        (EM_GAMEEVENT.InterstitialAdClose, (_, _) => OnAdvertClosed()),
        (EM_GAMEEVENT.ShowFeatureComplete, (_, _) => SetLabelFeatureCompleteShowState(true)),
        (EM_GAMEEVENT.StopFreeSpinSound, (_, _) => m_FreeSpinSource?.Stop()),
        (EM_GAMEEVENT.StopSpinSound, (_, _) => m_SpinSource?.Stop()),
    ];

    /// <summary>Automatic spins end with the scene; only a pick game leads back to them.</summary>
    protected override void OnCreate()
    {
        Global.IsInAutoSpinState = false;
        if (Picks.V_GetAllReward == 0)
            Slots.V_AutoSpinNum = 0;
    }

    protected override void OnStart()
    {
        foreach ((EM_GAMEEVENT id, Action<string, string> react) in Reactions)
        {
            m_reactions.Add(id, react);
            Hear(id);
        }
        Picks.V_PlayMiniGameGet = Math.Min(0, Picks.V_PlayMiniGameGet);
        FastKey?.On = Global.IsFast;
        ShowAllInfo(false);
        CheckMaxBetTitle();
        FindJwjBg3();
        m_isSpinRoll = true;
        ChangeBtnState();
        InitScenceSpinEff();

        Race.V_GetRankBonus = false;
        UpdateLineInfo();
        SpinBox2?.Clicked += OnClickSpinRelease2;
        if (Phone.IfTouchSpin)
            SpinBox2?.Node.SetActive(true);
        StartGoldChange(0);
        InitNewBoxAnim();
        RefreshBadges(isFirst: true);
        if (!Global.BackGameFromAlertActivity)
            AudioManEnter();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        m_reactions[EventId](Parameter1 ?? "", Parameter2 ?? "");

    protected override void OnFrame()
    {
        CheckSpecialShop();
        ShowFirstOffer();
        CountHold();
        CountToRequest();
        CountCoinsOn();
        CountWinOn();
        if (m_settling.Step(IsAtRest, m_GoldNum))
        {
            m_IsNeedAddCoinAnim = m_GoldNum < CoinsInMachine;       // the answer that would have told the amount was lost
            StartGoldChange(0);
        }
        EndWinDisplay();
        WaitForFreeSpin();
        WaitForAutoSpin();
        HoldMusic();
        OfferTips();
    }
}
