namespace Game.Quests.Tasks;

/// <summary>The popup of the daily tasks: it holds the windows of both kinds and shows the edition's own.</summary>
public class DailyTasks_pre : AlertBase
{
    /// <summary>The older window, and the one with the bar of the week.</summary>
    public Node[] TaskType = [];

    /// <summary>What it was opened with.</summary>
    string m_parameter = "";

    /// <param name="Parameter">"fromSpinTrigger" when a spin has finished the last task.</param>
    protected override void ShowAlert(string Parameter)
    {
        m_parameter = Parameter;
        if (!DB.IsNewTask && FunctionUtil.IsVerticalVersion())
            veticalScale = 1.25f;
        Node body = TaskType[DB.IsNewTask || Phone.ScenceType == "2" ? 1 : 0];
        body.SetActive(true);
        body.Get<TaskWindow>()!.F_ShowAlert(Parameter);
        if (Parameter == "fromSpinTrigger")
            CloseInAutoSpins();
    }

    /// <summary>Other tasks have taken the place of those on show.</summary>
    public void Renew()
    {
        OnClickClose();
        Popups.F_ShowAlert(EM_AlertStyle.DailyTasks, m_parameter);      // in automatic spins it goes by itself again
    }

    protected override void OnFrame()
    {
        if (World.Input.WentDown)
            StayOpen();
    }
}
