using Game.Classic.PostSpin;
using Game.Features;
using Game.Framework.Engine.PlayData;
using Game.Framework.Engine.Views;
using Game.Framework.Reels.Actions;
using Game.MiniGames;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Framework.Engine.Bridge;

/// <summary>
/// Here: what follows a spin, in three stages. The first step of a stage that is due begins, and the chain waits; when it ends, it sends
/// <see cref="SpinEndRuleCheckAgain"/> with the seconds to wait, and the stage is gone through from the top again. Each step takes back
/// what made it due. After the last stage the next spin is allowed.
/// </summary>
public partial class NewSlotBridgeCtrl
{
    protected override string Next => nameof(CloseAlertAndCheckNext);

    protected override HashSet<string> Done { get; } = [];

    Step[][]? m_stages;

    /// <summary>The stage under way; after the last one all is done.</summary>
    int m_stage;

    /// <summary>The reels turn.</summary>
    bool m_isSpinning;

    /// <summary>The next pass begins anew, as after a spin.</summary>
    bool m_restart;

    /// <summary>The next spin is allowed.</summary>
    bool _hadSendCanSpin;

    /// <summary>Free spins are announced, and their popup allows the next spin.</summary>
    bool _showingFreespinStartEft;

    long winNum;
    bool _canSkip;

    Step[][] Stages => m_stages ??= [ReelSteps, WinSteps, NewsSteps];

    /// <summary>The first stage: what happens on the reels.</summary>
    Step[] ReelSteps =>
    [
        Turn(AfterSpin.BingoReward),
        Turn(AfterSpin.FinalReward),
        new("RespinPick", () => Result?.Play<PlayType157Parse>() is { pickInfo.Length: > 0 }, () => Open(RiduvovIzuzede2_RespinPressPick)),
        Once("MiniGame", () => View.HasTurn(AfterSpin.BoxCollect), OpenBoxCollect),
        new("VuderEzar_task", () => !HasShowVuderEzar && Phone.spinId == "5", OpenTripTasks, IsShort: true),
        Turn(AfterSpin.HighWilds),
        Turn(AfterSpin.DoubledCoin),
        Flow(DB.m_GameFlow.CheckGameFlow1),
        new("SurpriseJackpot", () => Machine.SurpriseJackpotBonus != 0, () => Open(SurpriseJackPotBonus), IsShort: true),
        Turn(AfterSpin.FallingWilds),
        Once("Jackpot", () => View.IsNeedHandlerInBridgeFlow_EventType_One && Ctrl.CheckJackPot(), PlayJackpot),
        new("PlayTypes1", () => View.IsNeedHandlerInBridgeFlow_EventType_One, () => Run(View.HandlerInBridgeFlow_EventType_One), IsShort: true),
        Turn(AfterSpin.BigMultiplier),
        Turn(AfterSpin.ChangedWilds),
        Turn(AfterSpin.FlyingWilds),
        new("ActionGroup", () => ActionGroup.Instance.OrNull() is { NeedPlayActionGroup: true }, () => Run(ActionGroup.Instance!.PlayActionGroup)),
        Turn(AfterSpin.CollectedWilds),
        Once("Lines", Ctrl.CheckWinLine, () => Run(Ctrl.PlayWinLineAmi) && GoOn(0), isShort: true),
        Once("Symbols", Ctrl.CheckWinAnim, PlayWinAnim, isShort: true),
        Once("EnterFreeSpins", () => FreeSpins.IsEnterFreespin, () => GoOn(1.2f)),
    ];

    /// <summary>The win.</summary>
    Step[] WinSteps =>
    [
        new("FiveInARow", () => Slots.V_IsMaxIconShow_Static, () => Slots.TakeFiveOfAKind() && Open(FiveInARow)),
        Turn(AfterSpin.LateCoins),
        Once("Account", () => Model.GetWin() != 0 && ShowFreeSpin.Exists(), Account, isShort: true),
        new("AddMoney", () => NeedAddMoney != 0, AddMoney, IsShort: true),
        Once("BigWin", () => WinTier.BigWin(winNum) > 0, OpenBigWin),
        Flow(DB.m_GameFlow.CheckGameFlow2),
        new("PlayTypes2", () => View.IsNeedHandlerInBridgeFlow_EventType_Two, () => Run(View.HandlerInBridgeFlow_EventType_Two), IsShort: true),
    ];

    /// <summary>The reels have stopped.</summary>
    public void BroadcastSpinEnd()
    {
        m_isSpinning = false;
        Send(SpinEnd);
        CheckAndCancleDelayCallLs();
        InitAllCheck();
        _canSkip = CanSkipCheck();
        NextPass();
    }

    void TimerSpinEndRuleCheck()
    {
        m_isSpinning = false;
        if (m_restart)
            InitAllCheck();
        m_restart = false;
        NextPass();
    }

    void InitAllCheck()
    {
        Done.Clear();
        m_stage = 0;
        _showingFreespinStartEft = _hadSendCanSpin = _canSkip = false;
        DB.m_GameFlow.CheckReset();
        Shop.HasPayAmazingCards = false;
        jackpotWin = 0;
        Slots.V_LastWin = 0;
        Model.EM_WinRewardAudioStyle = EM_WinRewardAudioStyle.none;
        (View as PlayTypeBaseView)?.WantTurns();
        winNum = Model.GetWin();
    }

    void NextPass()
    {
        if (DB.V_IfChangeing)
        {
            m_waits.After(0.1f, NextPass);      // the player leaves, and is told when he comes back; or he just arrives
            return;
        }
        while (m_stage < Stages.Length)
        {
            if (StartNext(Stages[m_stage]))
                return;
            if (++m_stage == Stages.Length)
                EndChain();
        }
        m_waits.After(Ctrl.New_BridgeFlowComplete(), AllowNextSpin);
    }

    static void EndChain()
    {
        Ctrl.ResetToFreespinPre();
        if (FreeSpins.IsOuterFreespin || Respins.IsOutterRespin || Machine.FreeTime == 0 && !Respins.CanRespin)
            Send(BackHomeClickState, "true");
    }

    void AllowNextSpin()
    {
        if (!_showingFreespinStartEft && !m_isSpinning)
            SendCanSpinEvent(false);
    }

    public void SendCanSpinEvent(bool ignoreCheck)
    {
        if (!ignoreCheck && !CheckIfCanSendCanSpinEvent())
            return;
        _hadSendCanSpin = true;
        Send(CanSpin3);
    }

    /// <summary>All stages are through, and no game waits to be played.</summary>
    public bool CheckIfCanSendCanSpinEvent() =>
        MiniGameMamager.Instance is not { haveMiniGame: true, isPlayend: false } && m_stage == Stages.Length;

    public void CheckAndCancleDelayCallLs() => TimerUtil.Instance.CancelTimer(TimerSpinEndRuleCheck);

    /// <summary>A popup was closed.</summary>
    public void CloseAlertAndCheckNext() => GoOn(0.01f);

    static bool GoOn(float seconds)
    {
        Send(SpinEndRuleCheckAgain, seconds.ToString());
        return true;
    }

    static bool Run(Action start)
    {
        start();
        return true;
    }

    /// <summary>A play type or the view shows something of its own, and goes on with the chain itself.</summary>
    static Step Turn(AfterSpin moment) => new(moment.ToString(), () => View.HasTurn(moment), () => View.TakeTurn(moment) != null);
}
