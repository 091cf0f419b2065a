namespace Game.Data.Players;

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

    public void F_SetPlayerPoint(long point)
    {
        m_NowPoint = point;
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>A change that would leave less than one coin is refused.</summary>
    public void F_ChangePlayerPoint(long change)
    {
        if (m_NowPoint + change >= 1)
            F_SetPlayerPoint(m_NowPoint + change);
    }

    /// <summary>Like <see cref="F_ChangePlayerPoint"/>, but the shown balance is left to the caller's animation.</summary>
    public void F_ChangePlayerPointOnly(long changeNum)
    {
        if (m_NowPoint + changeNum < 1)
            return;
        m_NowPoint += changeNum;
        Log.Info($"{m_NowPoint}_{changeNum}");
    }

    /// <summary>Takes the server's balance; the views count the difference in.</summary>
    void CountInUpTo(long balance)
    {
        long added = balance - m_NowPoint;
        if (added == 0)
            return;
        F_ChangePlayerPointOnly(added);
        CountWin(added);
    }

    public bool F_IsEnoughPoint(long cost) => m_NowPoint >= cost;

    public void F_SetPlayerDiam(int diam)
    {
        m_NowDaim = diam;
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    public void F_ChangePlayerDiam(int change)
    {
        if (m_NowDaim + change >= 1)
            F_SetPlayerDiam(m_NowDaim + change);
    }

    public void F_ChangePlayerDiamOnly(int change)
    {
        if (m_NowDaim + change >= 1)
            m_NowDaim += change;
    }

    /// <summary>Does nothing while the total stays the same.</summary>
    public void F_SetPlayerExp(decimal allExp, decimal levelExp)
    {
        if (allExp == m_allExp)
            return;
        (m_allExp, m_exp) = (allExp, levelExp);
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>The total stops at the next level, which only the server grants.</summary>
    public void F_AddPlayerExp(decimal exp)
    {
        m_allExp = Math.Min(m_allExp + exp, m_needExp);
        m_exp += exp;
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }
}
