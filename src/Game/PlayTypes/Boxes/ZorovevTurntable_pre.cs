/*
 * Runs a wheel whose outcome is already told: section 1 of m_told holds the segments, field 2 the
 * one to stop at and field 3 the coins. Fill labels the wheel, OnClickSpin turns it, SpinEnd
 * slides it away, and OnClickClose hands out the prize. Wilds are left in Machine, where
 * PlayType_Zorovev_Collect_pre takes them at the next spin's start.
 */
using Game.Framework.Engine;
using Game.Framework.Reels.Results;
using Game.Wheels;

namespace Game.PlayTypes.Boxes;

/// <summary>A wheel of jackpots, and of tall wilds for free spins.</summary>
public class ZorovevTurntable_pre : ToldWheelPopup
{
    /// <summary>
    /// Indexed by JackpotTier, so the order must match that enum.
    /// </summary>
    static readonly string[] s_jackpots = ["Min", "Minor", "Major", "Grand"];

    public FortuneWheel TurntableObj = null!;
    public Node SpinButton = null!;

    /// <summary>Bring the wheel in, and take it away.</summary>
    public TweenPosition ZorovevTurntableTP = null!;
    public TweenAlpha ZorovevTurntableBGTA = null!;

    protected override PlayType Entry => PlayType.Type_164_ZorovevTurntable;

    /// <summary>A segment is a jackpot from "-1" to "-4", or a name with a number of wilds behind it.</summary>
    static int NumberOf(string segment) => segment.Split('-') is [_, var text, ..] && int.TryParse(text, out int number) ? number : 0;

    /// <summary>
    /// "-3" splits into "" and "3", which gives tier 2, "Major". Without the leading dash the
    /// number counts wilds instead.
    /// </summary>
    static JackpotTier? TierOf(string segment) => segment.StartsWith('-') && NumberOf(segment) is >= 1 and <= 4 and var tier ? (JackpotTier)(tier - 1) : null;

    protected override void Fill()
    {
        NewSlotCtrl.PlaySound("WheelApearClip");
        foreach ((WheelSegment segment, string text) in TurntableObj.Segments.Zip(m_told.Split(1).Texts()))
            if (TierOf(text) is { } tier)
                segment.ShowJackpot(tier);
            else
                segment.Show(NumberOf(text) == 1 ? "1 WILD" : $"{NumberOf(text)} WILDS");
        this.TapInAutoSpins(nameof(OnClickSpin));
    }

    public void OnClickSpin()
    {
        if (!Once())
            return;
        SpinButton.SetActive(false);
        TurntableObj.Turn(m_told.Int(2), () => Invoke(nameof(SpinEnd), 2));
    }

    void SpinEnd()
    {
        ZorovevTurntableTP.PlayReverse();
        ZorovevTurntableBGTA.PlayReverse();
        // Leaves the two tweens time to play back before the popup closes.
        Invoke(nameof(OnClickClose), 1.5f);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        string stop = m_told.Split(1)[m_told.Int(2)];
        // Zero coins mean that the stop holds wilds; otherwise its tier names the jackpot and
        // field 3 is the amount.
        if (m_told.Long(3) == 0)
            Machine.ZorovevTurntableWildNum = NumberOf(stop);
        else if (TierOf(stop) is { } tier)
            AwardJackpot(s_jackpots[(int)tier], m_told.Long(3));
        Finish();
    }
}
