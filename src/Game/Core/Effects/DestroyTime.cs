namespace Game.Core.Effects;

/// <summary>Removes its object after some seconds; 0 is the end of its first frame.</summary>
public class DestroyTime : Component
{
    public float DesTime = 2;

    protected override void OnStart() => Node.Destroy(DesTime);
}
