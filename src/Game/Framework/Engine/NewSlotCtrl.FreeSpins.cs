namespace Game.Framework.Engine;

/// <summary>Here: the free spins, counted.</summary>
public partial class NewSlotCtrl
{
    bool isEnterFreeSpin, isEnterFreeSpin2, isOutterFreeSpin;

    /// <summary>All free spins of the run.</summary>
    public static int FreeSpinTotalTime => Slots.V_FreeSpinAll;

    /// <summary>The number of the free spin that is played, 1 in the first.</summary>
    public static int FreeSpinCurTime => FreeSpinTotalTime - Slots.V_FreeSpinNum;

    /// <summary>Free spins that are left, with the one being played.</summary>
    public static int FreeSpinLeftTime => FreeSpinTotalTime < 1 ? 0 : Slots.V_FreeSpinNum + 1;

    public static bool IsInFreeSpin => FreeSpinTotalTime >= 1 && FreeSpinCurTime >= 0 && FreeSpinCurTime <= FreeSpinTotalTime;

    public static bool IsLastFreeSpin => FreeSpinCurTime == FreeSpinTotalTime;

    public static bool IsLastFreeSpinPre_New => IsLastFreeSpin;

    public static bool IsLastFreeSpinPre => FreeSpinCurTime + 1 == FreeSpinTotalTime;

    /// <summary>The first free spin is played; true once.</summary>
    public bool IsEnterFreeSpin => Once(ref isEnterFreeSpin, FreeSpinCurTime == 1 && IsInFreeSpin);

    /// <summary>Like <see cref="IsEnterFreeSpin"/>, for a second reader.</summary>
    public bool IsEnterFreeSpin2 => Once(ref isEnterFreeSpin2, FreeSpinCurTime == 1 && IsInFreeSpin);

    /// <summary>After the free spins; true once after each spin.</summary>
    public bool IsOutterFreeSpin => Once(ref isOutterFreeSpin, !IsInFreeSpin);

    /// <summary>To be called when the reels have stopped.</summary>
    public void FreeSpinStateReset()
    {
        if (Slots.V_FreeSpinNum < 1)
            isEnterFreeSpin = isEnterFreeSpin2 = isOutterFreeSpin = false;
    }

    static bool Once(ref bool had, bool isNow) => isNow && FirstTime(ref had);
}
