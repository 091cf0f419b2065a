namespace Game.MiniGames.Scenes;

/// <summary>The window that tells the rules of a classic pick game and starts it.</summary>
public class StartWin_pre : PickPiece
{
    public Node StartBtn = null!;
    public Sprite ImgStartWin = null!;

    protected override void OnCreate()
    {
        Place(Node, GamePos.startWinPos);
        Place(StartBtn, GamePos.startBtnPos);
        Place(ImgStartWin.Node, GamePos.startInfoPos);
        ShowPicture(ImgStartWin, "starWin");
    }

    public void OnClickStart() => Scene.OnClickStart();
}
