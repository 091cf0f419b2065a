namespace Game.MiniGames.Scenes;

/// <summary>The window with the win of a classic pick game.</summary>
public class EndWin_pre : PickPiece
{
    public Node EndBtn = null!;
    public Sprite ImgEndWin = null!, EndLight = null!;
    public Label LabAllScore = null!;
    public Clip? BonusSound;

    protected override void OnCreate()
    {
        Place(Node, GamePos.endWinPos);
        Place(EndBtn, GamePos.endBtnPos);
        Place(ImgEndWin.Node, GamePos.endInfoPos);
        Place(LabAllScore.Node, GamePos.endScorePos);
        ShowPicture(ImgEndWin, "endWin");
        LabAllScore.Text = $"{Picks.V_GetAllReward:n0}";
        EndLight.Node.SetActive(ShowPicture(EndLight, GamePos.EndLight));
        EndLight.Size = new(820, 820);
        Audio.AsTune(Audio.PlaySound(BonusSound));
        this.TapInAutoSpins(nameof(OnClickEnd));
    }

    public void OnClickEnd() => Scene.OnClickEnd();
}
