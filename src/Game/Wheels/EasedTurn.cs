namespace Game.Wheels;

/// <summary>A turn to a given segment in a given time: its speed rises to a peak and dies down ever more gently.</summary>
public sealed class EasedTurn : WheelTurn
{
    /// <summary>Seconds of the turn, when it is fastest, and how wide that peak is.</summary>
    public float m_fwRotateTime = 8, m_fCurveMid = 1, m_fCurveParam = 1;

    /// <summary>Full turns before the last one, which ends at the segment.</summary>
    public int Rounds = 8;

    float m_fTime, m_fCurveOffset, m_fCurveScale;

    /// <summary>The slow one that gathers speed for seven seconds.</summary>
    public static EasedTurn Long() => new() { m_fwRotateTime = 15, m_fCurveMid = 7, Rounds = 10 };

    public override void Start(float segmentAngle, int index)
    {
        float whole = 360 * Rounds + (360 - segmentAngle * index);
        m_fCurveOffset = Curve(0);
        m_fCurveScale = whole / (Curve(m_fwRotateTime) - m_fCurveOffset);
        m_fTime = m_fCurAngle = 0;
    }

    /// <summary>Turns on. When the time is over, the angle stays as it was.</summary>
    public override bool Step(float seconds)
    {
        if ((m_fTime += seconds) > m_fwRotateTime)
            return false;
        m_fCurAngle = -m_fCurveScale * (Curve(m_fTime) - m_fCurveOffset);
        return true;
    }

    float Curve(float time) => MathF.Atan((time - m_fCurveMid) / m_fCurveParam);
}
