using System.Numerics;

namespace Game.Classic.PostSpin;

/// <summary>A coin that flies once along a curve, each time another one, and is gone.</summary>
public class GameFlyCoin_pre : Component
{
    /// <summary>Where it flies to, and the point that it passes.</summary>
    public Vector3 m_end, m_next;

    public float m_time = 1;
    public Ease m_ease = Ease.InOutSine;

    protected override void OnStart() => Fly();

    public void Fly()
    {
        m_next += new Vector3(Stray, Stray, 0);
        Node.MoveAlong([m_next, m_end], m_time, m_ease, () => Node.Destroy());
    }

    static float Stray => World.Current.Random.NextSingle() * 100 - 50;
}
