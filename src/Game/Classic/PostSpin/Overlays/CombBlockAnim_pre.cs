namespace Game.Classic.PostSpin.Overlays;

/// <summary>The frame around a block of equal symbols, hung on its top left corner. Some machines show one large symbol in it.</summary>
public class CombBlockAnim_pre : FramePiece
{
    public Node X2Pre = null!, X3Pre = null!;

    /// <summary>The ground of the large symbol.</summary>
    public Sprite Ground = null!;

    public void Init(EM_IconBlockType type)
    {
        if (type == EM_IconBlockType.None)
            return;
        bool isLarge = type == EM_IconBlockType.Block3x3;
        (isLarge ? X3Pre : X2Pre).SetActive(true);
        if (!Animate(10, 16, isLarge ? Slots.V_CombBlockInfo.Same3x3 : Slots.V_CombBlockInfo.Same2x2))
            return;
        float width = 184 * (int)type;
        Ground.Size = WildSpr.Size = new(width);
        Ground.Node.Position = new(width / 2, -width / 2, 1);
        Ground.Node.SetActive(true);
    }
}
