namespace Game.Social.Tournaments;

/// <summary>A winner of the tournament that has ended.</summary>
public class EndRankInfo_pre : RankRow
{
    public Label Bonusnum = null!;

    public void F_InitRankBox(int index)
    {
        if (Race.F_GetRankRewardInfo(index) is not { } entry)
            return;
        Show(entry, Text(10065, $"{entry.Score():n0}"));
        Bonusnum.Text = entry.reward;
    }
}
