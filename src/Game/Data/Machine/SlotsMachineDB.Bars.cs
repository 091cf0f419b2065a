namespace Game.Data.Machine;

/// <summary>Locked symbols, the jackpot bar and the dragons bar.</summary>
public partial class SlotsMachineDB
{
    public List<int> V_LockWildIndex = []; // cells of the locked wilds, in the reply's order
    public List<int> V_LockWildSoundList = []; // reels whose stop plays the lock sound
    public List<int> V_LockIconIndex = []; // cells of the locked symbols
    public Dictionary<int, JackPotData> m_JackPotData = []; // by EM_JackPotType
    public List<int> m_JackPotPosData = []; // cells of the jackpot symbols landed by the last spin
    public bool m_IsJackPot; // the last spin landed jackpot symbols
    public float m_JackPotMinBet; // minimum stake that unlocks the top jackpot
    public bool m_IfJackPotMinBetStart; // the stake is too low for the top jackpot
    public bool m_IsJackPotBonus; // claimed by the first view that pays the jackpot, so that no other does
    public Dictionary<int, DragonsData> m_DragonsData = []; // by the dragon's symbol
    public List<int> m_DragonsPosList = []; // dragon symbols landed by the last spin
    public bool m_IsDragons; // the last spin landed dragon symbols
    public float m_DragonsShowBonus; // bonus value the bar shows
    public float m_DragonsBonus; // payout of the dragons bar in the last spin
    public int m_Dragon1Num, m_Dragon2Num, m_Dragon3Num, m_Dragon4Num; // symbols of each dragon landed by the last spin
}
