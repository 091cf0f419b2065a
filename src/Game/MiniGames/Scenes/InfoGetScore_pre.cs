namespace Game.MiniGames.Scenes;

/// <summary>The coins picked so far in a data-driven game.</summary>
public class InfoGetScore_pre : PickPiece
{
    public Label ScoreLab = null!;

    protected override void OnCreate()
    {
        GameData.Dress(ScoreLab, "ScoreLab");
        ScoreLab.Text = "0";
    }

    public void F_ChangeToValue(long value) => Write(ScoreLab, $"{value:n0}");
}
