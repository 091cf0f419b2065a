namespace Game.Data.Players;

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

    /// <summary>One step up or down, round the ends, past the bets that the machine doesn't take.</summary>
    public long F_ChangeBet(bool isAdd)
    {
        float least = Machine?.MinBet ?? 0;
        int count = m_Multiple.Count;
        int step = isAdd ? 1 : count - 1;
        int index = m_selMultIndex % count;
        for (int tries = 0; tries < count; tries++)
        {
            index = (index + step) % count;
            if (least <= 0 || m_Multiple[index] >= least)
                break;
        }
        return Select(index);
    }

    public long F_SetMaxBet() => Select(m_Multiple.Count - 1);

    public long F_SetMinBet() => Select(0);

    /// <summary>A bet that isn't on the ladder is ignored.</summary>
    public void F_SetPlayUseBet(long bet)
    {
        int index = m_Multiple.IndexOf(bet);
        if (index >= 0)
            Select(index);
    }

    /// <summary>The highest bet that the coins cover on so many lines, else the lowest.</summary>
    public long F_FindCanUseBet(long lines) =>
        Select(Math.Max(0, m_Multiple.FindLastIndex(bet => lines * bet <= m_NowPoint)));

    long Select(int index)
    {
        m_selMultIndex = index;
        SaveMissionUseBet();
        return m_Multiple[index];
    }

    /// <summary>Machines with a ladder of their own remember their bet; all others share one.</summary>
    public void SaveMissionUseBet()
    {
        long bet = m_Multiple[m_selMultIndex % m_Multiple.Count];
        if (Machine is { NewBet.Length: > 0 } machine)
            machine.LastUseBet2 = bet;
        else
            Settings.F_SaveMissionUseBet(bet);
    }

    /// <summary>Takes the jackpot bets out of the ladder again.</summary>
    public void BetOld() => m_Multiple = [.. m_MultipleOld];

    /// <summary>Puts a jackpot bet in its place on the ladder.</summary>
    public void AddBet(long bet)
    {
        int place = m_Multiple.BinarySearch(bet);
        if (place < 0)
            m_Multiple.Insert(~place, bet);
    }
}
