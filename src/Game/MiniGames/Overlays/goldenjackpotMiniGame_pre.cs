using Game.Framework.Engine;
using Game.Framework.Reels.Results;

namespace Game.MiniGames.Overlays;

/// <summary>Covers hide jackpots; the one that is found three times is won. On the configurable framework the game counts and pays it itself.</summary>
public class goldenjackpotMiniGame_pre : MatchThreePopup
{
    const float CountTime = 4.5f;

    public Node MiniGame = null!, MiniGameWin = null!;
    public Label MiniGameWinLable = null!;

    /// <summary>The names of the jackpots, from the smallest on.</summary>
    public List<Node> tierNames = [];

    protected override void OnStart()
    {
        base.OnStart();
        var game = new Fields(NewSlotModel.Instance.spinResult?.GetPlayByType(PlayType.Type_130_JackPot_Minigame)?.content ?? "", '_', "jackpot picks");
        if (!game.Has(2))
            MiniGameMamager.Instance.MiniGamePlayEnd();
        Begin(game.Has(1) ? game[1] : "", game.Has(2) ? game[2] : "");
    }

    protected override void MiniGameBonusEnd(JackpotTier? tier)
    {
        ShowOnly(MiniGameWin, MiniGame, MiniGameWin);
        if (tier is { } won)
            tierNames[(int)won].SetActive(true);
        Counter.Roll(MiniGameWinLable, RezezoGameBouns, RezezoGameBouns < 100 ? 0 : CountTime);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        MiniGameMamager.Instance.MiniGamePlayEnd();
        CountPrize(RezezoGameBouns);
        Close();
    }
}
