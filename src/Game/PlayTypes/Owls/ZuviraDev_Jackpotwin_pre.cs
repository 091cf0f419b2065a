using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Owls;

/// <summary>Counts up to what a jackpot is worth now, for as long as its fanfare lasts.</summary>
public class ZuviraDev_Jackpotwin_pre : ViewBase
{
    public ChosenLook winType = null!;
    public NumberAni bonusLb = null!;

    AudioSourceItem? winAs;

    public void Show(int code)
    {
        JackpotTier? tier = OwlWheel.TierOf(code);
        winType.Show($"{tier}".ToLowerInvariant());
        bonusLb.SetLabel(0);
        StartRoutine(Count(JackpotCtrl.Instance is not { } panel ? 0 : tier switch
        {
            JackpotTier.Grand => panel.GrandBonus,
            JackpotTier.Major => panel.MajorBonus,
            JackpotTier.Minor => panel.MinorBonus,
            JackpotTier.Mini => panel.MiniBonus,
            _ => 0,
        }));
    }

    IEnumerator<Wait> Count(long coins)
    {
        const float Longest = 3;        // the whole amount is to be seen before the piece goes
        yield return Wait.Seconds(0.5f);
        winAs = Audio.AsTune(NewSlotCtrl.PlaySound("JackpotAlert"));
        bonusLb.PlayNumChange(0, coins, Math.Min(Longest, winAs?.Clip?.Seconds ?? 0));
    }

    protected override void OnDestroy() => winAs?.Stop();
}
