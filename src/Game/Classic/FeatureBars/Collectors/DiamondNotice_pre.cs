using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A bubble that points out the collect bar.</summary>
public class DiamondNotice_pre : EntryNotice
{
    /// <summary>Seconds that the bubble stays: not long, as it covers cells of the reels.</summary>
    const float SeenTime = 2;

    public Sprite? NoticeSprite;
    public float m_DestoryDelayTIme = 6;

    protected override void OnStart()
    {
        MachineArt.Show(NoticeSprite, "Notice");
        Node.Destroy(SeenTime);
    }

    protected override void OnEntered() => Invoke(nameof(Leave), m_DestoryDelayTIme);

    public void OnClick() => OnEntered();
}
