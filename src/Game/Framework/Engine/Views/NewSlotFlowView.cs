using Game.Features;
using Game.Framework.Engine.Bridge;

namespace Game.Framework.Engine.Views;

/// <summary>
/// Cuts every hook of a spin into the steps Start, Middle and Final. A step returns the seconds until the next one, so that a feature
/// holds the spin just as long as its animation takes, without knowing what else the machine does.
/// </summary>
public abstract class NewSlotFlowView : NewSlotCfgView
{
    /// <summary>Symbols lose their grey when the next spin starts.</summary>
    public bool autoResetGray = true;

    readonly Pipeline m_setUp, m_reset, m_allStop, m_complete;

    protected NewSlotFlowView()
    {
        m_setUp = Steps(InitExtendStart, InitExtendMiddle, InitExtendFinal, () =>
        {
            InitExtendSystem();
            InitExtendSystem_More();
            return 0;
        });
        m_reset = Steps(StartResetExtendCallBackStart, StartResetExtendCallBackMiddle, StartResetExtendCallBackFinal, StartResetExtendCallBackDestroy);
        m_allStop = Steps(AllStopCallBackExtendStart, AllStopCallBackExtendMiddle, AllStopCallBackExtendFinal, AllStopCallBackExtendSystem,
            AllStopCallBackExtendDestroy);
        m_complete = Steps(New_BridgeFlowComplete_Start, New_BridgeFlowComplete_Middle, New_BridgeFlowComplete_Final, () =>
        {
            New_BridgeFlowComplete_System();
            return 0;
        });
    }

    public override void InitExtend() => m_setUp.Start();

    public virtual float InitExtendStart() => 0;

    public virtual float InitExtendMiddle() => 0;

    public virtual float InitExtendFinal() => 0;

    /// <summary>Goes on with respins that were left.</summary>
    void InitExtendSystem()
    {
        if (!RespinManager.Instance.CanRespin)
            return;
        NewSlotCtrl.Notice_RespinStateChange(true);
        After(3, NewSlotCtrl.Notice_RespinStart);
    }

    public virtual void InitExtendSystem_More() { }

    public override void StartResetExtendCallBack() => m_reset.Start();

    public virtual float StartResetExtendCallBackStart() => 0;

    public virtual float StartResetExtendCallBackMiddle() => 0;

    public virtual float StartResetExtendCallBackFinal() => 0;

    public virtual float StartResetExtendCallBackDestroy()
    {
        PlayLineTimerCancel();
        if (autoResetGray)
            HideAllIconGray();
        return 0;
    }

    public override void ColumnStartStopCallBack(int colIndex) => PlayColStopSound(colIndex);

    public override void OnePreStopCallBack(int colIndex) => Steps(
        () => OnePreStopCallBack_Start(colIndex), () => OnePreStopCallBack_Middle(colIndex),
        () => OnePreStopCallBack_Final(colIndex), () => OnePreStopCallBack_System(colIndex)).Start();

    public virtual float OnePreStopCallBack_Start(int colIndex) => 0;

    public virtual float OnePreStopCallBack_Middle(int colIndex) => 0;

    public virtual float OnePreStopCallBack_Final(int colIndex) => 0;

    public virtual float OnePreStopCallBack_System(int colIndex) => 0;

    public override void OneStopCallBack(int colIndex) => Steps(
        () => OneStopCallBack_Start(colIndex), () => OneStopCallBack_Middle(colIndex),
        () => OneStopCallBack_Final(colIndex), () => OneStopCallBack_System(colIndex)).Start();

    public virtual float OneStopCallBack_Start(int colIndex) => 0;

    public virtual float OneStopCallBack_Middle(int colIndex) => 0;

    public virtual float OneStopCallBack_Final(int colIndex) => 0;

    public virtual float OneStopCallBack_System(int colIndex)
    {
        OneStopCallBack_Cfg(colIndex);
        return 0;
    }

    public override void OneStopSystemCallBack(int colIndex)
    {
        bool hasSpecial = false, hasLanded = false;
        if (IsMainSlot)
        {
            hasLanded = CheckScatterAppear(colIndex, true) | CheckBonusAppear(colIndex, true);
            hasSpecial = CheckIconAppear(colIndex, true);
        }
        if (hasSpecial && Model.playIconAppearSound)
            PlayColSpecialAppearSound(colIndex);
        if (colIndex == slotColumns.Count - 1)
        {
            if (hasLanded || hasSpecial)
                endCallDelay = 1;
            NewSlotCtrl.StopSpeedUpSound();
        }
        if (Result?.speedUpVoiceInfo?.GetColVioce(colIndex) is { Length: > 0 } voice)
            Audio.PlaySound(voice, needStopPreClip: false);     // the next column may already speed up
    }

    public override void AllStopCallBackExtend()
    {
        CleanBeforeAnim();
        if (RespinManager.Instance.IsEnterRespin)
        {
            Send(EM_GAMEEVENT.StopFreeSpinSound);
            Send(EM_GAMEEVENT.StopSpinSound);
        }
        m_allStop.Start();
    }

    public virtual float AllStopCallBackExtendStart() => 0;

    public virtual float AllStopCallBackExtendMiddle() => 0;

    public virtual float AllStopCallBackExtendFinal() => 0;

    /// <summary>Begins what follows a spin.</summary>
    float AllStopCallBackExtendSystem()
    {
        NewSlotBridgeCtrl.Instance.OrNull()?.BroadcastSpinEnd();
        return 0;
    }

    public virtual float AllStopCallBackExtendDestroy() => 0;

    public override float New_BridgeFlowComplete()
    {
        m_complete.Start();
        return 0;
    }

    public virtual float New_BridgeFlowComplete_Start() => 0;

    public virtual float New_BridgeFlowComplete_Middle() => 0;

    public virtual float New_BridgeFlowComplete_Final() => 0;

    public virtual void New_BridgeFlowComplete_System() { }
}
