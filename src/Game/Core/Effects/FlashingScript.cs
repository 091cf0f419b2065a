namespace Game.Core.Effects;

/// <summary>Sweeps the picture of its object's sprite, a light, through the sprite's box, faster and faster.</summary>
[Unused("for templates; none needs it now")]
public class FlashingScript : ViewBase
{
    public float speedVo = 0.1f, addSpeed = 1;

    /// <summary>Sideways; otherwise upwards.</summary>
    public bool isX;

    public bool isLoop;

    Sprite m_sprite = null!;
    float m_time;
    bool stopMove;

    protected override void OnStart()
    {
        m_sprite = Node.Get<Sprite>()!;
        m_sprite.Tiled = true;
    }

    protected override void OnFrame()
    {
        if (stopMove)
            return;
        m_time += World.Delta;
        float offset = speedVo * m_time + addSpeed * m_time * m_time / 2;
        m_sprite.TileOffset = isX ? new(-offset, 0) : new(0, -offset);
        if (offset <= 1)
            return;
        m_time = 0;
        stopMove = !isLoop;
    }
}
