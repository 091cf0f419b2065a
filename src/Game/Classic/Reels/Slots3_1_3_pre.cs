namespace Game.Classic.Reels;

/// <summary>
/// The older panel on machines whose server doesn't name the reels of suspense: it counts what has landed and finds out itself. No
/// machine uses it now.
/// </summary>
[Unused("an older form of the reels")]
public partial class Slots3_1_3_pre : Slots_5_4Pre
{
    /// <summary>Reels that were held up once more after they were full, in this series of respins.</summary>
    readonly HashSet<int> m_RespinRow = [];

    public override void RowInEnd(int reel)
    {
        if (reel == 2 && SendsClone(reel) && HasFiveSound)
        {
            m_ifStartBounsScatterEvent = false;
            if (m_done.Contains(Once.ScatterLight))
                DestroyAll(ScatterspeedUpList);
        }
        base.RowInEnd(reel);
    }

    protected override void StopRollRow()
    {
        int reel = m_RecvCount;
        if (reel >= RowCount)
        {
            bool asked = m_IfSpinStop;
            EndClones();
            m_IfSpinStop = false;
            if (!asked && HasSuspense)
                CheckLastReel();
            return;
        }
        if (m_IfSpinStop)
        {
            StopRowRun(reel, StopKind.Player);
            return;
        }
        PrepareClone(reel);
        if (reel > 0 && HasSuspense)
        {
            EveryRowBonusScatterCount(reel - 1);
            Weigh(reel);
        }
        if (RespinRuns && reel > 0)
            StopInRespin(reel);
        else
            StopRowRun(reel, StopKind.Result, delay: reel > 1 && m_ifStartBounsScatterEvent && !RespinRuns && HasFeatureSymbol(reel));
    }

    bool HasFeatureSymbol(int reel) => m_bonusList.ElementAtOrDefault(reel) > 0 || m_scatterList.ElementAtOrDefault(reel) > 0;

    /// <summary>A reel that can still fill up is held up each time, a full one once more.</summary>
    void StopInRespin(int reel)
    {
        if (reel == 1 && Slots.V_RespinNum == 2)
        {
            PlayRespinSound();
            m_RespinRow.Clear();
        }
        bool full = Enumerable.Range(3 * reel, 3).All(cell => Slots.F_GetIconIntByIndex(cell) is 8 or 9 or WildSymbol);
        if (full && !m_RespinRow.Add(reel))
        {
            StopRowRun(reel, StopKind.Result);
            return;
        }
        StopRowRun(reel, StopKind.Delayed);
        CreateFreeSpinAniObj(reel, scatter: true);
    }

    protected override void EndSuspense()
    {
        if (!HasSuspense)
            return;
        m_fiveSoundPlayed = false;
        m_bounsGOing = m_scatterGOing = m_scatterNumGOing = 0;
        if (HasSuspenseArt && !KeepsLights)
            F_DesSpeedUpAnim();
    }

    protected override void initScatterBonusCount()
    {
        m_done.Clear();
        base.initScatterBonusCount();
    }
}
