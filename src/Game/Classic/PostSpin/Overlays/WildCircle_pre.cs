namespace Game.Classic.PostSpin.Overlays;

/// <summary>A wild in a turning ring, which stops on a multiplier.</summary>
public class WildCircle_pre : FramePiece
{
    public Tween Ring = null!;

    /// <summary>The multiplier, for machines without frames that show it.</summary>
    public Node Stopped = null!;

    bool m_hasStopped;

    protected override void OnStart() => Animate(16, 16, "WildAnim");

    public void StopCircleAnim(string stop)
    {
        Log.Info("the wild has stopped turning");
        Ring.Enabled = false;
        m_hasStopped = Animate(8, 15, "StopCircleWild" + stop);
        if (m_hasStopped)
            return;
        Animate(8, 16, "WildAnim");
        Stopped.SetActive(true);
        Stopped.GetInChildren<Label>()!.Text = "x" + stop;
    }

    protected override void F_PlayAnimEnd()
    {
        if (!m_hasStopped)
            StartPass();
    }
}
