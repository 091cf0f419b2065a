namespace Game.MiniGames.Scenes;

/// <summary>The start window of a data-driven game.</summary>
public class GameBaseStart_pre : PickPiece
{
    public Node StartBtn = null!;

    protected override void OnCreate() => Place(StartBtn, new PickTable(NewGame.StartData).Point("startBtn"));

    public void OnClickStart() => Scene.OnClickStart();
}
