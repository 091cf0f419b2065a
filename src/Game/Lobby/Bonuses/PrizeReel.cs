namespace Game.Lobby.Bonuses;

/// <summary>Lets its children run from top to bottom, round and round, until the first of them rests in the middle.</summary>
public class PrizeReel : Component
{
    const float RunOut = 1.4f;

    /// <summary>Between two children.</summary>
    public float Distance = 100;

    /// <summary>Children a second.</summary>
    public float Speed = 16;

    /// <summary>How far it has turned, in children.</summary>
    float m_turned;
    bool m_runs;

    /// <summary>It mustn't begin at the prize that it will stop at.</summary>
    protected override void OnStart()
    {
        m_turned = Node.Children.Count / 2;
        Place();
    }

    public void Run() => m_runs = true;

    /// <summary>Two more rounds, slower and slower.</summary>
    public void Stop()
    {
        m_runs = false;
        int count = Node.Children.Count;
        float from = m_turned % count;
        Node.Vary(from, 3 * count, RunOut, turned =>
        {
            m_turned = turned;
            Place();
        }, Ease.OutCubic);
    }

    protected override void OnFrame()
    {
        if (!m_runs)
            return;
        m_turned += Speed * World.Delta;
        Place();
    }

    void Place()
    {
        int count = Node.Children.Count;
        for (int i = 0; i < count; i++)
        {
            float place = (i - m_turned % count + count) % count;
            Node.Children[i].Y = (place > count / 2f ? place - count : place) * Distance;
        }
    }
}
