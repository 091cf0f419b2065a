using Game.Features;
using Game.Framework.Engine.Bridge;
using Game.Framework.Reels;
using Game.Framework.Reels.Actions;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.Views;

/// <summary>Here: the way of a spin, from the first column that rolls to the last one that stands.</summary>
public partial class NewSlotBaseView
{
    /// <summary>Seconds between two columns that stop, usually and in fast mode.</summary>
    const float UsualGap = 0.5f, FastGap = 0.25f;

    /// <summary>The same for now: some shows need longer between two columns, and get it in fast mode, too.</summary>
    public float defaultColStopInternal = UsualGap;

    /// <summary>Seconds that the reels turn at least before the first one may stop: an answer that comes at once would leave nothing to see.</summary>
    const float ShortestRoll = 0.6f;

    /// <summary>Columns that are lit up, as they are to be watched.</summary>
    public readonly List<int> curLightColIndex = [];

    /// <summary>Seconds after the last landing, for its animation.</summary>
    protected float endCallDelay;

    /// <summary>Timers of the columns that will stop, by column.</summary>
    readonly Dictionary<int, int> colStopTimerIndexs = [];

    /// <summary>The player has asked the reels to stop: nothing holds them any longer.</summary>
    public bool IsHurried { get; private set; }

    bool _isRolling;
    bool _isOneByOneStop;
    RollStopAnchor _stopAnchor;
    RollStopEffect _stopEffect;
    Action<int>? _onePreStopCall, _oneStopCall;
    Action? _allStopCall;
    int _rollEndCount;
    double m_rollStart;

    /// <summary>Calls back as soon as the play types are ready for the spin.</summary>
    public void StartSpinFlow(Action callBack) => After(StartPreCall(), () => callBack());

    public void DoStartSpin(StartSpinParam param)
    {
        winRate = 0;
        StartRoll(param.isOneByOneStart, param.isOneByOneStop, param.stopAnchor, param.stopEffect);
    }

    public void StartRoll(bool isOneByOneStart, bool isOneByOneStop, RollStopAnchor stopAnchor, RollStopEffect stopEffect)
    {
        DropLastEnd();
        _isRolling = true;
        m_rollStart = World.Now;
        (_isOneByOneStop, _stopAnchor, _stopEffect) = (isOneByOneStop, stopAnchor, stopEffect);
        StartReset();
        float seconds = 0;
        for (int i = 0; i < slotColumns.Count; i++)
        {
            if (Model.CheckInUnRollCols(i))
                continue;
            After(seconds, slotColumns[i].StartRoll);
            if (isOneByOneStart)
                seconds += 0.6f;
        }
        if (specialColumn.Exists())
            After(seconds, specialColumn.StartRoll);
        NewSlotCtrl.PlaySound(World.Random.Next(2) == 0 ? "spinbg1" : "spinbg2");
    }

    /// <summary>After a lost reply the next spin may begin before the reels have told their end.</summary>
    void DropLastEnd()
    {
        TimerUtil.Instance.CancelTimer(DoStopRoll);
        foreach (int column in colStopTimerIndexs.Keys)
            CancelColStopTimer(column);
        TimerUtil.Instance.CancelTimer(SpeakBeforeEnd);
        TimerUtil.Instance.CancelTimer(EndRoll);
        TimerUtil.Instance.CancelTimer(AllStopCallBack);
    }

    public void ShowSpinResult()
    {
        winRate = Model.GetWinRate();
        After(ShowResultPre(), DoStopRoll);
    }

    public virtual void DoStopRoll() => StopRoll(_stopAnchor, _stopEffect, _isOneByOneStop, OnePreStopCallBack, OnColumnStop, OnAllStop);

    void OnColumnStop(int colIndex)
    {
        OneStopCallBack(colIndex);
        OneStopSystemCallBack(colIndex);
    }

    void OnAllStop() => After(AllStopPreCallBack(), AllStopCallBack);

    public void StopRoll(RollStopAnchor stopAnchor, RollStopEffect stopEffect, bool isOneByOneStop,
        Action<int> onePreStop, Action<int> oneStop, Action allStop)
    {
        if (!_isRolling)
            return;
        (_onePreStopCall, _oneStopCall, _allStopCall) = (onePreStop, oneStop, allStop);
        _rollEndCount = 0;
        float seconds = Global.IsFast ? 0 : MathF.Max(0, (float)(m_rollStart + ShortestRoll - World.Now));
        float gap = Global.IsFast && defaultColStopInternal <= UsualGap ? FastGap : defaultColStopInternal;
        for (int i = 0; i < slotColumns.Count; i++)
        {
            if (Model.CheckInUnRollCols(i))
            {
                ShowStillColumn(i);
                continue;
            }
            StopColumnAfter(seconds, slotColumns[i], i);
            if (isOneByOneStop && Result is { } result)
                seconds += result.ColSpeedUpCheck2(i + 1) ? Model.defaultColSpeedUpInternal : gap;
        }
        if (specialColumn.Exists())
            StopColumnAfter(seconds + 1, specialColumn, specialColumn.myColIndex);
        _isRolling = false;

        void StopColumnAfter(float wait, SlotColumn column, int index) => colStopTimerIndexs[index] = After(wait, () =>
        {
            ColumnStartStopCallBack(index);
            column.StopRoll(stopAnchor, stopEffect, ColumnRollEndCallBack, ColumnRollEndPreCallBack);
        });
    }

    void ShowStillColumn(int index)
    {
        ColumnStartStopCallBack(index);
        ColumnRollEndPreCallBack(index);
        slotColumns[index].SetStopResult(false);
        ColumnRollEndCallBack(index);
    }

    public void ColumnRollEndPreCallBack(int colIndex) => _onePreStopCall?.Invoke(colIndex);

    public void ColumnRollEndCallBack(int colIndex)
    {
        _rollEndCount++;
        _oneStopCall?.Invoke(colIndex);
        if (_rollEndCount != slotColumns.Count)
            return;
        NewSlotBridgeCtrl.Instance.OrNull()?.MyGameConsole.OrNull()?.EndStop();
        After(endCallDelay, SpeakBeforeEnd);
    }

    void SpeakBeforeEnd() => After(CheckBeforeVoice(), EndRoll);

    void EndRoll()
    {
        Action? end = _allStopCall;
        (_oneStopCall, _allStopCall) = (null, null);
        end?.Invoke();
    }

    /// <summary>The player doesn't want to wait.</summary>
    public void QuickStop()
    {
        for (int i = 0; i < slotColumns.Count; i++)
            UpdateColStopTimer(i, 0.1f * i);
        IsHurried = true;
    }

    /// <summary>Lets a column stop sooner or later than planned, unless it stops already.</summary>
    public void UpdateColStopTimer(int colIndex, float seconds)
    {
        if (!IsHurried && colStopTimerIndexs.TryGetValue(colIndex, out int timer))
            TimerUtil.Instance.UpdateTimerTime(timer, seconds);
    }

    public void CancelColStopTimer(int colIndex)
    {
        if (colStopTimerIndexs.TryGetValue(colIndex, out int timer))
            TimerUtil.Instance.CancelTimer(timer);
    }

    public void AllStopCallBack()
    {
        NewSlotCtrl.StopSpinSound();
        NewSlotCtrl.CleanSounds();
        EffectView.Instance.OrNull()?.Reset();
        ShowLightEft();
        NewSlotCtrl.Instance!.FreeSpinStateReset();
        AllStopCallBackExtend();
    }

    /// <summary>The larger the win, the brighter.</summary>
    public void ShowLightEft()
    {
        if (winRate > 0)
            EffectView.Instance.OrNull()?.ShowRewordRateEft(winRate <= 5 ? 5 : winRate <= 10 ? 10 : 15);
    }

    public void StartReset()
    {
        UpdateGrigPos();
        ActionGroup.Instance.OrNull()?.Reset();
        EffectView.Instance.OrNull()?.Reset();
        Model.Reset();
        SimpleStartReset();
    }

    /// <summary>Forgets the last spin, for a play type that starts its reels itself.</summary>
    public void SimpleStartReset()
    {
        curLightColIndex.Clear();
        colStopTimerIndexs.Clear();
        IsHurried = false;
        ResetIcons();
        StartResetExtendCallBack();
        endCallDelay = 0;
    }

    public void ResetIcons()
    {
        foreach (SlotIcon icon in needResetIcons)
            if (icon.Exists())
                icon.Reset();
        needResetIcons.Clear();
    }

    public void AddToResetList(SlotIcon icon) => needResetIcons.Add(icon);

    public void UpdateGrigPos()
    {
        foreach (SlotColumn column in slotColumns)
            column.UpdateGridPos();
    }

    /// <summary>After free spins or respins: shows again what had won them.</summary>
    public void ResetToFreespinPreView()
    {
        StartReset();
        Model.ResetSpinResult();
        foreach (SlotColumn column in slotColumns)
        {
            column.CleanView();
            column.SetStopResult(false);
        }
        specialColumn.OrNull()?.SetStopResult(false);

        NewSlotCtrl ctrl = NewSlotCtrl.Instance!;
        if (ctrl.CheckWinLine())
            ctrl.PlayWinLineAmi();
        if (ctrl.CheckWinAnim())
            ctrl.PlayWinAnim();
        ctrl.IsResetToPreView = false;
        if (FreespinManager.Instance.IsOuterFreespin)
            Model.CleanFreeSpinTriggerResult();
        if (RespinManager.Instance.IsOutterRespin)
            Model.CleanSpinTriggerResult();
        ResetToFreespinPreViewCallBack();
    }
}
