namespace Game.MiniGames.Scenes;

/// <summary>The scene in which the player first draws his number of picks.</summary>
public class PicksDoubleView : RedoubleView
{
    /// <summary>The start window has a show of its own, and closes itself.</summary>
    protected override void StartGame() { }
}
