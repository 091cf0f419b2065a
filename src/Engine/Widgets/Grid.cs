using System.Numerics;

namespace Engine.Widgets;

/// <summary>Puts the children of its node in rows and columns, from the top left.</summary>
public sealed class Grid : Component
{
    public Vector2 CellSize { get; set; } = new(100, 100);

    /// <summary>Children in one line before the next begins; 0 is one endless line.</summary>
    public int PerLine { get; set; }

    /// <summary>Fills columns from top to bottom instead of rows.</summary>
    public bool Vertical { get; set; }

    /// <summary>Leaves out children that are switched off.</summary>
    public bool SkipHidden { get; set; } = true;

    /// <summary>By name instead of by their order.</summary>
    public bool Sorted { get; set; }

    /// <summary>Around the node instead of right and down from it.</summary>
    public bool Centered { get; set; }

    /// <summary>Arranges in the next frame, once.</summary>
    public void Reposition() { }

    public void RepositionNow() { }
}
