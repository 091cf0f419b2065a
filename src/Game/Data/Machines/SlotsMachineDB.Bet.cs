using Game.Framework.Engine;

namespace Game.Data.Machines;

/// <summary>The bet and the stake.</summary>
public partial class SlotsMachineDB
{
    public long m_selMult { get; private set; } // bet on one line
    long m_selMultLast; // bet on one line that the collect bars remember
    int m_lineNum; // lines played
    public int m_lineNum2 { get; private set; } = 1; // line multiplier of the machine
    int m_ruleNum; // the machine's line count
    long m_cost; // stake of one spin

    /// <summary>Computes the stake anew and tells everyone.</summary>
    public void costNeedUseInfo()
    {
        m_cost = m_selMult * (m_lineNum * m_lineNum2);

        NewSlotModel model = NewSlotModel.Instance;
        long before = model.totalBet;
        model.curSelMult = m_selMult * m_lineNum2;
        model.totalBet = model.curLineNum * model.curSelMult;

        m_NowMission?.ShowJackpots(m_cost);
        Send(EM_GAMEEVENT.slotsInfoChange);
        if (Take(ref isFirstInit))
            TimerUtil.Instance.StartTimer(0.5f, TellAgain);
        if (model.totalBet != before)
            Send(EM_GAMEEVENT.BetValueChange);
    }

    /// <summary>The machine's scene didn't exist yet when its first stake was computed.</summary>
    void TellAgain() => Send(EM_GAMEEVENT.slotsInfoChange);

    public void F_SetSlotsMult(bool isAdd) => SetBet(Player.F_ChangeBet(isAdd), m_lineNum);

    public void F_SetMaxBet() => SetBet(Player.F_SetMaxBet(), m_ruleNum);

    public void F_SetMinBet() => SetBet(Player.F_SetMinBet(), m_ruleNum);

    public void F_SetPlayerBet(long betRe)
    {
        Player.F_SetPlayUseBet(betRe);
        SetBet(betRe, m_ruleNum);
    }

    public void F_SetCanUseBet() => SetBet(Player.F_FindCanUseBet(m_lineNum), m_lineNum);

    /// <summary>One line more or less, round and round.</summary>
    public void F_SetUseRuleLine(bool isAdd)
    {
        int lines = m_lineNum + (isAdd ? 1 : -1);
        SetBet(m_selMult, lines > m_ruleNum ? 1 : lines < 1 ? m_ruleNum : lines);
    }

    /// <summary>The free spins of a bar have a bet of their own; after them the player has his own again.</summary>
    public void UseBetOfBar(bool inFreeSpins)
    {
        if (!inFreeSpins)
            m_selMult = m_selMultLast;
        else
            (m_selMultLast, m_selMult) = (m_selMult, FreeSpinMult != 0 ? FreeSpinMult : m_selMult);
        if (!inFreeSpins || FreeSpinMult != 0)
            costNeedUseInfo();
    }

    void SetBet(long perLine, int lines)
    {
        (m_selMult, m_lineNum) = (perLine, lines);
        costNeedUseInfo();
    }
}
