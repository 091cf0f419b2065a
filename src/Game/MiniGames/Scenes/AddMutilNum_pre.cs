namespace Game.MiniGames.Scenes;

/// <summary>The multiplier of a classic game.</summary>
public class AddMutilNum_pre : MultiplierLabel
{
    protected override void OnCreate()
    {
        Place(Node, GamePos.MultipPos);
        Dress(LastPicksLab, GamePos.MultipSize, GamePos.MultipColor);
    }
}
