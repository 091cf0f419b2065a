using System.Numerics;

namespace Game.Commerce.Badges;

/// <summary>Lines up those of its badges that show; when they are too many they take turns. A badge shows with its first child.</summary>
public class BadgeRow : Component
{
    const float TurnSeconds = 8;

    /// <summary>The way from one badge to the next.</summary>
    public Vector2 step;

    public int room = 3;

    readonly List<Node> m_showing = [];

    protected override void OnLateFrame()
    {
        m_showing.Clear();
        for (int i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i].Children[0].ActiveSelf)
                m_showing.Add(Node.Children[i]);
        int turns = Math.Max(1, (m_showing.Count + room - 1) / room), turn = (int)(World.Now / TurnSeconds) % turns;
        for (int i = 0; i < m_showing.Count; i++)
        {
            // one that waits must go on counting, so it isn't switched off
            Node badge = m_showing[i];
            badge.Position = new(step * (i % room), 0);
            badge.Scale = new(i / room == turn ? Math.Min(1, badge.Scale.X + 5 * World.Delta) : 0);
        }
    }
}
