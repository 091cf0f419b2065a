namespace Game.Core.Effects;

/// <summary>Removes its object after some seconds, or when an animation says so; 0 waits for that.</summary>
public class EffectDestroy : Component
{
    public float m_destroytime;

    protected override void OnStart()
    {
        if (m_destroytime > 0)
            Invoke(nameof(playAction), m_destroytime);
    }

    public void playAction() => Node.Destroy();
}
