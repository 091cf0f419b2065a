using System.Numerics;

namespace Engine.Widgets;

/// <summary>What hangs below shows, and can be touched, only inside a rectangle around this node.</summary>
public class ClipPanel : Component
{
    public Vector2 ClipCenter { get; set; }
    public Vector2 ClipSize { get; set; } = new(100, 100);

    /// <summary>The rectangle in this node's space.</summary>
    public Area ClipArea => new(ClipCenter.X - ClipSize.X / 2, ClipCenter.Y + ClipSize.Y / 2, ClipCenter.X + ClipSize.X / 2, ClipCenter.Y - ClipSize.Y / 2);

    /// <summary>On the screen. Where it reaches from side to side of the layout, it does so in the window.</summary>
    internal Area ScreenArea
    {
        get
        {
            Area area = ClipArea.Transform(Node.WorldMatrix), window = Area.Around(World.WindowArea);
            (bool across, bool down) = World.Spans(area);
            area = area.Cut(Area.Around(World.ScreenSize));
            return new(across ? window.Left : area.Left, down ? window.Top : area.Top, across ? window.Right : area.Right, down ? window.Bottom : area.Bottom);
        }
    }
}
