using Game.Classic.Reels;

namespace Game.Net;

/// <summary>Lends <see cref="ReelStop"/> the time that the reels wait, as the phone outlives every scene.</summary>
public partial class PhoneHelper
{
    public void StopSpinLate() => CheckBigAnimAndPlaySound();

    /// <returns>True when an animation comes first.</returns>
    public bool CheckBigAnimAndPlaySound()
    {
        bool hasAnimation = ReelStop.HasAnimation;
        if (hasAnimation)
            PlayBigAnim();
        else
            StopSpining();
        return hasAnimation;
    }

    public void PlayBigAnim() => Invoke(nameof(StopSpining), ReelStop.Animate());

    public void StopSpining() => ReelStop.Tell();
}
