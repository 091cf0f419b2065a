using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// A rectangle that takes the pointer. The front one in drawing order gets it and blocks those behind;
/// an area stands as deep as the widgets on its own node.
/// </summary>
public class TouchArea : Component
{
    /// <summary>Zero takes the size of the widget on the same node.</summary>
    public Vector2 Size { get; set; }

    public Vector2 Offset { get; set; }

    /// <summary>Added to the depth of the widgets on this node.</summary>
    public int Depth { get; set; }

    /// <summary>The pointer went down here and is still down.</summary>
    public bool IsPressed { get; private set; }

    public bool IsHovered { get; private set; }

    public event Action? Pressed;

    /// <summary>The pointer that went down here came up, wherever that was.</summary>
    public event Action? Released;

    /// <summary>After the release, when the pointer came up in the area and hadn't dragged.</summary>
    public event Action? Clicked;

    /// <summary>While pressed: how far the pointer moved, in layout pixels.</summary>
    public event Action<Vector2>? Dragged;

    /// <summary>Notches of the wheel above this area, up is positive.</summary>
    public event Action<float>? Scrolled;
}
