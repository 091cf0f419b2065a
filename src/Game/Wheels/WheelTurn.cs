namespace Game.Wheels;

/// <summary>How a wheel gets to the segment that the server has chosen.</summary>
public abstract class WheelTurn
{
    /// <summary>Degrees from the rest position; clockwise is negative.</summary>
    public float m_fCurAngle { get; protected set; }

    public abstract void Start(float segmentAngle, int index);

    /// <summary>False when the wheel has come to stand.</summary>
    public abstract bool Step(float seconds);
}
