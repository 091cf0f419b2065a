using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>A symbol of a position bonus, alive for one pass.</summary>
public class PositionBonusAnim_pre : FramePiece
{
    protected override void OnStart() => Animate(8, 16, "PositionBonus", "icon_18_Anim");

    protected override void F_PlayAnimEnd() => Node.Destroy();
}
