namespace Game.Quests.Tasks;

/// <summary>The task window of the older editions: rewards are paid at once, and finishing all tasks earns a bonus.</summary>
public class DailyTasks1_pre : TaskWindow
{
    const int AllTasks = 100;

    public Node TasksObj = null!, FinshedObj = null!, ChildRoot = null!, CollectTotal = null!, NotCollectTotal = null!;
    public Label TotalBonus = null!, AllBonusLabel = null!, lastTimeLable1 = null!, lastTimeLable2 = null!;

    /// <summary>The offers of a video and of new tasks, each beside the list and in the view for when all is done.</summary>
    public Node Adobj1 = null!, Adobj2 = null!, Adobj3 = null!, Adobj4 = null!;

    protected override void OnStart() => AskForTasks(nameof(InitDailyTasks));

    protected override void OnFrame()
    {
        base.OnFrame();
        if (lastTimeLable1.Text != lastTime)
            (lastTimeLable1.Text, lastTimeLable2.Text) = (lastTime, "End in: " + lastTime);
        foreach (Node reset in (Node[])[Adobj3, Adobj4])
            reset.SetActive(Settings.TaskReset == "true");      // the reply to the day's last reward offers it
    }

    public void InitDailyTasks()
    {
        foreach (Node video in (Node[])[Adobj1, Adobj2])
            video.SetActive(Settings.IsAd == "1" && Player.HasFirstNoOffersYesAD);
        Settings.pop = "false";
        LoadingObj.SetActive(false);
        if (Settings.HasUnpaidTasks)
            InitMission();
        CheckCollect();
    }

    void InitMission()
    {
        bool isDue = Settings.LeftAllTasks == 0 && Settings.IsCollectAllTasks == "false";
        CollectTotal.SetActive(isDue);
        NotCollectTotal.SetActive(!isDue);
        TotalBonus.Text = $"$ {Settings.BonusAllTasks:n0}";
        foreach (int index in Settings.DailyTasksDic.Keys)
            AddBox<DailyMission_pre>(ChildRoot, index).F_InitDailyMission();
        ChildRoot.Get<Grid>()?.Reposition();
        AllBonusLabel.Text = $"$ {Settings.BonusAllTasks + Settings.DailyTasksDic.Values.Sum(task => task.bonusTask):n0}";
    }

    void CheckCollect()
    {
        TasksObj.SetActive(Settings.HasUnpaidTasks);
        FinshedObj.SetActive(!Settings.HasUnpaidTasks);
    }

    public void OnClickCollect(int index)
    {
        if (Settings.DailyTasksDic.GetValueOrDefault(index) is not { } task)
            return;
        task.isCollectTask = "true";
        Collect(index);
    }

    public void OnClickCollectTotal()
    {
        CollectTotal.SetActive(false);
        NotCollectTotal.SetActive(false);
        Settings.IsCollectAllTasks = "true";
        Collect(AllTasks);
    }

    void Collect(int index)
    {
        Settings.F_GetDailyTasks(index, () =>
        {
            if (this.Exists())
                Renew();
        });
        CheckCollect();
    }

    public void OnClickResh()
    {
        LoadingObj.SetActive(true);
        Post("resetTaskList", (_, _) =>
        {
            if (this.Exists())
                Renew();
        });
    }

    public void OnClickAd()
    {
        OnClickClose();
        (Phone.ClickAdType, Phone.PlacementId) = ("4", "daily");
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }
}
