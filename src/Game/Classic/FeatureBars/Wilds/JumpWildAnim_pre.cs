namespace Game.Classic.FeatureBars.Wilds;

/// <summary>The machine's wild, as a jumper leaves it.</summary>
public class JumpWildAnim_pre : PackageFrames
{
    public Sprite JumpWildBg = null!;

    protected override void OnCreate() => Show(JumpWildBg, "WildAnim");
}
