using System.Numerics;

namespace Engine.Widgets;

/// <summary>A clipped view on something larger, which the player drags. What moves is the node <see cref="Content"/>.</summary>
public sealed class ScrollPanel : ClipPanel
{
    /// <summary>The node that moves; without one it is the first child.</summary>
    public Node? Content { get; set; }

    /// <summary>How far the content follows the finger in each direction: (1, 0) scrolls sideways, (0, 1) up and down.</summary>
    public Vector2 DragScale { get; set; } = new(0, 1);

    /// <summary>Off: the player can't drag; code still moves the content.</summary>
    public bool Dragging { get; set; } = true;

    /// <summary>How long the content glides on after a drag; 0 stops it at once.</summary>
    public float Momentum { get; set; } = 1;

    /// <summary>The content may be dragged beyond its ends, and springs back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Free room around the content, in layout pixels.</summary>
    public Vector2 Padding { get; set; }

    public ScrollBar? HorizontalBar { get; set; }
    public ScrollBar? VerticalBar { get; set; }

    /// <summary>0 shows the left or top end, 1 the right or bottom one.</summary>
    public float ValueX { get; set; }
    public float ValueY { get; set; }

    /// <summary>After a drag the content stops with one of its children in the middle.</summary>
    public bool Snap { get; set; }

    /// <summary>The child in the middle when snapping; -1 without children.</summary>
    public int Page { get; private set; } = -1;

    public event Action? Pressed;
    public event Action? DragStarted;
    public event Action? DragEnded;

    /// <summary>Another child came into the middle: the page left behind, the new one.</summary>
    public event Action<int, int>? PageChanged;

    /// <summary>Moves the content smoothly to a place; a drag ends the move without the call.</summary>
    public void SpringTo(Vector2 place, float strength = 13, Action? arrived = null) { }

    public void SpringToPage(int page, float strength = 13, Action? arrived = null) { }

    public void StopMoving() { }

    /// <summary>Back to the left or top end, at once.</summary>
    public void ResetToStart() { }
}
