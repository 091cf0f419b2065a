namespace Game.Core.Effects;

/// <summary>Removes a long effect when it has played.</summary>
public class AutoDelayDestroy : Component
{
    public float m_fTotalTime = 5;

    protected override void OnStart() => Node.Destroy(m_fTotalTime);
}
