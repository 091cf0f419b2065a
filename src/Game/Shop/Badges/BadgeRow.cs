using System.Numerics;

namespace Game.Shop.Badges;

/// <summary>Lines up those of its badges that show, and makes them smaller when they are many. A badge shows with its first child.</summary>
public class BadgeRow : Component
{
    /// <summary>From one badge to the next.</summary>
    public Vector2 step;

    /// <summary>So many fit in their full size.</summary>
    public float room = 3;

    protected override void OnLateFrame()
    {
        int shown = 0;
        for (int i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i].Children[0].ActiveSelf)
                Node.Children[i].Position = new(step * shown++, 0);
        Node.Scale = new(shown > room ? room / shown : 1);
    }
}
