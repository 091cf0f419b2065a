using Game.Framework.Reels;

namespace Game.PlayTypes.Roses;

/// <summary>A rose that stays over its cell while the reel rolls on behind it.</summary>
public sealed record StandingRose(SlotIcon Icon, bool IsGolden)
{
    /// <summary>What a rose can do: its frames in the machine's package, how many a second, and whether they loop.</summary>
    public static readonly (string Art, int Rate, bool Loops)
        Red = ("RoseRed_256", 12, false), Active = ("RoseGolden_256_Active", 16, false),
        TurnGold = ("RoseGolden_256_Change", 16, false), Golden = ("RoseGolden_256", 13, true);

    /// <summary>Multiples of the total bet, or the code of a jackpot.</summary>
    public int Value { get; set; }

    public void Play((string Art, int Rate, bool Loops) animation) =>
        Icon.OrNull()?.PlayIconAni(animation.Art, animation.Art, frameRate: animation.Rate, isLoop: animation.Loops);

    public void Rest()
    {
        Icon.OrNull()?.HideIconAni();
        Icon.OrNull()?.ShowIcon();
    }
}
