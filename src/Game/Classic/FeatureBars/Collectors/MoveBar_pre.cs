using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A bar that fills for each of five rewards. The chain goes on while it does.</summary>
public class MoveBar_pre : TopMoveBar
{
    const float LeastPace = 0.002f;

    public Slider MoveIconScrollBar = null!;
    public Sprite? MoveBarBg, IconBg;
    public List<Sprite> Step = [];

    /// <summary>Shines while the bar is full.</summary>
    public TweenAlpha FullLight = null!;

    /// <summary>The fill that the bar is on its way to.</summary>
    float NowNum;

    protected override string Room => "min";
    protected override Node Target => FullLight.Node;

    protected override void Restore()
    {
        MachineArt.Show(MoveBarBg, "MoveBar");
        MachineArt.Show(IconBg, "IconBG");
        foreach ((int index, Sprite step) in Step.Index())
            MachineArt.Show(step, $"{index + 1}");
        MoveIconScrollBar.Value = Machine.NowTopCollectNum / Machine.AllTopCollectNum;
        On(EM_GAMEEVENT.CanSpin, FullLight.PlayReverse);
    }

    protected override void Advance()
    {
        NowNum = Math.Min(1, Slots.NowTopCollectNum / Slots.AllTopCollectNum);
        LightRewards(Slots.RewardTopCollectNum);
        End();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        float fill = MoveIconScrollBar.Value;
        if (fill >= NowNum)
            return;
        MoveIconScrollBar.Value = Math.Min(NowNum, fill + (NowNum - fill) * World.Delta + LeastPace);
        if (MoveIconScrollBar.Value < 1)
            return;
        NowNum = 0;
        FullLight.PlayForward();
        Play("CollectMaxAudio");
        After(1, () =>
        {
            MoveIconScrollBar.Value = 0;
            CreatReward();
        });
    }
}
