namespace Game.Social.Tournaments;

public class RaceHistoryBox_pre : ViewBase
{
    public Label RankNum = null!, RewardNum = null!, MissionName = null!, WinTime = null!;

    public virtual void F_InitHistoryBox(int index)
    {
        if (Race.F_GetHistoryByIndex(index) is { } past)
            Show(past.rank, past.reward, past.missionName, past.WinTime);
    }

    protected void Show(string? rank, string? reward, string? machine, string? time) =>
        (RankNum.Text, RewardNum.Text, MissionName.Text, WinTime.Text) =
            (Text(30029, rank ?? ""), Text(30030, reward ?? ""), machine ?? "", Text(30031, time ?? ""));
}
