using Game.Features.Respins;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>Spins that follow by themselves, with symbols held.</summary>
public partial class SlotsWinLineMgr
{
    /// <summary>Between the announcement of a series and its first spin.</summary>
    const float ReadyRespinlength = 3;

    /// <summary>The series under way hasn't been announced yet.</summary>
    bool fristRespinNew = true;

    /// <summary>Whose saved respins have been shown, but haven't begun: they stay due when another scene comes first.</summary>
    MissionDB.MissionInfo? m_dueRespins;

    static bool IsInLockedRespins => Machine.m_IfNewRespin && Machine.RespinSpinNumNow > 0;

    /// <summary>Shows the symbols that are held; after the last respin they go, and the chain goes on.</summary>
    bool PlayRespin()
    {
        bool isSaved = Take(ref Machine.IfRespin);
        if (isSaved)
            m_dueRespins = Machine;
        if (!isSaved)
        {
            Slots.TakeRespin();
            if (Slots.V_RespinNum == 0)
            {
                if (HasWin)
                    Send(StopWinSound);
                EndRespins();
                return false;
            }
        }
        return Play((target, end) => SlotsReward.F_PlayRespin(target, end, !isSaved), nameof(RespinEnd));
    }

    protected override void OnDestroy()
    {
        m_dueRespins?.IfRespin = true;
        base.OnDestroy();
    }

    public void RespinEnd()
    {
        if (!m_awaited.Contains(nameof(RespinEnd)))
            return;
        GoOnAfterWin();
        if (Slots.V_RespinNum == 0)
            EndRespins();
    }

    void EndRespins()
    {
        Slots.EndRespins();
        SlotsReward.CleanAllRespin();
    }

    /// <summary>The machine's bar runs the next respin of the series, or what the locked symbols hold is paid.</summary>
    bool PlayLockedRespin()
    {
        if (!IsInLockedRespins)
        {
            PayLockedSymbols();
            return true;
        }
        if (!Take(ref fristRespinNew))
            return Wake(ReSpinNewReset);
        Audio.PlaySound("ReadyRespin", needStopPreClip: false);
        foreach (Node prize in Machine.RespinLockPosList.Values.Where(prize => prize.Exists()))
            prize.Beat(ReadyRespinlength);
        return m_ControlMgr.m_EventMgr.IsHeard(ReSpinNewReset) && GoOnIn(ReadyRespinlength, nameof(LateReSpinNewReset));
    }

    void LateReSpinNewReset() => Send(ReSpinNewReset);

    void PayLockedSymbols()
    {
        Send(ReSpinNewBouns);
        FirstTimeInSpin(Cheer);
        WinNumFather?.Send("SetPlayEff");
        fristRespinNew = true;
        StartRoutine(CountLockedSymbols());
    }

    /// <summary>One after another flies into the win; a jackpot takes longer.</summary>
    IEnumerator<Wait> CountLockedSymbols()
    {
        const float TimeForEach = 1, TimeForJackpot = 3;
        yield return Wait.Seconds(TimeForEach);
        for (int cell = 0; cell < Slots.V_AllIconCount; cell++)
        {
            if (!Machine.RespinLockPosList.TryGetValue(cell, out Node? label) || !label.Exists())
                continue;
            float time = TimeForEach;
            if (label.Get<ReSpinIconLable_pre>() is { } prize)
            {
                prize.PlayBonusAnim(WinNumFather);
                if (Take(ref prize.JackpotIcon))
                    time = TimeForJackpot;
            }
            label.Destroy(time);
            yield return Wait.Seconds(time);
            Send(ChangeIconPicAlpha, cell.ToString(), World.Random.Next(1, 11).ToString());      // there is no symbol below the coin
        }
        Send(DelayCoinsAdd, "2");
        Invoke(nameof(RespinNewAnimOK), 2);
    }

    /// <summary>Also called by the bar, when a respin of the series is through.</summary>
    public void RespinNewAnimOK()
    {
        Machine.m_IfNewRespin = false;
        Machine.RespinBonus = 0;
        SpinEndShowWinRule();
    }

    /// <summary>What the machine shows when the locked symbols are paid; for animations that call it.</summary>
    public void CreatRespinBonusEff()
    {
        if (Files.LoadOldGamePre("Settlement")?.Create(Node) is not { } effect)
            return;
        effect.Destroy(3);
        if (m_RespinBonusSound != null)
            Audio.F_PlayNewAudioClip(m_RespinBonusSound);
    }
}
