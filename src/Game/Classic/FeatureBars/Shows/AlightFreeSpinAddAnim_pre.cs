using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>The picture that a machine may have for one more free spin.</summary>
public class AlightFreeSpinAddAnim_pre : ViewBase
{
    public Sprite? AlightIconBg;

    protected override void OnCreate() => MachineArt.Show(AlightIconBg, "FreeSpinAdd");
}
