namespace Game.Wheels;

/// <summary>A turn that slows down evenly, creeps on until its segment comes by, and snaps to it. The next one goes on from there.</summary>
/// <param name="speed">Degrees a second at the start.</param>
/// <param name="window">How near, in degrees, the wheel has to come.</param>
public sealed class SlowingTurn(float speed, float window) : WheelTurn
{
    const float Brake = 100, Creep = 80;

    float m_PlaySpeed, m_NowRondY, m_target;

    /// <summary>The stop lies a little beside the segment's middle, so that no window reaches across 0 degrees.</summary>
    public override void Start(float segmentAngle, int index) => (m_PlaySpeed, m_target) = (-speed, InCircle(segmentAngle * index) + window);

    /// <summary>From 0 up to 360: a stop beyond would never come by.</summary>
    static float InCircle(float angle) => (angle % 360 + 360) % 360;

    public override bool Step(float seconds)
    {
        m_fCurAngle = m_NowRondY += m_PlaySpeed * seconds;
        bool isNear = MathF.Abs(InCircle(m_NowRondY) - m_target) < window;
        if (isNear && m_PlaySpeed > -Creep - 1)
        {
            m_fCurAngle = m_target;
            return false;
        }
        if (!isNear && m_PlaySpeed <= -Creep)
            m_PlaySpeed += Brake * seconds;
        return true;
    }
}
