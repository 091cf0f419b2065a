using System.Xml;

namespace Game.Data.Players;

public partial class LevelDB
{
    /// <summary>Begins the warning that the balance was wrong though no request had failed.</summary>
    public const string WrongBalance = "The balance was not the server's";

    /// <summary>How many coins more than ours the server's balance had, when a reply about something else told it.</summary>
    long m_missing;

    /// <summary>The balance that the reply being read tells, until all readers have had their part of it.</summary>
    long? m_told;

    /// <summary>The balance after all that the reply being read pays.</summary>
    long? m_whole;

    /// <summary>The stake of a spin that the server hasn't played yet. The player's coins are without it.</summary>
    long m_stake;

    /// <summary>A failed request, or the player's absence, explains the missing coins.</summary>
    bool m_isExplained;

    bool m_mayGain;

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

    /// <summary>A request has failed: whether the server has played or paid is unknown.</summary>
    public bool IsBalanceInDoubt { get; set; }

    /// <summary>Takes over the balance that the server has told; the screen is left to the views that count it.</summary>
    public void TakeBalance(long balance)
    {
        m_NowPoint = balance - m_stake;
        m_missing = 0;
        IsBalanceInDoubt = false;
    }

    /// <summary>The same where the balance has a prize that a window is still to show.</summary>
    public void TakePrize(long balance)
    {
        UnseenPrize.Await(balance - m_NowPoint);
        TakeBalance(balance);
    }

    /// <summary>Takes over the balance that a part of a reply tells. What other parts pay is in it, though they add it once more.</summary>
    public void TakeWholeBalance(long balance)
    {
        TakeBalance(balance);
        m_whole = balance;
    }

    /// <summary>Takes over the balance that a spin's result tells.</summary>
    public void TakeBalance(Reply result)
    {
        m_stake = 0;
        if (!result.Read("plg", out long balance))
            return;
        bool isNew = balance != m_NowPoint;
        TakeBalance(balance);
        if (isNew)
            Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>Takes the stake of a spin before the server does.</summary>
    public void TakeStake(long stake)
    {
        m_stake = F_IsEnoughPoint(stake) ? stake : 0;
        Lose(m_stake);
    }

    /// <summary>Takes coins that the player has staked: they may be his last.</summary>
    public void Lose(long coins)
    {
        m_NowPoint -= coins;
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>Gives the stake back: the spin hasn't been played, as far as the game knows.</summary>
    public void ReturnStake()
    {
        m_NowPoint += m_stake;
        m_stake = 0;
    }

    /// <summary>Takes over the server's balance, and the screen follows at once.</summary>
    public void F_SetPlayerPoint(long point)
    {
        TakeBalance(point);
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>Adds to the balance, or takes from it; a change that would leave less than one coin is refused.</summary>
    public void F_ChangePlayerPoint(long change)
    {
        if (m_NowPoint + change < 1)
            return;
        m_NowPoint += change;
        Send(EM_GAMEEVENT.PlayerInfoChange);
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
    public void CountInUpTo(long balance)
    {
        long added = balance - m_NowPoint;
        TakePrize(balance);
        if (added != 0)
            CountWin(added);
    }

    /// <summary>
    /// To be called when all readers of a reply have had their part: the balance that it tells should agree with what they have added.
    /// </summary>
    public void CompareBalance()
    {
        if (m_whole is { } whole)
            TakeBalance(whole);
        m_whole = null;
        if (m_told is { } balance)
        {
            m_missing = balance - m_stake - m_NowPoint;
            m_isExplained |= m_mayGain && m_missing > 0;
        }
        (m_told, m_mayGain) = (null, false);
    }

    /// <summary>Says that the reply being read may pay what has ended while the player was away, and tell no more of it than the balance.</summary>
    public void ExpectGains() => m_mayGain = true;

    public void AskBalance() => Post("getSlotClaim", EndDoubt, ("stu", 0));

    void EndDoubt(string xml, XmlDocument? document)
    {
        if (!Open(xml, document, out Reply root) || !root["playerclaim"].Exists)
            return;
        UserCollect_CallBack(xml, m_xmlDoc);
        CompareBalance();
        IsBalanceInDoubt = false;
        m_isExplained = m_missing != 0;
        if (Slots.IsStateUnknown)
            Slots.AskState(atRest: true);       // the first question was lost like the spin
    }

    /// <summary>Makes the noted balance the player's, unless a spin may have changed it since; true when that changes it.</summary>
    public bool SettleBalance()
    {
        if (m_missing == 0 || IsBalanceInDoubt)
            return false;
        if (!m_isExplained)
            Log.Warning($"{WrongBalance}: {m_NowPoint:n0} misses {m_missing:n0}");
        m_isExplained = false;
        F_SetPlayerPoint(m_NowPoint + m_missing);
        return true;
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

    /// <summary>Takes over the player's experience; does nothing while the total stays the same.</summary>
    public void F_SetPlayerExp(decimal allExp, decimal levelExp)
    {
        if (allExp == m_allExp)
            return;
        (m_allExp, m_exp) = (allExp, levelExp);
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>Adds experience; the total stops at the next level, which only the server grants.</summary>
    public void F_AddPlayerExp(decimal exp)
    {
        m_allExp = Math.Min(m_allExp + exp, m_needExp);
        m_exp += exp;
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }
}
