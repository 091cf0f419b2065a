/*
 * Lays out the end window from the EndData attributes when it is created, writes the whole reward
 * and starts the bonus sound; closing it sends ResultInfoShowEnd to the parent node, so it needs
 * one.
 */
namespace Game.MiniGames.Scenes;

/// <summary>The window with the win of a data-driven game.</summary>
public class OnlyEndResult_pre : PickPiece
{
    public Node EndBtn = null!;
    public Label LabAllScore = null!;
    public Clip? BonusSound;

    protected override void OnCreate()
    {
        var layout = new PickTable(NewGame.EndData);
        Place(EndBtn, layout.Point("startBtn"));
        Place(LabAllScore.Node, layout.Point("scorePos"));
        LabAllScore.Text = $"{Picks.V_GetAllReward:n0}";
        Audio.AsTune(Audio.PlaySound(BonusSound));
        this.TapInAutoSpins(nameof(OnClickEnd));
    }

    public void OnClickEnd() => Node.Parent!.Send(nameof(MiniEndMgr.ResultInfoShowEnd));
}
