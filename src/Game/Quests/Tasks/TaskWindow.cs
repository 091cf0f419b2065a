using System.Xml;
using Game.Commerce.Props;

namespace Game.Quests.Tasks;

/// <summary>What both task windows do: ask for the list, make a box for each task, pay.</summary>
public abstract class TaskWindow : ViewBase
{
    public Node LoadingObj = null!;

    /// <summary>Template of a task's box.</summary>
    public Template DailyMission = null!;

    readonly Countdown m_countdown = new();

    /// <summary>The time until the tasks are renewed.</summary>
    protected string lastTime => m_countdown.Of(Settings.LeftTimeAllTasks);

    public virtual void F_ShowAlert(string Parameter) { }

    public void OnClickClose() => Node.GetInParent<DailyTasks_pre>()!.OnClickClose();

    /// <param name="show">Method to call when the list is there.</param>
    protected void AskForTasks(string show)
    {
        LoadingObj.SetActive(true);
        Settings.F_InfoDailyTasks(TakeList);

        void TakeList(string xml, XmlDocument? document)
        {
            Log.Info("taskList:" + xml);
            Settings.DailyTasks_CallBack(xml, document);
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
