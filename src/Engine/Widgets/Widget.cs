using System.Numerics;

namespace Engine.Widgets;

/// <summary>Something to be seen, with a size of its own that children don't inherit.</summary>
public abstract class Widget : Component
{
    int m_depth;

    /// <summary>Width and height in layout pixels.</summary>
    public virtual Vector2 Size { get; set; } = new(100, 100);

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>Which point of the widget lies on its node: (0, 0) is the bottom left corner, (0.5, 0.5) the middle.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    public Color Color { get; set; } = Color.White;

    /// <summary>Grey as long as its button is off, whatever its own look.</summary>
    internal bool Dimmed { get; set; }

    /// <summary>Shows all on a node and below it in grey, or as it is.</summary>
    public static void Dim(Node node, bool dimmed)
    {
        foreach (Widget widget in node.GetAllInChildren<Widget>())
            widget.Dimmed = dimmed;
    }

    /// <summary>Drawing it failed; once is enough for the log.</summary>
    internal bool Broken { get; set; }

    /// <summary>The colour's alpha.</summary>
    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>Among widgets at the same z the higher one is in front.</summary>
    public int Depth
    {
        get => m_depth;
        set
        {
            if (m_depth == value)
                return;
            m_depth = value;
            if (Running)
                World.Reorder();
        }
    }

    /// <summary>What the widget covers, in its node's space.</summary>
    public virtual Area Box
    {
        get
        {
            float left = -Size.X * Pivot.X, bottom = -Size.Y * Pivot.Y;
            return new(left, bottom + Size.Y, left + Size.X, bottom);
        }
    }

    protected internal abstract void Draw(Brush brush);
}
