using System.Numerics;

namespace Game.Lobby.Widgets;

/// <summary>Piles up, from its own place, those of its widgets that show something, so that no gap stays where one is missing.</summary>
public class WidgetStack : Component
{
    const float PixelsPerSecond = 300;

    /// <summary>From the bottom up. They may belong anywhere in the scene.</summary>
    public Node[] Widgets = [];

    public float Step = 42;

    readonly HashSet<Node> m_showing = [];

    protected override void OnLateFrame()
    {
        Vector3 place = Node.WorldPosition;
        foreach (Node widget in Widgets)
        {
            if (!widget.Exists() || !widget.Active || widget.GetInChildren<Sprite>() is null)
            {
                m_showing.Remove(widget);
                continue;
            }
            // a newcomer is there at once, the others make room
            Vector3 goal = widget.Parent!.ToLocal(place);
            float reach = m_showing.Add(widget) ? float.MaxValue : PixelsPerSecond * World.Delta;
            (widget.X, widget.Y) = (goal.X, widget.Y + Math.Clamp(goal.Y - widget.Y, -reach, reach));
            place.Y += Step;
        }
    }
}
