namespace Game.Events.Trip;

/// <summary>Presents a stage's tasks as its machine opens.</summary>
public class VuderEzar_task_pre : TripPopup
{
    public Label[] MissionLabels = [];
    public StagePicture MissionIcon = null!;

    protected override void ShowAlert(string Parameter)
    {
        MissionIcon.Show(Machine);
        foreach ((Label label, SettingDB.vuderEzar_task task) in MissionLabels.Zip(Settings.vuderEzar_taskList))
            label.Text = task.content;
    }
}
