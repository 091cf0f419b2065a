using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A bubble that points out the collect bar.</summary>
public class DiamondNotice_pre : EntryNotice
{
    public Sprite? NoticeSprite;
    public float m_DestoryDelayTIme = 6;

    protected override void OnStart() => MachineArt.Show(NoticeSprite, "Notice");

    protected override void OnEntered() => Invoke(nameof(Leave), m_DestoryDelayTIme);

    public void OnClick() => OnEntered();
}
