using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;

namespace Game.MiniGames;

/// <summary>Whether the spin on the configurable framework has brought a game, and whether it has been played.</summary>
public class MiniGameMamager : SingletonSimple<MiniGameMamager>
{
    /// <summary>Games that are announced by the number of sections their play type is told.</summary>
    static readonly (PlayType type, int sections)[] s_games =
    [
        (PlayType.Type_130_JackPot_Minigame, 3),
        (PlayType.Type_146_RuvudoVizuzTurntable, 2),
        (PlayType.Type_164_ZorovevTurntable, 2),
        (PlayType.Type_147_RidureZizod, 5),
        (PlayType.Type_203_RidureZizod, 5),
    ];

    public bool haveMiniGame, isPlayend;

    public bool HaveMiniGame => DoCheckMiniGame();

    /// <summary>Once found, a game stays until the next spin. One that was missed in an earlier visit still waits.</summary>
    public bool DoCheckMiniGame()
    {
        bool isMissed = Machine.MiniGame != 0;
        haveMiniGame |= isMissed || (NewSlotModel.Instance.spinResult is { } result && BringsGame(result));
        return haveMiniGame;
    }

    /// <summary>A game waits to be played.</summary>
    public bool CheckNeedPlayMiniGame()
    {
        if (haveMiniGame && isPlayend)
            return false;
        if (DoCheckMiniGame())
            isPlayend = false;
        return haveMiniGame && !isPlayend;
    }

    public bool SimpleCheckNeedPlayMiniGame() => DoCheckMiniGame();

    public void MiniGamePlayEnd()
    {
        isPlayend = true;
        Machine.MiniGame = 0;
    }

    static bool BringsGame(SpinResultData result) =>
        result.game != -1
        || result.Play<PlayType152Parse>() is { allBoxInfo: not (null or "") }
        || Array.Exists(s_games, game => result.GetPlayByType(game.type)?.content.Split('_').Length >= game.sections);
}
