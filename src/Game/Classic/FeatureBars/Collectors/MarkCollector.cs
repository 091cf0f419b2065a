using System.Numerics;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A row of marks that symbols fly into. It lights them a moment after they have arrived, once for all.</summary>
public abstract class MarkCollector : FeatureBar
{
    const float m_DiamondFinishTime = 0.5f;

    public Template CollectSpriteIcon = null!;

    /// <summary>Between the sound of their arrival and the marks.</summary>
    public float m_DelayCollectTime = 0.1f;

    bool m_isAwaited;

    protected abstract void LightMarks();

    protected void Collect(List<int> cells, Func<int, Vector3> target)
    {
        Play("CollectStart");
        m_isAwaited = true;
        foreach (int cell in cells)
            FlyIn(CollectSpriteIcon, nameof(CollectSpriteIcon), cell, target(cell));
        if (cells.Count == 0)
            EndWalletPoint();
    }

    public void EndWalletPoint()
    {
        if (m_isAwaited)
            StartRoutine(Finish());
        m_isAwaited = false;
    }

    IEnumerator<Wait> Finish()
    {
        yield return Wait.Seconds(m_DiamondFinishTime);
        Play("CollectFinish");
        yield return Wait.Seconds(m_DelayCollectTime);
        LightMarks();
        End();
    }
}
