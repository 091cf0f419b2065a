namespace Game.Events.Trip;

/// <summary>The tasks of a stage beside its reels. Folded away, it leaves their average.</summary>
public class VuderEzar_minitask_pre : Listening
{
    public EventArt moduleTextureHelper = null!;
    public TripTask[] tasks = [];

    public Node MiniProgessObj = null!;
    public Slider average = null!;
    public Label averageText = null!;
    public TweenPosition hideMain = null!;

    readonly Suspense m_suspense = new();

    protected override void OnCreate() => Node.SetActive(DB.IsInVuderEzarModel);

    protected override void OnStart()
    {
        Hear(Suspense.Events);
        moduleTextureHelper.Load(TripPopup.TripModule, Refresh);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (m_suspense.MayTell(EventId))
            Refresh();
    }

    void Refresh()
    {
        if (!Settings.VuderEzarState)
        {
            Node.SetActive(false);      // the week has ended, and these tasks with it
            return;
        }
        foreach ((TripTask view, SettingDB.vuderEzar_task task) in tasks.Zip(Settings.vuderEzar_taskList))
            view.Show(task);
        average.Value = tasks.Average(task => task.Reached);
        averageText.Text = $"{average.Value * 100:0}%";
    }

    public void OnClickHide()
    {
        foreach (TripTask task in tasks)
            task.tips.Hide();
        MiniProgessObj.SetActive(!MiniProgessObj.ActiveSelf);
        hideMain.Play(MiniProgessObj.ActiveSelf);
    }
}
