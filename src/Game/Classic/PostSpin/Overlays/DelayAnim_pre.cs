namespace Game.Classic.PostSpin.Overlays;

/// <summary>The flash with which the diamond bar collects: it plays once, and tells the bar that it hangs in.</summary>
public class DelayAnim_pre : FramePiece
{
    public void F_Init(float PosX, float PosY) => Node.Position = new(Node.X - PosX, Node.Y - PosY, -5);

    protected override void OnStart() => WildSpr.Enabled = Animate(15, 16, "CollectAnim");

    protected override void F_PlayAnimEnd()
    {
        Node.Parent!.Send("EndDelayAnim");
        Node.Destroy();
    }
}
