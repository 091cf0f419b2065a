namespace Game.Data.Machines;

/// <summary>Free spins, respins and the double-up game; the counts of a running free-spin run are kept with the machine.</summary>
public partial class SlotsMachineDB
{
    int m_FreeNewNum; // free spins newly awarded by the last result
    bool m_InFreeSpin; // after the last reply the machine is in a free-spin run
    bool m_SpinInFreeSpin; // the spin being started is a free spin
    int m_FreeEndAllNum; // total free spins of the run that ended
    long m_FreeEndWin; // coins of the run that ended
    bool m_IsNewFreeSpin; // the last result awarded free spins
    bool m_IsNewFreeSpin2; // as m_IsNewFreeSpin, but its readers never lower it
    bool m_IsSellectFreeSpin; // the last result offers a choice of free-spin options
    public int m_SendFreeSpinSelect { get; private set; } = -1; // index of the free-spin option the player chose, -1 for none
    bool m_IsStartFreeSpin; // free spins are pending
    bool m_IsEndFreeSpin; // the last result ended the free-spin run
    bool m_IsEndFreeSpin2; // second copy of the run-ended flag, set with the first
    public bool AutoAddMoney { get; private set; }
    public bool breakingNews { get; private set; }
    bool RespinAndFreeSpinEnd; // a run of the soaring eagle ended while a special win waits
    public long FreespinTotalWin { get; private set; } // free-spin total kept by the configurable bridge
    public long V_FreeSpinBonusOld; // free-spin coins already shown by the console's counter
    bool m_IfFreeSpinTurn; // the last result triggers the free-spin wheel
    int m_FreeSpinTurnTime; // free spins won on that wheel
    List<int> m_FreeSpinTurnTimes = []; // values of the wheel's segments
    List<int> m_FreeSpinTurnReSult = []; // the segment won, then the others

    // Respins
    bool m_IfRespin; // a respin run is active
    int m_RespinNum = -1; // respins left, -1 when none runs
    int m_RespinAll; // total respins of the current run
    Dictionary<int, List<int>> m_RespinAnim = []; // group to its cells

    // Double-up game
    bool m_IfDoubleGame; // the last spin offers the double-up game
    List<int> m_DoubleGameOld = []; // cards already drawn in the double-up game
    long m_DoubleGameValue; // stake of the double-up game
    bool m_DoubleGameResult; // the last guess won
    int m_DoubleGameResult2; // card value drawn by the last guess

    /// <summary>A run whose length nobody has told has what is left.</summary>
    public void CountFreeSpins()
    {
        if (m_NowMission.FreeAll == 0)
            m_NowMission.FreeAll = m_NowMission.FreeTime;
    }

    /// <summary>More has been made of a win among them.</summary>
    public void SetRoundWin(long coins) => m_NowMission.FreeBonusAll = coins;

    /// <summary>The respins as the machine has kept them.</summary>
    public void RestoreRespins() => (m_RespinNum, m_RespinAll) = (m_NowMission.RespinNum, m_NowMission.RespinAll);

    public void EndRespins() => m_RespinNum = -1;
}
