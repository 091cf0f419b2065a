namespace Game.Core.Effects;

/// <summary>Removes its object after some seconds; 0 keeps it.</summary>
public class DestroyEff : Component
{
    public float m_destroyTime;

    protected override void OnStart()
    {
        if (m_destroyTime > 0)
            Node.Destroy(m_destroyTime);
    }
}
