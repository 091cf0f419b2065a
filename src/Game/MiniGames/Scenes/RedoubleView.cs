namespace Game.MiniGames.Scenes;

/// <summary>The scene of a classic pick game: start window, board, end window. The board begins when it is first shown.</summary>
public class RedoubleView : PickSceneView
{
    public Node startBox = null!, GameBox = null!, endBox = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ShowStartBox();
    }

    public void ShowStartBox() => startBox.SetActive(true);

    protected override void StartGame() => CloseStartBox();

    public void CloseStartBox()
    {
        startBox.SetActive(false);
        GameBox.SetActive(true);
    }

    public override void ShowEndBox() => endBox.SetActive(true);
}
