namespace Game.MiniGames.Scenes;

/// <summary>The scene of the pick game whose look and rules are all data.</summary>
public class MiniGameView : PickSceneView
{
    public MiniStartMgr StartObj = null!;
    public MiniPlayMgr PlayObj = null!;
    public MiniEndMgr EndObj = null!;

    protected override void StartGame()
    {
        StartObj.StartWinClose();
        PlayObj.Node.SetActive(true);
        PlayObj.F_StartPlayMiniGame();
    }

    public override void ShowEndBox() => EndObj.F_ShowResultWin();

    public void ResultInfoEnd() => OnClickEnd();
}
