using Game.Features;

namespace Game.MiniGames.Scenes;

/// <summary>The burst with which a box opens. Its box is told of the end.</summary>
public class OpenBox_pre : PickPiece
{
    const int Steps = 15;

    public Sprite SpecAnimImg = null!;

    /// <summary>The explosion that two machines have in its place.</summary>
    public Node BaoEff = null!;

    public int AnimSpeed = 25;

    readonly AnimHandle m_animator = new();

    public void F_Init(string anim)
    {
        if (Slots.V_DiamondBarName is "RezeveDoz" or "RerizevIva")
        {
            BaoEff.SetActive(true);
            Invoke(nameof(End), 1);
            return;
        }
        SpecAnimImg.Node.SetActive(true);
        m_animator.Load(SpecAnimImg, Frames(anim));
        m_animator.AnimPlaySpeed = AnimSpeed;
        m_animator.PlayPasses(Steps, 1, End);
    }

    protected override void OnFrame() => m_animator.F_Update();

    void End()
    {
        Node.SetActive(false);
        Node.Parent!.Send(nameof(PlayGameClickBox_pre.OpenShowEnd));
    }
}
