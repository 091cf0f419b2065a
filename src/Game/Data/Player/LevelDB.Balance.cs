namespace Game.Data.Player;

public partial class LevelDB
{
    public long m_NowPoint;
    public int m_NowDaim;

    /// <summary>Experience inside the level and the level's span: the two ends of the level bar.</summary>
    public decimal m_exp, m_NowNeedExp;

    /// <summary>Total experience, and the total at which the next level is reached.</summary>
    public decimal m_allExp, m_needExp;

    public int m_level;

    public long V_GetNowPoint => m_NowPoint;
    public int V_GetNowDaim => m_NowDaim;
    public int V_Level => m_level;
    public decimal V_CutExpNum => m_exp;
    public decimal V_NowNeedExpNum => m_NowNeedExp;
    public decimal V_ExpNum => m_allExp;
    public decimal V_NeedExpNum => m_needExp;

    public void F_SetPlayerPoint(long point) { }

    public void F_ChangePlayerPoint(long change) { }

    public void F_ChangePlayerPointOnly(long changeNum) { }

    public bool F_IsEnoughPoint(long cost) => m_NowPoint >= cost;

    public void F_SetPlayerDiam(int diam) { }

    public void F_ChangePlayerDiam(int change) { }

    public void F_ChangePlayerDiamOnly(int change) { }

    public void F_SetPlayerExp(decimal allExp, decimal levelExp) { }

    public void F_AddPlayerExp(decimal exp) { }
}
