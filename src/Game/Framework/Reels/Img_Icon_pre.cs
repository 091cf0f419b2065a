using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>A symbol as the machine being played draws it, outside its reels.</summary>
[Unused("for templates; none needs it now")]
public class Img_Icon_pre : ViewBase
{
    /// <summary>For most machines, for symbols of 3 x 3 cells, and for the two kinds of large pictures.</summary>
    public Atlas? IconAtlas, IconAtlas2, IconAtlas3, IconAtlas4;

    public Sprite IconSprite = null!;

    protected override void OnStart()
    {
        (IconSprite.Atlas, float size) =
            Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree ? (IconAtlas2, 184)
            : Slots.V_SlotIcon.Count == 0 ? (IconAtlas, 184)
            : Slots.V_SlotIcon.Contains("1") ? (IconAtlas4, 220)
            : (IconAtlas3, 220);
        IconSprite.Size = new Vector2(size);
    }
}
