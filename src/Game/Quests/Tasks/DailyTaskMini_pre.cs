namespace Game.Quests.Tasks;

/// <summary>Comes up when a spin has finished a task, and collects its reward on the spot.</summary>
public class DailyTaskMini_pre : ViewBase
{
    public Label Bonus = null!;

    int Index;

    public void F_InitDailyTaskMini(int tmpIndex)
    {
        Index = tmpIndex;
        Bonus.Text = $"{Settings.DailyTasksDic[tmpIndex].bonusTask:n0}";
    }

    /// <summary>A reward that was collected in the window, or has gone with the day, isn't offered any longer.</summary>
    protected override void OnFrame()
    {
        if (Settings.DailyTasksDic.GetValueOrDefault(Index) is null or { isCollectTask: "true" } or { isFinishTask: "false", status: not "1" })
            Node.Destroy();
    }

    public void OnClickCollect()
    {
        Settings.F_GetDailyTasks(Index);
        Node.Destroy();
    }
}
