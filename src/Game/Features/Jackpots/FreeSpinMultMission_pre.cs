namespace Game.Features.Jackpots;

/// <summary>
/// A small wheel beside the reels that turns with them and may stop at a jackpot. Too low a bet locks it, and so do spins that cost nothing.
/// </summary>
public class FreeSpinMultMission_pre : MachineBar
{
    /// <summary>By the server's codes -1 to -4: what the wheel is told.</summary>
    static readonly string[] s_jackpots = ["min", "minor", "major", "grand"];

    static readonly string[] s_blanks = ["no1", "no2", "no3"];

    /// <summary>Turns on "zhuandong"; the other flags tell where it stops.</summary>
    public StateAnimation TurntableAnimator = null!;

    public Node? LockObj, jiasu, EffFather;
    public Label? MiniValue, MinorValue, MajorValue, GrandValue;

    /// <summary>What takes the wheel's place when it has won, from the smallest jackpot up.</summary>
    public List<Template> jackpotEff = [];

    JackpotLabels m_jackpots = null!;
    Node? m_effect;
    bool m_isTurning, m_isStopping, m_hasStopped;

    static bool IsLocked => Slots.m_selMult < Machine.JackpotLockBase || InFreeSpins || Slots.V_RespinNum > 0;

    public void InitScr(Node father)
    {
        m_jackpots = new((JackpotTier.Mini, MiniValue), (JackpotTier.Minor, MinorValue), (JackpotTier.Major, MajorValue), (JackpotTier.Grand, GrandValue));
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.FreeSpinMultMissionJiasu);
        Hear(JackpotLabels.Changes);
        m_jackpots.Refresh();
        ShowLock();
    }

    void ShowLock() => LockObj?.SetActive(IsLocked);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                Start();
                break;
            case EM_GAMEEVENT.SpinEnd:
                Stop();
                break;
            case EM_GAMEEVENT.FreeSpinMultMissionJiasu:
                jiasu?.SetActive(true);
                TurntableAnimator.Speed = 1.5f;
                break;
            default:
                m_jackpots.Refresh();
                if (EventId == EM_GAMEEVENT.slotsInfoChange && !Global.IsSpinRolling)       // else it may tell what the reels have yet to win
                    ShowLock();
                break;
        }
    }

    void Start()
    {
        Hurry(JiasuReset);
        if (m_effect.Exists())
        {
            TurntableAnimator.Node.SetActive(true);
            m_effect.Destroy();
        }
        ShowLock();
        m_isTurning = !IsLocked;
        if (!m_isTurning)
            return;
        foreach (string flag in (string[])[.. s_blanks, .. s_jackpots])
            TurntableAnimator.SetFlag(flag, false);
        TurntableAnimator.SetFlag("zhuandong", true);
    }

    void Stop()
    {
        TurntableAnimator.SetFlag("zhuandong", false);
        if (!m_isTurning)
        {
            ShowLock();
            return;
        }
        TurntableAnimator.SetFlag(s_jackpots.ElementAtOrDefault(-Machine.FreeSpinMultMission - 1) ?? s_blanks[World.Random.Next(3)], true);
        Invoke(nameof(JiasuReset), 1);
        Invoke(nameof(LateSpining), 0.2f);
    }

    void LateSpining() => m_isStopping = true;

    protected override void OnFrame()
    {
        m_jackpots.Step();
        if (!m_isStopping || TurntableAnimator.NormalizedTime < 0.9f)
            return;
        m_isStopping = false;
        if (m_hasStopped)
            MachineArt.Play("FreeSpinMultStop");
        m_hasStopped = true;
    }

    /// <summary>The wheel stands; what it has won is shown in its place.</summary>
    void JiasuReset()
    {
        if (jackpotEff.ElementAtOrDefault(-Machine.FreeSpinMultMission - 1)?.Create(EffFather ?? Node) is { } effect)
        {
            m_effect = effect;
            TurntableAnimator.Node.SetActive(false);
            Audio.AsTune(MachineArt.Play("JackpotSpinWin"));
        }
        Machine.FreeSpinMultMission = 0;
        TurntableAnimator.Speed = 1.3f;
        jiasu?.SetActive(false);
    }
}
