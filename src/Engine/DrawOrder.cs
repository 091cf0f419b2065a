using System.Numerics;
using Engine.Widgets;

namespace Engine;

/// <summary>
/// All that is seen or touched, from back to front: larger z first, then lower depth, then the order of the tree.
/// It is sorted again only when something that counts has changed.
/// </summary>
sealed class DrawOrder(Node root)
{
    struct Place
    {
        public long Rank;
        public int Order;
        public Component Thing;

        /// <summary>Index of the panel that clips it; 0 is none.</summary>
        public short Panel;
    }

    readonly record struct Panel(ClipPanel? Clip, short Outer);

    static readonly Comparison<Place> s_byRank = static (a, b) => a.Rank != b.Rank ? a.Rank.CompareTo(b.Rank) : a.Order.CompareTo(b.Order);

    readonly List<Panel> m_panels = [];
    readonly Brush m_brush = new();
    Place[] m_places = new Place[256];
    int m_count;
    bool m_sorted;

    /// <summary>Something came, went, or changed its place among the others.</summary>
    public bool Stale { get; set; } = true;

    /// <summary>Changes with every new order.</summary>
    public int Version { get; private set; }

    public void Draw(DrawList list, Func<Widget, bool>? which)
    {
        Refresh();
        list.Clear();
        for (int i = 1; i < m_panels.Count; i++)
            list.Clips.Add(m_panels[i].Clip!.ScreenArea.Cut(list.Clips[m_panels[i].Outer]));

        for (int i = 0; i < m_count; i++)
            if (m_places[i].Thing is Widget { IsDestroyed: false } widget && (which == null || which(widget)))
                m_brush.Draw(widget, list, m_places[i].Panel);
    }

    /// <summary>The front touch area at a point of the screen.</summary>
    public TouchArea? AreaAt(Vector2 point)
    {
        Refresh();
        for (int i = m_count - 1; i >= 0; i--)
            if (m_places[i].Thing is TouchArea { Running: true } area && area.Contains(point) && IsVisible(point, m_places[i].Panel))
                return area;
        return null;
    }

    /// <summary>The front button with a key, unless something covers it.</summary>
    public Button? ButtonFor(Key key)
    {
        Refresh();
        for (int i = m_count - 1; i >= 0; i--)
            if (m_places[i].Thing is Button { Running: true } button && button.Key == key)
                return AreaAt(button.ScreenCenter) == button ? button : null;
        return null;
    }

    bool IsVisible(Vector2 point, short panel)
    {
        for (; panel > 0; panel = m_panels[panel].Outer)
            if (!m_panels[panel].Clip!.ScreenArea.Contains(point))
                return false;
        return true;
    }

    void Refresh()
    {
        if (!Stale)
            return;
        Stale = false;
        Version++;
        int before = m_count;
        m_count = 0;
        m_sorted = true;
        m_panels.Clear();
        m_panels.Add(default);
        Collect(root, 0);
        if (m_count < before)
            Array.Clear(m_places, m_count, before - m_count);
        if (!m_sorted)
            m_places.AsSpan(0, m_count).Sort(s_byRank);
    }

    void Collect(Node node, short panel)
    {
        short below = panel;
        foreach (Component component in node.ComponentList)
            switch (component)
            {
                case Widget { Running: true } widget:
                    Add(widget, widget.Depth, panel);
                    break;
                case TouchArea { Running: true } area:
                    Add(area, area.Depth + (node.Get<Widget>()?.Depth ?? 0), panel);
                    break;
                case ClipPanel { Running: true } clip:
                    m_panels.Add(new(clip, panel));
                    below = (short)(m_panels.Count - 1);
                    break;
            }
        foreach (Node child in node.ChildList)
            if (child.Active)
                Collect(child, below);
    }

    void Add(Component thing, int depth, short panel)
    {
        if (m_count == m_places.Length)
            Array.Resize(ref m_places, m_count * 2);
        // sums of small steps through several parents still have to meet: a thousandth is as fine as z gets
        long rank = (long)-MathF.Round(thing.Node.WorldZ * 1000) << 32 | (uint)(depth - int.MinValue);
        m_sorted &= m_count == 0 || m_places[m_count - 1].Rank <= rank;
        m_places[m_count] = new() { Rank = rank, Order = m_count, Thing = thing, Panel = panel };
        m_count++;
    }
}
