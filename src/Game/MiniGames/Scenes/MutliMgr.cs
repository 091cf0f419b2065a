/*
 * Refreshes picks, score and multiplier from Picks after each opened box. At the end it opens the
 * remaining boxes and, after a wait, lets the multiplier fly onto the score. Only the landing
 * writes the full reward and sends miniGameEnd, so the scene's end window cannot come before the
 * flight is over.
 */
namespace Game.MiniGames.Scenes;

/// <summary>The game whose boxes hold coins, a multiplier or more picks.</summary>
public class MutliMgr : BoxBoard
{
    const float MutilWait = 1;

    public PicksNum_pre PicksNumPanel = null!;
    public GameInfo_pre ScorePanel = null!;
    public AddMutilNum_pre MutilNum = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ShowGameInfo();
    }

    protected override long NextValue(CoveredBox box) => Picks.F_GetGameSelNum();

    protected override void ShowPick(CoveredBox box) => ShowGameInfo();

    public void ShowGameInfo()
    {
        PicksNumPanel.F_ShowLastPickNum(Picks.V_LeftPicks);
        ScorePanel.F_changeValue();
        MutilNum.F_ChangeToValue(Picks.V_LeftMutil);
    }

    protected override void EndGame()
    {
        OpenAllCloseBox();
        Invoke(nameof(PlayAddMutilAnim), MutilWait);
    }

    public void PlayAddMutilAnim() => MutilNum.F_EndGameStartAddMutil(GamePos.scor, MutilAnimPlayEnd);

    public void MutilAnimPlayEnd()
    {
        ScorePanel.F_ChangeToValue(Picks.V_GetAllReward);
        Send(EM_GAMEEVENT.miniGameEnd);
    }
}
