namespace Game.MiniGames.Overlays;

/// <summary>The game that coins on the reels win. The jackpot's popup pays it, and lets the spin go on.</summary>
public class CoinsMiniGame_pre : MatchThreePopup
{
    protected override void OnStart()
    {
        base.OnStart();
        Begin(Machine.CoinsMiniGameBonus, Machine.CoinsMiniGameData);
    }

    protected override void MiniGameBonusEnd(JackpotTier? tier)
    {
        AwardJackpot(NameOf(tier ?? JackpotTier.Mini) + "F", RezezoGameBouns);
        Machine.CoinsMiniGameData = "";
        Close();
    }
}
