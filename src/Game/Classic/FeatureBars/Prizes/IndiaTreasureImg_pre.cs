using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>The title that a machine may have for its three shared jackpots.</summary>
public class IndiaTreasureImg_pre : ViewBase
{
    public Sprite? UpImgSprite;

    protected override void OnCreate() => MachineArt.Show(UpImgSprite, "jackpot");
}
