/*
 * Keeps symbols locked on their cells through a series of respins, and slides the long wilds of
 * free spins. Openjihuo, called for a respin or at the start if one is pending, adds the newly
 * locked symbols. ComJackpotWin ends the series: EndSeries celebrates a jackpot if there is one,
 * and AllPlayEnd then hands back to the chain. The symbols stay in view until the next StartSpin,
 * which CanCloseAll tells to remove them.
 */
namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Respins with locked symbols that climb towards a jackpot, and long wilds that slide from reel to reel in free spins.</summary>
public class EmeraldFairyPlay_pre : RespinGameBar
{
    const float ReelWidth = 186, LeastTrigger = 1;

    /// <summary>A locked symbol, and the fire over the jackpots when one is won.</summary>
    public Template WinRespinLockIcon = null!, eftPrefab_JackpotFire = null!;

    public Node LockWildFather = null!;

    /// <summary>The frames and the ways of the long wilds.</summary>
    public List<FrameAnimation> LockWildAnim = [];
    public List<TweenPosition> LockWildTp = [];

    /// <summary>
    /// By cell, so that reading the machine's list again adds just the cells that are new.
    /// </summary>
    readonly Dictionary<int, Node> WinRespinLockIconDic = [];

    /// <summary>The series is over; what it has locked goes with the next spin.</summary>
    bool CanCloseAll;

    protected override void Init()
    {
        On(EM_GAMEEVENT.StartSpin, OnStartSpin);
        On(EM_GAMEEVENT.StartPlayIconAnim, () => LockWildAnim.ForEach(wild =>
        {
            wild.Loop = true;
            wild.Play();
        }));
        // Hides the wilds at this event whatever its parameter says; OnStartSpin shows them again
        // while free spins last.
        On(EM_GAMEEVENT.EndFreeSpin, () => LockWildFather.SetActive(false));
        On(EM_GAMEEVENT.WinRespinLock, () => ShowTitle(2.5f));
        On(EM_GAMEEVENT.HasMoveLongWild, MoveLongWilds);
        On(EM_GAMEEVENT.ComJackpotWin, () => StartRoutine(EndSeries()));
    }

    protected override void OnStart()
    {
        if (Machine.HasRezezoRespin)
            Openjihuo();
    }

    public override void Openjihuo()
    {
        base.Openjihuo();
        CreatLockIcon();
    }

    void CreatLockIcon()
    {
        jihuo.LightFirst(Machine.WinRespinLockLv);
        // An entry is a cell and a sprite name: "7-a" puts sprite "a" on cell 7.
        foreach (Fields locked in Machine.WinRespinLockPos.Select(entry => new Fields(entry, '-', "locked symbol")))
            if (!WinRespinLockIconDic.ContainsKey(locked.Int(0)))
            {
                Node icon = WinRespinLockIconDic[locked.Int(0)] = PutOnCell(WinRespinLockIcon, locked.Int(0));
                icon.Find<Sprite>("Pop/Sprite")!.SpriteName = locked[1];
            }
    }

    void OnStartSpin()
    {
        if (InFreeSpins)
        {
            LockWildFather.SetActive(true);
            LockWildAnim.ForEach(static wild => wild.Loop = false);
        }
        if (CanCloseAll)
        {
            jihuo.LightFirst(0);
            Clear([.. WinRespinLockIconDic.Values]);
            // A cell left in here would count as filled, and get no symbol in the next series.
            WinRespinLockIconDic.Clear();
        }
        CanCloseAll = Machine.NoNeedIconAnim = false;
    }

    void MoveLongWilds()
    {
        // Pairs wilds with reels in order and stops at the shorter list.
        foreach ((TweenPosition way, int reel) in LockWildTp.Zip(Numbers(Machine.MoveLongWild)))
        {
            (way.From, way.To) = (way.Node.Position, new(reel * ReelWidth, 0, 0));
            // From x 186 to reel 2, at 372, sounds; a wild that stays on its reel is silent.
            if (way.From.X != way.To.X)
                After(1, () => Play("LongMoveAudio"));
            way.ResetToStart();
            way.PlayForward();
        }
    }

    IEnumerator<Wait> EndSeries()
    {
        CreatLockIcon();
        if (!int.TryParse(Machine.ComJackpotIndex, out int tier) || tier is < 0 or > 3)
        {
            // Without a jackpot the series still ends, but a frame later and not within the call
            // that started this routine.
            yield return Wait.Frame;
            AllPlayEnd();
            yield break;
        }
        Light((JackpotTier)tier);
        Node fire = Put(eftPrefab_JackpotFire, new(0, 371.27f, -350));
        AudioSourceItem? sound = Audio.PlaySound("CommonJackpotTriggerClip");
        StartRoutine(CheerLocked());
        // Lasts as long as the clip, or one second if there is none.
        yield return Wait.Seconds(sound?.Clip?.Seconds ?? LeastTrigger);
        fire.Destroy();
        (Machine.OnceRewardNum, Machine.NoNeedIconAnim) = (Machine.ComJackpotBonus, true);
        Popups.F_WaitForShowAlert(EM_AlertStyle.ComJackPotBonus, 1, PrizePanel.NameOf((JackpotTier)tier), Node, nameof(AllPlayEnd));
    }

    /// <summary>Those that have won the jackpot spring up one after another, until it is paid.</summary>
    IEnumerator<Wait> CheerLocked()
    {
        while (true)
        {
            // Goes through a copy, as a symbol added during the waits would break the enumeration.
            foreach (Node icon in (Node[])[.. WinRespinLockIconDic.Values])
            {
                Node pop = icon.Find("Pop")!;
                pop.SetActive(false);
                pop.SetActive(true);        // begins its spring anew
                yield return Wait.Seconds(0.15f);
            }
            // Also keeps this endless loop from spinning without a pause when nothing is locked.
            yield return Wait.Seconds(0.3f);
        }
    }

    public void AllPlayEnd()
    {
        CanCloseAll = true;
        StopRoutine(nameof(CheerLocked));
        Light(null);
        Send(EM_GAMEEVENT.RezezoReSpinEnd);
        Forget();
        End();
    }

    /// <summary>
    /// "-1" lies outside the tiers 0 to 3, so EndSeries takes it for no jackpot.
    /// </summary>
    protected override void Forget() => (Machine.ComJackpotIndex, Machine.ComJackpotBonus) = ("-1", 0);
}
