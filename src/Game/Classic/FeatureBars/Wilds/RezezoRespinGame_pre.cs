using Game.Classic.FeatureBars.Prizes;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Reels that are held as big wilds for respins, reels that expand into them, and the way into the machine's pick game.</summary>
public class RezezoRespinGame_pre : RespinGameBar
{
    const float ExpandTime = 3;

    static List<int> HeldReels => Numbers(Machine.RezezoRespinLockPos);

    protected override void Init()
    {
        On(EM_GAMEEVENT.StartSpin, OnStartSpin);
        On(EM_GAMEEVENT.RezezoReSpinTitle, () => ShowTitle(2));
        On(EM_GAMEEVENT.RezezoGamePlay,
            () => After(Slots.V_RewardStyle switch { EM_RewardStyle.SpecialReward => 2, EM_RewardStyle.goldAndSpecial => 3, _ => 1 },
            () => Popups.F_WaitForShowAlert(EM_AlertStyle.RezezoRespinGameBonus, 0.2f)));
        Machine.ExpandingRowArr = null;     // one from the last visit has been shown
        HoldOrRelease();
    }

    /// <summary>The marks keep to the reels, whose size other bars may change.</summary>
    protected override void OnStart() => jihuo.Node.SetParent(ReelArea);

    /// <summary>The chain calls this when reels have expanded.</summary>
    public void OpenLongIcon()
    {
        Slots.ExpandingRowListNext = [.. Machine.ExpandingRowArr ?? []];
        Play("ExpendClip");
        HoldOrRelease();
        After(ExpandTime, End);
    }

    protected override void Forget() => Slots.ExpandingRowListNext.Clear();

    void HoldOrRelease()
    {
        if (Machine.RezezoRespinLockPos != null && (Machine.HasRezezoRespin || Machine.ExpandingRowArr != null))
            foreach (int reel in HeldReels)
            {
                Rewards.CreateLockBigWild(reel);
                Machine.runRowName.Add($"Row_{reel + 1}");
            }
        else if (!Machine.HasRezezoRespin)
        {
            Send(EM_GAMEEVENT.RezezoReSpinEnd);
            Release();
        }
    }

    void Release()
    {
        for (int reel = 0; reel < ReelCount; reel++)
            Rewards.DestoryLockBigWild(reel);
        Machine.RezezoRespinLockPos = null;
        Machine.runRowName.Clear();
    }

    void OnStartSpin()
    {
        if (Machine is { ExpandingRowArr: not null, HasRezezoRespin: true })
            return;
        Forget();
        if (Machine.ExpandingRowArr != null)
            Release();
        else
        {
            HoldOrRelease();
            After(1, () => jihuo.LightFirst(0));
        }
    }

    public override void Openjihuo()
    {
        if (Machine.ExpandingRowArr != null)
            return;
        base.Openjihuo();
        foreach (int reel in HeldReels.Except(Rewards.BigWildObjDic.Keys))
            jihuo.Show(reel);
    }
}
