using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>The multiplier of a game. At the end it flies onto the score and bursts there, while a copy stays.</summary>
public abstract class MultiplierLabel : PickPiece
{
    const float FlightTime = 0.8f;

    public Label LastPicksLab = null!, StayScoreLab = null!;
    public Sprite ChangeImg = null!;
    public string m_ChangeRes = "OpenBox";

    public void F_ChangeToValue(string text)
    {
        Write(LastPicksLab, text);
        StayScoreLab.Text = text;
    }

    /// <param name="score">Where the score stands on the board.</param>
    public void F_EndGameStartAddMutil(Vector2 score, Action landed)
    {
        Vector3 target = new(score.X - Node.X, score.Y - Node.Y, -30);
        (StayScoreLab.TextSize, StayScoreLab.Color) = (LastPicksLab.TextSize, LastPicksLab.Color);
        StayScoreLab.Node.SetActive(true);
        ChangeImg.Node.Position = target;
        Play("MiniGameFly");
        Node flying = LastPicksLab.Node;
        flying.Z = target.Z;
        flying.TurnTo(360, FlightTime, Ease.InOutQuad);
        flying.ScaleTo(new(2, 2, 1), FlightTime / 2);
        flying.MoveAlong([target / 2 + new Vector3(0, 150, 0), target], FlightTime, Ease.InOutQuad, () =>
        {
            MoveEnd();
            landed();
        });
    }

    void MoveEnd()
    {
        LastPicksLab.Node.SetActive(false);
        ChangeImg.Atlas = Frames(m_ChangeRes);
        ChangeImg.Node.SetActive(true);
        Play("MiniGameFlyCompleteMult");
    }
}
