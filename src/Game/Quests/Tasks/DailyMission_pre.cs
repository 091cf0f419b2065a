namespace Game.Quests.Tasks;

/// <summary>A task of the older window.</summary>
public class DailyMission_pre : TaskBox
{
    public Node HasCollectState = null!;

    public void F_InitDailyMission()
    {
        ShowTask(task => task.finishTask);
        ShowState(DailyTask.isFinishTask != "true" ? WorkingState : DailyTask.isCollectTask == "true" ? HasCollectState : FinshedState);
        Node.Z = -10;
    }

    void ShowState(Node shown)
    {
        foreach (Node state in (Node[])[WorkingState, FinshedState, HasCollectState])
            state.SetActive(state == shown);
    }

    public void OnClickCollect()
    {
        (FatherObj as DailyTasks1_pre)?.OnClickCollect(index_);
        ShowState(HasCollectState);
    }
}
