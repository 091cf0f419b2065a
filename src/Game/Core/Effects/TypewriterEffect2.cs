namespace Game.Core.Effects;

/// <summary>Waits a moment before it writes.</summary>
[Unused("for templates; none needs it now")]
public class TypewriterEffect2 : TypewriterEffect
{
    public float m_DealyTime = 0.1f;

    protected override float Delay => m_DealyTime;
}
