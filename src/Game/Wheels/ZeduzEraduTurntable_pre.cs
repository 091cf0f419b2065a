/*
 * Plays a chain of wheels from one record. PlayWheel reads the next wheel and arms wheel0 or
 * wheel1, directly or after an announcement; when that wheel has told its result, its callback
 * runs PlayWheel again. Once no segments come back, OnClickClose shows the multiplied sum if there
 * was one, and Finish pays.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Wheels;

/// <summary>Money wheels, one after another as the server has chained them. The last one pays coins or wins a jackpot.</summary>
public class ZeduzEraduTurntable_pre : BonusPopup
{
    const float duration_WheelApearAnim = 1, duration_WheelUpgradeAnim = 2.3f, MarkTime = 2, SumTime = 5;

    /// <summary>
    /// In the order of the server's numbers, -1 to -5; these names go to AwardJackpot.
    /// </summary>
    static readonly string[] s_jackpots = ["Min", "Minor", "Maxi", "Major", "Grand"];

    public ZeduzEraduTurntable0_pre wheel0 = null!;
    public ZeduzEraduTurntable1_pre wheel1 = null!;

    /// <summary>What invites the tap on each wheel.</summary>
    public List<Node> anim_spin = [];

    /// <summary>Announce a better wheel, and the wheel of multipliers.</summary>
    public Node eft_upgrade = null!, amin_multiply = null!;

    public WheelSum go_jackpotRateObj = null!;

    PlayType192Parse? m_record;
    Action? _multiplayCallBack;
    /// <summary>
    /// Overwritten by each wheel, so the last one decides what Finish pays.
    /// </summary>
    int getJackpotType;
    bool _getMultiplay;

    protected override void ShowAlert(string Parameter)
    {
        HushMachine();
        Dim(0);
        m_record = NewSlotModel.Instance.spinResult?.Play<PlayType192Parse>();
        Play("zeduzeradu-3-givezeduzeraduaspin");
        PlayWheel(first: true);
    }

    void PlayWheel(bool first)
    {
        // No record and no further wheel end alike here, in closing.
        if (m_record?.ReadWheelData(out bool isUpgrade, out int stop, out int jackpot, out bool multiplies) is not { } segments)
        {
            Invoke(nameof(OnClickClose), 0);
            return;
        }
        getJackpotType = jackpot;
        // The multiplier is tested first, so it wins if both flags are set. Its wheel waits in the
        // callback until the announcement is tapped.
        if (multiplies)
            PlayMultiplay(() => Arm(wheel1, segments, stop, duration_WheelApearAnim));
        else if (isUpgrade)
            StartRoutine(Upgrade(segments, stop));
        else
            Arm(wheel0, segments, stop, first ? duration_WheelApearAnim : 0);
    }

    void Arm(ZeduzEraduWheel wheel, (int, int)[] segments, int stop, float inviteAfter)
    {
        ShowOnly(wheel.Node, wheel0.Node, wheel1.Node);
        wheel.F_ShowAlert(segments, stop, () => PlayWheel(first: false), () => SetSpinAnimState(false));
        Invoke(nameof(Invite), inviteAfter);
    }

    void Invite() => SetSpinAnimState(true);

    void SetSpinAnimState(bool isPlay)
    {
        // A tap may come before the invitation is due; without this the hint would light up over a
        // turning wheel.
        CancelInvoke(nameof(Invite));
        anim_spin.ForEach(hint => hint.SetActive(isPlay));
    }

    IEnumerator<Wait> Upgrade((int, int)[] segments, int stop)
    {
        const float Hidden = 0.3f;      // of the effect, when its flash covers the change
        wheel0.Upeft.SetActive(true);
        yield return Wait.Seconds(MarkTime);
        wheel0.Upeft.SetActive(false);
        eft_upgrade.SetActive(true);
        Play("WheelUpgradeClip");
        yield return Wait.Seconds(duration_WheelUpgradeAnim * Hidden);
        // Comes 2.3 * 0.3 = 0.69 seconds into the effect. The wheel can be turned from here on,
        // while the effect runs for another 1.61 seconds.
        Arm(wheel0, segments, stop, 0);
        yield return Wait.Seconds(duration_WheelUpgradeAnim * (1 - Hidden));
        eft_upgrade.SetActive(false);
    }

    void PlayMultiplay(Action step)
    {
        Play("zeduzeradu-6-multiplierwheelwonspinit");
        (_getMultiplay, _multiplayCallBack) = (true, step);
        amin_multiply.SetActive(true);
        this.TapInAutoSpins(nameof(OnClickMultiplay));
    }

    public void OnClickMultiplay()
    {
        amin_multiply.SetActive(false);
        _multiplayCallBack?.Invoke();
        // Cleared so that a second tap does not arm the wheel again.
        _multiplayCallBack = null;
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        HushMachine(false);
        // True only after a record has been read, so m_record is not null below.
        if (!_getMultiplay)
        {
            Finish();
            return;
        }
        (long win, int times) = (m_record!.wheelWin, wheel1.Result.Value);
        // The win already contains the factor, so the amount is reckoned back: 3000 at 3 shows
        // 1000. A factor of 0 shows 0 instead of dividing by it.
        go_jackpotRateObj.Write(times == 0 ? 0 : win / times, "X  " + times, win);
        go_jackpotRateObj.Show();
        Invoke(nameof(Finish), SumTime);
    }

    void Finish()
    {
        // Only the wheels are dropped; the wins are still read from the record below.
        m_record?.wheelsData = null;
        // -4 gives index 3, Major. 0 gives -1, which finds no name, so the coins are counted
        // instead.
        if (s_jackpots.ElementAtOrDefault(-getJackpotType - 1) is { } jackpot)
            AwardJackpot(jackpot, m_record!.jackpotWin);
        else
            CountPrize(m_record?.wheelWin ?? 0);
        Close();
    }
}
