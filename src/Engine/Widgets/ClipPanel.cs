using System.Numerics;

namespace Engine.Widgets;

/// <summary>What hangs below shows, and can be touched, only inside a rectangle around this node.</summary>
public class ClipPanel : Component
{
    public Vector2 ClipCenter { get; set; }
    public Vector2 ClipSize { get; set; } = new(100, 100);

    /// <summary>The rectangle in this node's space.</summary>
    public Area ClipArea => new(ClipCenter.X - ClipSize.X / 2, ClipCenter.Y + ClipSize.Y / 2, ClipCenter.X + ClipSize.X / 2, ClipCenter.Y - ClipSize.Y / 2);

    internal Area ScreenArea => ClipArea.Transform(Node.WorldMatrix);
}
