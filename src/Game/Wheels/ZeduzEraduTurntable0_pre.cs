/*
 * Labels and colours each segment by its kind and picks the sound for the kind that was hit. The
 * base class calls Lay for each segment before the turn, and reads ResultSound after it to time
 * the end.
 */
namespace Game.Wheels;

/// <summary>The money wheel of prizes: coins, free games, jackpots, and the way to a better wheel.</summary>
public class ZeduzEraduTurntable0_pre : ZeduzEraduWheel
{
    const int Coins = 0, FreeGames = 1, Jackpot = 2, Upgrade = 3;

    static readonly JackpotTier[] s_tiers = [JackpotTier.Mini, JackpotTier.Minor, JackpotTier.Maxi, JackpotTier.Major, JackpotTier.Grand];

    /// <summary>Shines on the segment that leads to the next wheel.</summary>
    public Node Upeft = null!;

    protected override string ResultSound => Result.Kind switch
    {
        Coins => "zeduzeradu-4-nicewin",
        FreeGames => "zeduzeradu-5-freegameswon",
        Upgrade => "zeduzeradu-7-zeduzeraduupgraded",
        _ => "",
    };

    /// <summary>
    /// The meaning of value depends on the kind: an amount for Coins, a count for FreeGames, a tier
    /// for Jackpot; Upgrade ignores it.
    /// </summary>
    protected override void Lay(WheelSegment segment, int number, int kind, int value)
    {
        switch (kind)
        {
            case Coins:
                segment.Show(FunctionUtil.GetBetStr(value, out _), "Kit/coin");
                segment.Paint(number % 2 == 0 ? WheelTone.Indigo : WheelTone.Night);
                break;
            case FreeGames:
                segment.Show($"{value} FREE", "Subjects/Gift");
                segment.Paint(WheelTone.Teal);
                break;
            // Tiers run from -1 to -5, so -3 gives index 2, Maxi. Another value leaves the segment
            // as it was.
            case Jackpot when value is <= -1 and >= -5:
                segment.ShowJackpot(s_tiers[-value - 1], "Kit/crest");
                break;
            case Upgrade:
                segment.Show("UP", "Kit/icon-up");
                segment.Paint(WheelTone.Gold);
                break;
        }
    }
}
