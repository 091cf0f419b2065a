using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// A rectangle that takes the pointer. The front one in drawing order gets it and blocks those behind;
/// an area stands as deep as the widget on its own node.
/// </summary>
public class TouchArea : Component
{
    int m_depth;

    /// <summary>Zero takes the box of the widget on the same node. The sign doesn't matter.</summary>
    public Vector2 Size { get; set; }

    public Vector2 Offset { get; set; }

    /// <summary>A picture right below this node that takes presses for it, too.</summary>
    public Widget? Also { get; set; }

    /// <summary>Added to the depth of the widget on this node.</summary>
    public int Depth
    {
        get => m_depth;
        set
        {
            m_depth = value;
            if (Running)
                World.Reorder();
        }
    }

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

    /// <summary>The area in its node's space.</summary>
    public Area Box
    {
        get
        {
            Vector2 half = Vector2.Abs(Size) / 2;
            if (half != Vector2.Zero)
                return new(Offset.X - half.X, Offset.Y + half.Y, Offset.X + half.X, Offset.Y - half.Y);
            Area box = Node.Get<Widget>()?.Box ?? default;
            return new(box.Left + Offset.X, box.Top + Offset.Y, box.Right + Offset.X, box.Bottom + Offset.Y);
        }
    }

    /// <summary>Its middle on the screen, where a press surely meets it unless something lies in front.</summary>
    public Vector2 ScreenCenter
    {
        get
        {
            Area box = Box;
            return Vector2.Transform(new((box.Left + box.Right) / 2, (box.Top + box.Bottom) / 2), Node.WorldMatrix);
        }
    }

    /// <summary>A pressed button that has become smaller keeps its area.</summary>
    internal bool Contains(Vector2 screenPoint)
    {
        if (!Matrix3x2.Invert(Node.WorldMatrix, out Matrix3x2 inverse))
            return false;
        Vector2 point = Vector2.Transform(screenPoint, inverse) * Node.Squeeze;
        return Box.Contains(point) || (Also.Exists() && Also.Box.Contains(point - new Vector2(Also.Node.X, Also.Node.Y)));
    }

    /// <summary>Then a scroll panel around it leaves the drag to it.</summary>
    internal bool TakesDrags => Dragged != null;

    protected internal virtual void OnPress()
    {
        IsPressed = true;
        Pressed?.Invoke();
    }

    protected internal virtual void OnRelease()
    {
        IsPressed = false;
        Released?.Invoke();
    }

    protected internal virtual void OnClick() => Clicked?.Invoke();

    protected internal virtual void OnDrag(Vector2 way) => Dragged?.Invoke(way);

    protected internal virtual void OnScroll(float notches) => Scrolled?.Invoke(notches);

    protected internal virtual void OnHover(bool hovered) => IsHovered = hovered;
}
