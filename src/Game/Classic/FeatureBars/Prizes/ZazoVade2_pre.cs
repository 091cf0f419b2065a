namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Three jackpots that chains of wilds win.</summary>
public class ZazoVade2_pre : WolfJackpotBar
{
    protected override ref string Code => ref Machine.ZazoVade2;
    protected override JackpotTier Smallest => JackpotTier.Minor;
}
