namespace Game.Shop.Badges;

/// <summary>Experience counts two or three times. This badge comes with the news, without waiting for the picture.</summary>
public class ExpDouble_pre : CountdownBadge
{
    /// <summary>Seconds until the burst may stay on again.</summary>
    const float m_ChangeTime2 = 120;

    /// <summary>The factor, and the burst that goes with it.</summary>
    public Node X2MainEff = null!, X3MainEff = null!;

    public Node? X2Eff, X3Eff;

    /// <summary>Marks of a higher and of a faster hourly bonus.</summary>
    public Node? TimeActiveEff, TimeActiveEff2;

    bool m_IfEff = true;
    float m_ChangeTimeGo2;

    public ExpDouble_pre() : base(effect: 1) => m_checkPicTimeGo = 5;

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        LevelDB player = m_ControlMgr.m_DBMgr.m_LvDB;
        TimeActiveEff?.SetActive(player.TimeBonusActivity != 1);
        TimeActiveEff2?.SetActive(player.TimeCostActivity != 1);
        LookUp();
        if (Runs)
            SetInfoOn();
    }

    protected override void OnFrame()
    {
        if ((m_ChangeTimeGo2 += World.Delta) > m_ChangeTime2)
            (m_ChangeTimeGo2, m_IfEff) = (0, true);
        base.OnFrame();
    }

    public override void SetInfoOn()
    {
        base.SetInfoOn();
        float factor = Promotions.F_GetActiveEff(Effect);
        if (factor is 2 or 3)
        {
            X2MainEff.SetActive(factor == 2);
            X3MainEff.SetActive(factor == 3);
        }
        X2Eff?.SetActive(m_IfEff && factor == 2);
        X3Eff?.SetActive(m_IfEff && factor == 3);
        if (m_IfEff)
            (m_ChangeTimeGo2, m_IfEff) = (0, false);
    }
}
