using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>Shows breaking news only where the reels are.</summary>
public class BreakingNewAdapter_pre : Component
{
    /// <summary>The width of most machines' reels.</summary>
    const float UsualWidth = 920;

    public ClipPanel maskPanel = null!;

    /// <summary>What is shown; narrower reels have it smaller, so that its words are whole.</summary>
    public Node show = null!;
    public float offsetX, offsetY;
    public bool lockX = true;

    float _w, _h;

    protected override void OnEnable()
    {
        string panel = NewSlotCtrl.Instance.Exists() ? "SlotPanel" : "Img_Panel";
        if (World.Find(panel) is null || World.Find(panel + "_TopLeft") is not { } topLeft || World.Find(panel + "_BottomRight") is not { } bottomRight)
            return;
        (_w, _h) = (bottomRight.X - topLeft.X, topLeft.Y - bottomRight.Y);
        show.Scale = new(Math.Min(1, _w / UsualWidth));
        Clip();
    }

    protected override void OnFrame()
    {
        Node.Position = new(lockX ? Node.X : offsetX, offsetY, Node.Z);
        Clip();
    }

    void Clip() => (maskPanel.ClipCenter, maskPanel.ClipSize) = (Vector2.Zero, new(_w, _h));
}
