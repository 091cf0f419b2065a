namespace Game.Classic.PostSpin.Overlays;

/// <summary>A symbol that a bar collects: it plays once, and tells the bar.</summary>
public class Icon_16Anim_pre : FramePiece
{
    Node? m_father;

    /// <summary>It stays where it was made in the world, below a bar that stands at x and y.</summary>
    public void F_Init(float PosX, float PosY, float PosZ, Node Father)
    {
        Node.Position = new(Node.WorldPosition.X - PosX, Node.WorldPosition.Y - PosY, PosZ);
        F_Init2(Father);
    }

    public void F_Init2(Node Father) => m_father = Father;

    protected override void OnStart() => WildSpr.Enabled = Animate(15, 16, "icon_16_Anim");

    protected override void F_PlayAnimEnd()
    {
        m_father.OrNull()?.Send("EndIcon16_Anim");
        Node.Destroy();
    }
}
