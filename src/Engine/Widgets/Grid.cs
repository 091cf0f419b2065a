using System.Numerics;

namespace Engine.Widgets;

/// <summary>Puts the children of its node in rows and columns, from the top left. It does so when it appears and when it is asked.</summary>
public sealed class Grid : Component
{
    static readonly Comparison<Node> s_byName = static (a, b) => string.CompareOrdinal(a.Name, b.Name);

    readonly List<Node> m_row = [];
    bool m_asked = true;

    public Vector2 CellSize { get; set; } = new(100, 100);

    /// <summary>Children in one line before the next begins; 0 is one endless line.</summary>
    public int PerLine { get; set; }

    /// <summary>Fills columns from top to bottom instead of rows.</summary>
    public bool Vertical { get; set; }

    /// <summary>Leaves out children that are switched off.</summary>
    public bool SkipHidden { get; set; } = true;

    /// <summary>Places the children by name instead of by their order in the tree.</summary>
    public bool Sorted { get; set; }

    /// <summary>Places the children around the node instead of right and down from it.</summary>
    public bool Centered { get; set; }

    /// <summary>Arranges before the next picture, once.</summary>
    public void Reposition() => m_asked = true;

    /// <summary>Its first frame comes after the next picture, and finds what has changed until then.</summary>
    internal void RepositionAhead()
    {
        if (!m_asked || !Running)
            return;
        RepositionNow();
        m_asked = true;
    }

    protected internal override void OnLateFrame()
    {
        if (m_asked)
            RepositionNow();
    }

    public void RepositionNow()
    {
        m_asked = false;
        m_row.Clear();
        foreach (Node child in Node.ChildList)
            if (child.ActiveSelf || !SkipHidden)
                m_row.Add(child);
        if (Sorted)
            m_row.Sort(s_byName);

        int perLine = PerLine > 0 ? PerLine : Math.Max(1, m_row.Count);
        int lines = (m_row.Count + perLine - 1) / perLine, longest = Math.Min(perLine, m_row.Count);
        Vector2 first = !Centered ? Vector2.Zero : new Vector2((Vertical ? lines : longest) - 1, (Vertical ? longest : lines) - 1) / 2;
        for (int i = 0; i < m_row.Count; i++)
        {
            (int line, int place) = Math.DivRem(i, perLine);
            (int column, int row) = Vertical ? (line, place) : (place, line);
            m_row[i].Position = new((column - first.X) * CellSize.X, (first.Y - row) * CellSize.Y, m_row[i].Z);
        }
        m_row.Clear();
    }
}
