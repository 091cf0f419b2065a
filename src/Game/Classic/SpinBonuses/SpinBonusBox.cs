using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.SpinBonuses;

/// <summary>A box of a spin bonus.</summary>
public abstract class SpinBonusBox : FramePiece
{
    protected static readonly Color Picked = new(1, 1, 0.4f), Missed = new(0.6f, 0.6f, 0.6f);

    public Sprite CovertImg = null!;
    public TouchArea ClickBox = null!;
    public Label ScoreLab = null!;

    /// <summary>Light and coins around what the player has found.</summary>
    public Node Found = null!;

    protected int m_Index = -1;

    SpinBonusGame m_Parent = null!;

    public bool IsOpen { get; private set; }

    public void F_InitBox(int index, SpinBonusGame parent) => (m_Index, m_Parent, ClickBox.Enabled) = (index, parent, false);

    public void OnClick() => m_Parent.ClickSpinBonusBtn(m_Index);

    /// <param name="ifCLick">False when the end of the game turns it over.</param>
    public virtual void F_SetPicksNum(long value, bool ifCLick)
    {
        IsOpen = true;
        CovertImg.Node.SetActive(false);
        (ScoreLab.Text, ScoreLab.Color) = ($"{value:n0}", ifCLick ? Picked : Missed);
        ScoreLab.Node.SetActive(true);
        Found.SetActive(ifCLick);
    }

    protected void PlayEffect() => WildSpr.Node.SetActive(Animate(15, 15, "SpinBonusEff"));

    protected override void F_PlayAnimEnd() => WildSpr.Node.SetActive(false);
}
