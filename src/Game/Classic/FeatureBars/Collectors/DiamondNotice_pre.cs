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
        StartRoutine(AfterInSight(SeenTime, () => Node.Destroy()));
    }

    protected override void OnEntered() => StartRoutine(AfterInSight(m_DestoryDelayTIme, Leave));

    public void OnClick() => OnEntered();

    /// <summary>The time behind a popup doesn't count.</summary>
    static IEnumerator<Wait> AfterInSight(float seconds, Action act)
    {
        for (float seen = 0; seen < seconds; seen += Popups.HasPopups ? 0 : World.Delta)
            yield return Wait.Frame;
        act();
    }
}
