namespace Game.Social.Tournaments;

/// <summary>Which rank wins what.</summary>
public class RaceReward_pre : ViewBase
{
    public RowList List = null!;
    public Label RaceLevel = null!;

    public void F_InitAllReward()
    {
        (RaceLevel.Text, RaceLevel.Enabled) = (Race.V_RaceLevel, Race.V_RaceLevel != "");
        List.Update<RaceRewardBox_pre>("RewardBox_", Race.V_GetReawardNum, (row, index) => row.F_InitRankBox(index));
    }
}
