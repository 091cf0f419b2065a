namespace Game.Social.Tournaments;

/// <summary>Who would win a prize now.</summary>
public class RaceRank_pre : ViewBase
{
    public RowList List = null!;

    public void F_InitAllRank() => List.Update<RaceRankBox_pre>("RankBox_", Race.V_GetReawardNum, (row, index) => row.F_InitRankBox(index));

    /// <summary>The tournament is over.</summary>
    public void CleanBox()
    {
        List.Clear();
        Race.m_AllGetRewardInfo.Clear();
    }
}
