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
        FindReady();
        int last = Most - 1, turn = last;       // those without room take turns in the last place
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
            Show(widget, widget.Parent!.ToLocal(place) with { Z = widget.Z });
            place += new Vector3(Step, 0);
        }
    }

    /// <summary>Lists the widgets that show something, those with a gift first.</summary>
    void FindReady()
    {
        m_ready.Clear();
        int gifts = 0;
        foreach (Node widget in Widgets)
            if (widget.Exists() && widget.Active && widget.GetInChildren<Sprite>() != null)
                m_ready.Insert(widget.GetInChildren<IGift>() is { IsWaiting: true } ? gifts++ : m_ready.Count, widget);
        for (int i = m_showing.Count - 1; i >= 0; i--)
            if (!m_ready.Contains(m_showing[i]))
                m_showing.RemoveAt(i);
    }

    /// <summary>A newcomer fades in at its place, unless the whole scene is new; the others make room.</summary>
    void Show(Node widget, Vector3 place)
    {
        float reach = PixelsPerSecond * World.Delta;
        Vector3 way = place - widget.Position;
        bool isNew = !m_showing.Contains(widget);
        if (isNew)
            m_showing.Add(widget);
        if (isNew && !World.PictureStays)
        {
            widget.Alpha = 0;
            widget.FadeTo(1, 0.3f);
        }
        if (isNew || way.Length() <= reach)
            widget.Position = place;
        else
            widget.Position += Vector3.Normalize(way) * reach;
    }
}
