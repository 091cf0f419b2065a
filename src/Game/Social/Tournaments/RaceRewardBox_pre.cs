namespace Game.Social.Tournaments;

public class RaceRewardBox_pre : ViewBase
{
    public Label rewardNum = null!, RankNum = null!;

    public void F_InitRankBox(int index)
    {
        if (Race.F_GetAllRankInfoByIndex(index) is { } entry)
            (rewardNum.Text, RankNum.Text) = (entry.reward, entry.rank);
    }
}
