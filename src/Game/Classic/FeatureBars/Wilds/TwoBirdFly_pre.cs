using Game.Classic.PostSpin;
using Game.Features;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Shows the one of the two birds that has left its post to turn symbols wild.</summary>
public class TwoBirdFly_pre : ViewBase
{
    public List<Node> BirdObj = [];

    protected override void OnStart()
    {
        BirdObj[World.Find<SlotsRewardMgr>("RewardPanel")!.RffNum].SetActive(true);
        MachineArt.Play("TwoBirdFlyAudio");
    }
}
