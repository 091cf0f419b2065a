namespace Game.Quests.Tasks;

/// <summary>One task in a task window, with the button that leads into its machine.</summary>
public abstract class TaskBox : ViewBase
{
    public Label Describe = null!, ProgressLable = null!, REWARD1 = null!, REWARD2 = null!;
    public Slider Progress = null!;
    public Node STARTButton = null!, FinshedState = null!, WorkingState = null!;

    /// <summary>The task's machine; for a task that all machines count for, a sign of its kind.</summary>
    public Sprite Icon = null!;

    public int index_;
    public TaskWindow? FatherObj;

    protected SettingDB.DailyTasks DailyTask = new();

    /// <summary>Takes the stored task and shows what both kinds of box show of it.</summary>
    protected void ShowTask(Func<SettingDB.DailyTasks, long> reached)
    {
        DailyTask = Settings.DailyTasksDic.GetValueOrDefault(index_, DailyTask);
        Describe.Text = DailyTask.contentTask;
        Progress.Value = Share(reached(DailyTask), DailyTask.targetTask);
        ProgressLable.Text = $"{reached(DailyTask)}/{DailyTask.targetTask}";
        if (Progress.Value != 0)
            STARTButton.ShowLook("Continue1");
        REWARD1.Text = REWARD2.Text = $"REWARD $ {DailyTask.bonusTask:n0}";
        if (Assets.Texture($"MissionIcon/1/{DailyTask.iconTask}_1", optional: true) is { } machine)
            Icon.ShowPicture(machine);
        else
            Icon.SpriteName = DailyTask.type switch { "1" => "Cherry", "2" => "Ticket", "3" => "Crown", "4" => "Chip", _ => "GoldBars" };
    }

    public void OnClickStart()
    {
        if (FatherObj.Exists())
            OnClickToPlay(FatherObj);
    }

    void OnClickToPlay(TaskWindow window)
    {
        // any machine will do for such a task: the window just makes way
        if (DailyTask.iconTask == "any_slot" || !this.PlayMachine(Missions.F_GetChapterInfoByName(DailyTask.iconTask)))
            window.OnClickClose();
    }
}
