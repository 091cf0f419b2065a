using System.Numerics;

namespace Engine.Widgets;

/// <summary>What hangs below shows, and can be touched, only inside a rectangle around this node.</summary>
public class ClipPanel : Component
{
    public Vector2 ClipCenter { get; set; }
    public Vector2 ClipSize { get; set; } = new(100, 100);
}
