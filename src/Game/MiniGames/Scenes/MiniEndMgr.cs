namespace Game.MiniGames.Scenes;

/// <summary>Shows the end window that a data-driven game asks for.</summary>
public class MiniEndMgr : PickPiece
{
    public Template Pre_OnlyEndWin = null!;

    public void F_ShowResultWin()
    {
        if (NewGame.EndType == EM_GameEndWin.OnlyEnd)
            Pre_OnlyEndWin.Create(Node);
    }

    public void ResultInfoShowEnd() => Node.GetInParent<MiniGameView>()?.ResultInfoEnd();
}
