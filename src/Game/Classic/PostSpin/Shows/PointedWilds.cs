namespace Game.Classic.PostSpin.Shows;

/// <summary>A show in which one piece plays, and then cells turn wild.</summary>
public abstract class PointedWilds : FeatureShow
{
    const float m_ChangeWildTime = 2;

    public Template IconAdnim = null!;

    /// <summary>The sound that goes round while the piece plays.</summary>
    protected AudioSourceItem? m_loop;

    protected bool m_IfStartChangeWild;

    /// <param name="rest">Seconds between the piece's going and the end.</param>
    protected IEnumerator<Wait> PlayAndChange(Node piece, List<int> cells, float rest, string end)
    {
        yield return Wait.Until(() => m_IfStartChangeWild);
        m_loop?.Stop();
        AudioSourceItem? change = cells.Count > 0 ? Play("WildChanger") : null;
        StartRoutine(ChangeInTurn(cells, Wild));
        if (cells.Count > 0)
            yield return Wait.Seconds(m_ChangeWildTime);
        piece.Destroy();
        change?.Stop();
        yield return Wait.Seconds(rest);
        m_Father.Send(end);
    }
}
