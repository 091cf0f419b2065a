using Game.Features;

namespace Game.Classic.FeatureBars;

/// <summary>A sprite that shows frames from the machine's package, in their natural size.</summary>
public abstract class PackageFrames : ViewBase
{
    /// <summary>Says where the frames lie in the machine's picture: its sprites have their places.</summary>
    public Atlas? WildAtlas;

    protected void Show(Sprite sprite, string picture)
    {
        sprite.Atlas = MachineFrames.InitWildAnimRes(picture, WildAtlas);
        sprite.SpriteName = "01";
        sprite.MakePixelPerfect();
    }
}
