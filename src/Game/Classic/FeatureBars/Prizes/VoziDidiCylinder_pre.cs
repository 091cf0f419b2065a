namespace Game.Classic.FeatureBars.Prizes;

/// <summary>The tall picture that a machine may have for a reel that is full of roses.</summary>
public class VoziDidiCylinder_pre : PackageFrames
{
    public Sprite CylinderBg = null!;

    protected override void OnStart() => Show(CylinderBg, "Cylinder");
}
