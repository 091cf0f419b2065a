namespace Game.Lobby.Widgets;

/// <summary>An effect that removes itself.</summary>
public class GoesBy : Component
{
    public float Seconds = 1;

    protected override void OnCreate() => Node.Destroy(Seconds);
}
