namespace Game.Data.Machine;

/// <summary>The bet and the stake.</summary>
public partial class SlotsMachineDB
{
    public long m_selMult; // bet on one line
    public long m_selMultLast; // bet on one line that the collect bars remember
    public int m_lineNum; // lines played
    public int m_lineNum2 = 1; // line multiplier of the machine
    public int m_ruleNum; // the machine's line count
    public long m_cost; // stake of one spin
}
