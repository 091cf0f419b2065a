namespace Game.Quests.Tasks;

/// <summary>The popup of the daily tasks: it holds the windows of both kinds and shows the edition's own.</summary>
public class DailyTasks_pre : AlertBase
{
    /// <summary>The older window, and the one with the bar of the week.</summary>
    public Node[] TaskType = [];

    /// <param name="Parameter">"fromSpinTrigger" when a spin has finished the last task.</param>
    protected override void ShowAlert(string Parameter)
    {
        if (!DB.IsNewTask && FunctionUtil.IsVerticalVersion())
            veticalScale = 1.25f;
        Node body = TaskType[DB.IsNewTask || Phone.ScenceType == "2" ? 1 : 0];
        body.SetActive(true);
        body.Get<TaskWindow>()!.F_ShowAlert(Parameter);
        if (Parameter == "fromSpinTrigger")
            CloseInAutoSpins();
    }

    protected override void OnFrame()
    {
        if (World.Input.WentDown)
            StayOpen();
    }
}
