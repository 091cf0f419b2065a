namespace Game.Core.Alerts;

/// <summary>Asks before the package of a machine is deleted, and tells how that went.</summary>
public class DeleteConfirm_pre : AlertBase
{
    /// <summary>The question and the answer.</summary>
    public Node Main = null!, DeleteOver = null!;

    public Label title = null!, DeleteLable = null!;

    string resName = "";

    protected override void ShowAlert(string Parameter)
    {
        resName = Parameter;
        title.Text = $"Do you want to remove this game({resName})?";
    }

    /// <summary>Doesn't hear the back button: only its own buttons close the popup.</summary>
    protected override void OnStart() { }

    public void OnClickOk()
    {
        Main.SetActive(false);
        bool deleted = Files.F_DeleteFile($"ms3/{Path.GetFileName(resName.ToLowerInvariant())}.ab");
        DeleteOver.SetActive(true);
        DeleteLable.Text = deleted ? "Delete success." : "Delete unsuccessful";
    }

    public void OnClickNo() => OnClickClose();

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
