namespace Game.Classic.FeatureBars.Shows;

/// <summary>The machine's wild, as the phoenix throws it.</summary>
public class AlightWildAnim_pre : PackageFrames
{
    public Sprite AlightWildBg = null!;

    protected override void OnCreate() => Show(AlightWildBg, "WildAnim");
}
