namespace Game.Core.Alerts;

/// <summary>Asks before something is downloaded; its parameter is the name of that.</summary>
public class ConfireDownLoad_pre : AlertBase
{
    public Label TitleLab = null!, InfoLab = null!, YesBtnLab = null!, NoBtnLab = null!;

    protected override void ShowAlert(string Parameter)
    {
        TitleLab.Text = Text(60026);
        InfoLab.Text = Text(10062, Parameter);
        YesBtnLab.Text = Text(30013);
        NoBtnLab.Text = Text(30021);
    }

    public void OnClickYes() => Close(EM_AlertRetVal.OK);

    public void OnClickNo() => OnClickClose();
}
