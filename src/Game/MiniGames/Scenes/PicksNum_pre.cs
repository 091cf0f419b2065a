namespace Game.MiniGames.Scenes;

/// <summary>The picks left in a classic game.</summary>
public class PicksNum_pre : PicksLeftLabel
{
    protected override void OnCreate()
    {
        Place(Node, GamePos.ErrInfo);
        Dress(LastPicksLab, GamePos.ErrLabSize, GamePos.ErrInfoColor);
    }
}
