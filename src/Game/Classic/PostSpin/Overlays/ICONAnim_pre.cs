using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>One of the two high symbols, a scatter or a wild, alive over a cell.</summary>
public class ICONAnim_pre : FramePiece
{
    int m_IconIndex, m_EndType;

    /// <param name="endType">1 goes on for ever, others go after one pass.</param>
    public void InitICONAnim(int symbol, int endType) => (m_IconIndex, m_EndType) = (symbol, endType);

    protected override void OnStart()
    {
        int symbol = m_IconIndex is 8 or 9 or 13 ? m_IconIndex : Wild;
        WildSpr.SpriteName = $"{symbol}";
        Animate(8, 16, MachineFrames.NameOf(symbol));
    }

    protected override void F_PlayAnimEnd()
    {
        if (m_EndType == 1)
            StartPass();
        else
            Node.Destroy();
    }
}
