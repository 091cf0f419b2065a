using Game.Framework.Engine;

namespace Game.Features;

/// <summary>Where the last result stands in a run of free spins on the configurable framework. During respins it stands nowhere.</summary>
public class FreespinManager : SingletonSimple<FreespinManager>
{
    /// <summary>The result has won the run.</summary>
    public bool IsEnterFreespin { get; set; }

    public bool IsInFreespin { get; set; }

    /// <summary>The result is the run's last.</summary>
    public bool IsOuterFreespin { get; set; }

    /// <summary>The run was won in an earlier visit or by a respin: the next result is that of its first spin.</summary>
    bool m_hasWaited;

    /// <summary>False while respins run: the counter of free spins stands still.</summary>
    public bool CanUpdateFreespinTime = true;

    static int Total => NewSlotCtrl.FreeSpinTotalTime;
    static int Current => NewSlotCtrl.FreeSpinCurTime;
    static int Left => NewSlotCtrl.FreeSpinLeftTime;

    static bool IsRunning => Total >= 1 && Current >= 1 && Current <= Total;

    /// <summary>Another free spin follows.</summary>
    public bool HaveNextFreeSpin => Left > 0 && Total > 0 && Current < Total;

    /// <summary>To be called at the entry of a machine, perhaps in the middle of a run.</summary>
    public void FreeSpinStateInit()
    {
        (IsEnterFreespin, IsInFreespin, IsOuterFreespin) = (false, IsRunning, false);
        m_hasWaited = Total >= 1 && Current == 0;
    }

    /// <summary>Takes over how the free spins stand; to be called after every reply.</summary>
    public void UpdateFreeSpinState()
    {
        NewSlotModel model = NewSlotModel.Instance;
        bool isEntered = IsEnterFreespin || m_hasWaited;
        m_hasWaited = false;
        if (RespinManager.Instance.IsEnterRespin || RespinManager.Instance.IsInRespin)
        {
            IsEnterFreespin = IsInFreespin = IsOuterFreespin = false;
            m_hasWaited = Total >= 1 && Left == Total;
        }
        else if (Total >= 1 && Left == Total && !isEntered)
        {
            (IsEnterFreespin, IsInFreespin, IsOuterFreespin) = (true, false, false);
            model.RecordFreeSpinTriggerResult();
        }
        else
        {
            (IsEnterFreespin, IsInFreespin, IsOuterFreespin) =
                (false, IsRunning, Left == 1 && Current == Total && IsInFreespin && !IsOuterFreespin);
            if (IsInFreespin && model.freeSpinTriggerResult is null)
                model.RecordFreeSpinTriggerResult();
        }
        PrintFreespinState();
    }

    public void CheckAndUpdateState() =>
        CanUpdateFreespinTime = !RespinManager.Instance.IsInRespin || RespinManager.Instance.IsOutterRespin;

    public void PrintFreespinState() =>
        Log.Info($"free spins: enter {IsEnterFreespin}, in {IsInFreespin}, last {IsOuterFreespin}");
}
