using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>A symbol that is alive over its cell.</summary>
public class ICONAnim_pre : FramePiece
{
    int m_IconIndex, m_EndType;

    /// <param name="endType">1 goes on for ever, others go after one pass.</param>
    public void InitICONAnim(int symbol, int endType) => (m_IconIndex, m_EndType) = (symbol, endType);

    protected override void OnStart()
    {
        WildSpr.SpriteName = $"{m_IconIndex}";
        Animate(8, 16, MachineFrames.NameOf(m_IconIndex));
    }

    protected override void F_PlayAnimEnd()
    {
        if (m_EndType == 1)
            StartPass();
        else
            Node.Destroy();
    }
}
