using System.Xml;
using Game.Commerce.Props;

namespace Game.Quests.Tasks;

/// <summary>What both task windows do: ask for the list, make a box for each task, pay.</summary>
public abstract class TaskWindow : ViewBase
{
    const string Seen = "DailyTasksOpen";

    public Node LoadingObj = null!;

    /// <summary>Template of a task's box.</summary>
    public Template DailyMission = null!;

    DailyTasks_pre Popup => Node.GetInParent<DailyTasks_pre>()!;

    readonly Countdown m_countdown = new();
    long m_left;

    /// <summary>The time until the tasks are renewed.</summary>
    protected string lastTime => m_countdown.Of(Settings.LeftTimeAllTasks);

    /// <summary>Wherever that was: the day's first machine doesn't show the tasks again.</summary>
    public static bool WasSeenToday => World.Current.Settings.Text(Seen, "1990-1-1 00:00:00") == Settings.Date;

    protected override void OnFrame()
    {
        if (m_left > 0 && Settings.LeftTimeAllTasks == 0)
            Invoke(nameof(Renew), 1);
        m_left = Settings.LeftTimeAllTasks;
    }

    protected void Renew() => Popup.Renew();

    public virtual void F_ShowAlert(string Parameter) { }

    public void OnClickClose() => Popup.OnClickClose();

    /// <param name="show">Method to call when the list is there.</param>
    protected void AskForTasks(string show)
    {
        LoadingObj.SetActive(true);
        Settings.F_InfoDailyTasks(TakeList);

        void TakeList(string xml, XmlDocument? document)
        {
            Log.Info("taskList:" + xml);
            if (xml == Reply.Failed)
            {
                TellIfLost();
                if (this.Exists())
                    OnClickClose();
                return;
            }
            Settings.DailyTasks_CallBack(xml, document);
            World.Settings.Set(Seen, Settings.Date);
            World.Settings.Save();
            if (this.Exists())
                Invoke(show, 0.2f);
        }
    }

    protected T AddBox<T>(Node parent, int index) where T : TaskBox
    {
        T box = parent.AddRow<T>(DailyMission, "MissionTask_" + index);
        (box.index_, box.FatherObj) = (index, this);
        return box;
    }
}
