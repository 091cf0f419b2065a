using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>The multiplier of a classic game.</summary>
public class AddMutilNum_pre : MultiplierLabel
{
    protected override void OnCreate() => F_InitSpc(GamePos.MultipPos, GamePos.MultipSize, GamePos.MultipColor, GamePos.scor);

    /// <param name="score">Where it bursts at the end.</param>
    public void F_InitSpc(Vector2 place, Vector2 size, Color color, Vector2 score)
    {
        Place(Node, place);
        Dress(LastPicksLab, size, color);
        ChangeImg.Node.Position = new(score - place, -3);
    }
}
