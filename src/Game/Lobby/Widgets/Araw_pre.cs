namespace Game.Lobby.Widgets;

/// <summary>The flap at a wheel: each peg that passes below it knocks it aside. Once it has swung back it stays at rest.</summary>
public class Araw_pre : Component
{
    const float Kick = 340, Pull = -900, Drag = 3, Most = 40;

    /// <summary>The flap; this itself if there is none.</summary>
    [Unused("the pointer itself turns")]
    public Node? arrow;

    /// <summary>The wheel, and the pegs on its rim.</summary>
    public Node wheel = null!;
    public int pegs = 12;

    public bool m_IfStartWork;

    float m_speed, m_wheelWas;

    protected override void OnStart() => m_wheelWas = wheel.Rotation.Z;

    protected override void OnFrame()
    {
        Node flap = arrow ?? Node;
        float distance = 360f / pegs, now = wheel.Rotation.Z;
        if (MathF.Floor(now / distance) != MathF.Floor(m_wheelWas / distance))
        {
            m_IfStartWork = true;
            m_speed = Kick;
        }
        m_wheelWas = now;
        if (!m_IfStartWork)
            return;
        float angle = Math.Min(flap.Rotation.Z + m_speed * World.Delta, Most);
        m_speed += (Pull - m_speed * Drag) * World.Delta;
        if (angle <= 0)
            (angle, Enabled) = (0, false);
        flap.Rotation = new(0, 0, angle);
    }
}
