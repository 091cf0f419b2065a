namespace Game.Quests.Tasks;

/// <summary>The badge on the button of the tasks: how many remain, or that a reward waits, or that all is done.</summary>
public class DailyTaskTips_pre : ViewBase
{
    public Node Locking = null!, LockTips = null!, Working = null!, FinshedButNotCollect = null!, Finshed = null!;
    public Label WorkingLable = null!;

    /// <summary>Unfolds the lock's tip.</summary>
    public TweenScale ts = null!;

    protected override void OnStart() => ClickDailyTasks();

    /// <summary>Called whenever the server has told of the tasks.</summary>
    public void ClickDailyTasks()
    {
        if (Settings.DailyTasksDic.Count == 0 || Player.V_Level < Player.TasksOpenLvl)
            return;
        int left = Settings.LeftAllTasks;
        Locking.SetActive(false);
        WorkingLable.Text = left.ToString();
        Working.SetActive(left != 0);
        FinshedButNotCollect.SetActive(left == 0 && Settings.HasUnpaidTasks);
        Finshed.SetActive(left == 0 && !Settings.HasUnpaidTasks);
    }

    public void OnClickLock()
    {
        if (!LockTips.ActiveSelf)
            Invoke(nameof(CloseLockTips), 5);
        LockTips.SetActive(true);
        LockTips.GetInChildren<Label>()!.Text = "Unlock at level " + Player.TasksOpenLvl;
        ts.ResetToStart();
        ts.PlayForward();
    }

    public void CloseLockTips()
    {
        CancelInvoke(nameof(CloseLockTips));
        LockTips.SetActive(false);
    }
}
