namespace Game.Classic.PostSpin;

/// <summary>Lets some coins fly off one after another. An animation starts it by <see cref="Init"/> and ends it by <see cref="FlyAllEnd"/>.</summary>
public class GameFlyCoinAll_pre : Component
{
    /// <summary>The coins, hidden until it is their turn.</summary>
    public List<Node> Flys = [];

    /// <summary>How many of them fly.</summary>
    public int m_m_FlyNum = 4;

    int m_FlyNumGo;
    float m_FlyTimeGo = 0.5f, m_FlyTime = 0.2f;
    bool m_IfStartFly;

    static float Pause => 0.2f + World.Current.Random.NextSingle() * 0.3f;

    /// <param name="fly">0 holds them back.</param>
    public void Init(int fly)
    {
        m_IfStartFly = fly != 0;
        m_FlyTime = Pause;
    }

    protected override void OnFrame()
    {
        if (!m_IfStartFly || (m_FlyTimeGo += World.Delta) <= m_FlyTime)
            return;
        m_IfStartFly = m_FlyNumGo < Math.Min(m_m_FlyNum, Flys.Count);
        if (!m_IfStartFly)
            return;
        Flys[m_FlyNumGo++].SetActive(true);
        m_FlyTimeGo = 0;
        m_FlyTime = Pause;
    }

    public void FlyAllEnd() => Node.Destroy();
}
