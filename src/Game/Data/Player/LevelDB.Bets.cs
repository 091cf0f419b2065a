namespace Game.Data.Player;

public partial class LevelDB
{
    /// <summary>The player's ladder of bets per line, as the server sent it last.</summary>
    public List<long> m_Multiple2 = [10, 100, 1000], m_MultipleOld2 = [10, 100, 1000];

    /// <summary>The ladder of the machine being played, and the same without its inserted jackpot bets.</summary>
    public List<long> m_Multiple = [10, 100, 1000], m_MultipleOld = [10, 100, 1000];

    public int m_selMultIndex;

    public float V_UseBet => m_Multiple[m_selMultIndex %= m_Multiple.Count];
    public float V_MinBet => m_Multiple[0];
    public float V_MaxBet => m_Multiple[^1];

    public float F_GetCanUseMaxBet() => m_Multiple[^1];

    public long F_ChangeBet(bool isAdd) => 0;

    public long F_SetMaxBet() => 0;

    public long F_SetMinBet() => 0;

    public void F_SetPlayUseBet(long bet) { }

    public long F_FindCanUseBet(long lines) => 0;

    public void SaveMissionUseBet() { }

    public void BetOld() { }

    public void AddBet(long bet) { }
}
