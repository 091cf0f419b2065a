namespace Game.Commerce.Badges;

/// <summary>A badge that shows whether its promotion doubles or triples, now and then with a burst.</summary>
public abstract class FactorBadge(EM_ActiveType effect) : CountdownBadge(effect)
{
    /// <summary>Seconds until the burst may stay on again.</summary>
    const float m_ChangeTime2 = 120;

    /// <summary>The factor, and the burst that goes with it.</summary>
    public Node X2MainEff = null!, X3MainEff = null!;

    public Node? X2Eff, X3Eff;

    bool m_IfEff = true;
    float m_ChangeTimeGo2;

    protected override void OnFrame()
    {
        if ((m_ChangeTimeGo2 += World.Delta) > m_ChangeTime2)
            (m_ChangeTimeGo2, m_IfEff) = (0, true);
        base.OnFrame();
    }

    public override void SetInfoOn()
    {
        base.SetInfoOn();
        float factor = Settings.F_GetActiveEff(Effect);
        X2MainEff.SetActive(factor == 2);
        X3MainEff.SetActive(factor == 3);
        X2Eff?.SetActive(m_IfEff && factor == 2);
        X3Eff?.SetActive(m_IfEff && factor == 3);
        if (m_IfEff)
            (m_ChangeTimeGo2, m_IfEff) = (0, false);
    }
}
