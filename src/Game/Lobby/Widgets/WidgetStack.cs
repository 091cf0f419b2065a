using System.Numerics;

namespace Game.Lobby.Widgets;

/// <summary>
/// Lines up, from its own place on, those of its widgets that show something, so that no gap stays where one is missing. Where there
/// isn't room for all, the first ones stay and the others take turns. What can be collected comes first.
/// </summary>
public class WidgetStack : Component
{
    const float PixelsPerSecond = 300, TurnSeconds = 12;

    /// <summary>Who waits for his turn does so outside of the screen.</summary>
    static readonly Vector3 s_away = new(0, -3000, 0);

    /// <summary>The widgets to stack. They may belong anywhere in the scene.</summary>
    public Node[] Widgets = [];

    /// <summary>The way from one widget to the next.</summary>
    public Vector2 Step = new(0, 42);

    /// <summary>The number of widgets that have room.</summary>
    public int Most = 20;

    readonly List<Node> m_showing = [], m_ready = [];

    protected override void OnLateFrame()
    {
        m_ready.Clear();
        foreach (Node widget in Widgets)
            if (widget.Exists() && widget.Active && widget.GetInChildren<Sprite>() != null)
                m_ready.Add(widget);
        for (int i = 0, gifts = 0; i < m_ready.Count; i++)
            if (m_ready[i].GetInChildren<IGift>() is { IsWaiting: true })
            {
                Node gift = m_ready[i];
                m_ready.RemoveAt(i);
                m_ready.Insert(gifts++, gift);
            }
        for (int i = m_showing.Count - 1; i >= 0; i--)
            if (!m_ready.Contains(m_showing[i]))
                m_showing.RemoveAt(i);

        // those without room take turns in the last place
        int last = Most - 1, turn = last;
        if (m_ready.Count > Most)
            turn += (int)(World.Now / TurnSeconds) % (m_ready.Count - last);
        Vector3 place = Node.WorldPosition;
        for (int i = 0; i < m_ready.Count; i++)
        {
            Node widget = m_ready[i];
            if (i >= last && i != turn)
            {
                widget.Position = widget.Parent!.ToLocal(place + s_away) with { Z = widget.Z };
                m_showing.Remove(widget);
                continue;
            }
            Vector3 goal = widget.Parent!.ToLocal(place) with { Z = widget.Z }, way = goal - widget.Position;
            // a newcomer is there at once, the others make room
            float reach = PixelsPerSecond * World.Delta;
            if (!m_showing.Contains(widget) || way.Length() <= reach)
                widget.Position = goal;
            else
                widget.Position += Vector3.Normalize(way) * reach;
            if (!m_showing.Contains(widget))
                m_showing.Add(widget);
            place += new Vector3(Step, 0);
        }
    }
}
