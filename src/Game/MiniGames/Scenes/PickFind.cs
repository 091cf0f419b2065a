namespace Game.MiniGames.Scenes;

/// <summary>The values that stand for what a box holds instead of coins.</summary>
public static class PickFind
{
    public const long Multiplier = -1, MorePicks = -2;
}
