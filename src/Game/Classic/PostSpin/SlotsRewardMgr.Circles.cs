/*
 * Sounds and stops the circling wilds of a spin, and keeps them where the machine locks them.
 * SoundCircles starts a loop for the first reel with a new circle; F_StartCircleWildStop runs
 * StopCircles, which ends in CircleAminCallBack to silence the loop and tell the caller.
 * CircleAminLockDic carries locked circles from spin to spin until ReleaseCircles finds locking
 * off.
 */
using Game.Classic.PostSpin.Overlays;
using Game.Classic.Reels;
using Game.Features;

namespace Game.Classic.PostSpin;

/// <summary>Wilds in turning circles, which the reels carry: they stop one after another, and may stay for the spins that follow.</summary>
public partial class SlotsRewardMgr
{
    const float CircleAminDelayTime = 0.3f;

    /// <summary>The circling wilds by their cell.</summary>
    readonly Dictionary<int, Node> CircleAminLockDic = [];

    bool WildCircleAudioisPlay;
    AudioSourceItem? m_Source, m_SourceStop;

    static IEnumerable<(int Cell, string Stop)> Circles =>
        (Slots.WildCircle ?? []).Select(entry => new Fields(entry, '_', "circle")).Select(circle => (circle.Int(0), circle[1]));

    /// <summary>They are heard from the first reel on that brings a new one.</summary>
    void SoundCircles(int reel)
    {
        // Cells count down each reel in threes: cell 7 is on reel 2, row 1. Held circles don't
        // start the loop.
        if (WildCircleAudioisPlay || !Circles.Any(circle => circle.Cell / 3 == reel && !CircleAminLockDic.ContainsKey(circle.Cell)))
            return;
        WildCircleAudioisPlay = true;
        Invoke(nameof(PlayCircleAminAudioSound), CircleAminDelayTime);
    }

    public void PlayCircleAminAudioSound()
    {
        // Stopped before the field is overwritten, or the old loop would play on with nothing here
        // to end it.
        m_SourceStop?.Stop();
        m_SourceStop = MachineArt.Play("CircleAminAudio", loop: true);
        m_SourceStop?.Volume = 0.5f;
    }

    public bool F_StartCircleWildStop(Node backObj, string backFun)
    {
        (m_CallBackObj, m_CallBackFun) = (backObj, backFun);
        StartRoutine(StopCircles());
        return true;
    }

    IEnumerator<Wait> StopCircles()
    {
        bool locks = Slots.V_IsNeedCircleWildLock;
        foreach ((int cell, string stop) in Circles)
        {
            bool isHeld = locks && CircleAminLockDic.ContainsKey(cell);
            // Held circles cost a frame, the others 0.3 seconds: two held and three new take about
            // 0.9.
            yield return isHeld ? Wait.Frame : Wait.Seconds(CircleAminDelayTime);
            // Only a circle about to be locked is taken off its reel; a held one is just stopped
            // there, without sound.
            if (World.Find($"Row_{cell / 3 + 1}")?.GetInChildren<Slots_RowPre>()?.FindCircle(cell % 3, takeAway: locks && !isHeld) is not { } circle)
                continue;
            circle.Get<WildCircle_pre>()?.StopCircleAnim(stop);
            if (isHeld)
                continue;
            if (locks)
                LockCircle(cell, circle);
            m_Source?.Stop();
            m_Source = Play("WildCircleStop");
        }
        // Reached with no circles too, so the caller, who was answered true, still gets its call.
        Invoke(nameof(CircleAminCallBack), m_EndDelayTime);
    }

    void LockCircle(int cell, Node circle)
    {
        // Under this node the circle no longer moves with its reel.
        circle.SetParent(Node, keepPlace: true);
        (circle.Scale, circle.Z) = (new(1.1f, 1.1f, 1), PlaceOf(cell).Z);      // before the cells' frames, as all overlays
        CircleAminLockDic[cell] = circle;
    }

    public void CircleAminCallBack()
    {
        m_SourceStop?.Stop();
        CallBack();
    }

    void ReleaseCircles()
    {
        // Lets the loop start again for the next new circle, even while older ones stay locked.
        WildCircleAudioisPlay = false;
        if (!Slots.V_IsNeedCircleWildLock)
            RemoveAll(CircleAminLockDic);
    }
}
