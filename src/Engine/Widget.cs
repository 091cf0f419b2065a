using System.Numerics;

namespace Engine;

/// <summary>Something to be seen, with a size of its own that children don't inherit.</summary>
public abstract class Widget : Component
{
    /// <summary>Width and height in layout pixels.</summary>
    public Vector2 Size { get; set; } = new(100, 100);

    public Color Color { get; set; } = Color.White;

    /// <summary>Among widgets at the same z the higher one is in front.</summary>
    public int Depth { get; set; }
}
