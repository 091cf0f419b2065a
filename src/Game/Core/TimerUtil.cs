namespace Game.Core;

/// <summary>One-shot timers that outlive scenes. A callback (same object, same method) has at most one: starting another cancels the first.</summary>
public class TimerUtil : Singleton<TimerUtil>
{
    public delegate void TimerComplete();

    const int FirstIndex = -99999999;

    /// <summary>Sums of frame steps miss a time written in decimals by about this much.</summary>
    const float Tolerance = 0.0001f;

    readonly Dictionary<int, TimerComplete> callBacks = [];
    readonly Dictionary<int, float> leftTime = [];
    int timerIndex = FirstIndex;

    public void Init()
    {
        timerIndex = FirstIndex;
        callBacks.Clear();
        leftTime.Clear();
    }

    /// <summary>Calls back at the end of a frame, or at once when the time isn't above one frame.</summary>
    /// <param name="cancleIndex">Another timer to cancel, -1 for none.</param>
    /// <returns>The timer's number, for <see cref="CancelTimer(int)"/>.</returns>
    public int StartTimer(float time, TimerComplete callBack, int cancleIndex = -1)
    {
        StopTimer(callBack, cancleIndex);
        int index = timerIndex++;
        callBacks[index] = callBack;
        leftTime[index] = time;
        StartRoutine(CountDown(index));
        return index;
    }

    IEnumerator<Wait> CountDown(int index)
    {
        while (leftTime.TryGetValue(index, out float left))
        {
            left -= Engine.World.Delta;
            leftTime[index] = left;
            if (left > Tolerance)
            {
                yield return Wait.FrameEnd;
                continue;
            }
            try
            {
                callBacks[index]();
            }
            finally
            {
                CancelTimer(index);
            }
        }
    }

    public void StopTimer(TimerComplete callBack, int cancleIndex = -1)
    {
        CancelTimer(callBack);
        CancleTargetFunc(cancleIndex);
    }

    public void CancleTargetFunc(int cancleIndex)
    {
        if (cancleIndex != -1)
            CancelTimer(cancleIndex);
    }

    public void CancelTimer(int index)
    {
        callBacks.Remove(index);
        leftTime.Remove(index);
    }

    public void CancelTimer(TimerComplete callBack)
    {
        if (CheckExist(callBack, out int index))
            CancelTimer(index);
    }

    public bool CheckExist(TimerComplete callBack, out int oldIndex)
    {
        foreach ((int index, TimerComplete pending) in callBacks)
            if (pending == callBack)
            {
                oldIndex = index;
                return true;
            }
        oldIndex = -1;
        return false;
    }

    public bool CheckExist(int index) => callBacks.ContainsKey(index);

    public void UpdateTimerTime(int timerIndex, float time)
    {
        if (leftTime.ContainsKey(timerIndex))
            leftTime[timerIndex] = time;
    }
}
