namespace Game.Lobby.Widgets;

/// <summary>Keeps a cover at its depth.</summary>
[Unused("for templates; none needs it now")]
public class UIMask_pre : Component
{
    public float _depth = -700;

    protected override void OnCreate() => Place();

    protected override void OnStart() => Place();

    void Place() => Node.Position = new(0, 0, _depth);
}
