using System.Globalization;
using Game.Classic.Console;
using Game.Classic.PostSpin;
using Game.Features;
using Game.Framework.Engine.Views;
using Game.Framework.Reels.Results;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Framework.Engine.Bridge;

/// <summary>
/// Joins a machine of the configurable framework to the rest of the game: takes the console's wish to spin, lets the data objects read
/// the answer, and leads through all that follows a spin.
/// </summary>
public partial class NewSlotBridgeCtrl : SpinChain
{
    readonly Waits m_waits = new();

    public GameConsole_pre? MyGameConsole { get; private set; }

    /// <summary>The counter of the free spins; null while the machine is being entered.</summary>
    ShowFreeSpin_pre? ShowFreeSpin;

    Clip? m_AudioFreeSpinAfterStart, m_AudioFreeSpinAfterEnd;

    /// <summary>Null, or destroyed, outside such a machine.</summary>
    public static NewSlotBridgeCtrl? Instance { get; private set; }

    static NewSlotModel Model => NewSlotModel.Instance;
    static SpinResultData? Result => NewSlotModel.Instance.spinResult;
    static NewSlotCtrl Ctrl => NewSlotCtrl.Instance!;
    static NewSlotBaseView View => NewSlotCtrl.Instance!.newSlotView;
    static FreespinManager FreeSpins => FreespinManager.Instance;
    static RespinManager Respins => RespinManager.Instance;

    static bool Has(PlayTypeImplement playType) => Ctrl.GetPlayType(playType) != null;

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        Hear(StartSpin, SlotFramework_Spin_1, SpinEndRuleCheckAgain, StepWinBonusEvent, EM_GAMEEVENT.DoSkip, FreeSpinStartEftOver);
        BroadcastSpinEnd(); // something may be left from the last visit
        ShowFreeSpin = World.Find<ShowFreeSpin_pre>("FreeSpinNum");
        MyGameConsole = World.Find<GameConsole_pre>("GameConsole");
        m_AudioFreeSpinAfterStart = Files.Package?.Clip("AudioFreeSpinAfterStart");
        m_AudioFreeSpinAfterEnd = Files.Package?.Clip("AudioFreeSpinAfterEnd");
        Send(slotsResultOk3, "init");
    }

    protected override void OnDestroy()
    {
        m_waits.End();
        base.OnDestroy();
        if (Instance == this)
            Instance = null;
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case StartSpin:
                CheckAndCancleDelayCallLs();
                (View as NewSlotView)?.PlayLineTimerCancel();       // the reels begin later, and the console has cleared its text
                m_isSpinning = true;
                break;
            case SlotFramework_Spin_1:
                StepWinBonus();
                Ctrl.NoticeStartSpin();
                break;
            case SpinEndRuleCheckAgain when float.TryParse(Parameter1, CultureInfo.InvariantCulture, out float seconds):
                m_restart = bool.TryParse(Parameter2, out bool restart) && restart;
                if (m_restart || !m_isSpinning)     // else a popup of the last spin closes late
                    m_waits.After(seconds, TimerSpinEndRuleCheck);
                break;
            case StepWinBonusEvent:
                StepWinBonus();
                break;
            case EM_GAMEEVENT.DoSkip:
                Skip();
                break;
            case FreeSpinStartEftOver:
                _showingFreespinStartEft = false;
                SendCanSpinEvent(false);
                break;
        }
    }
}
