namespace Game.Core.Alerts;

/// <summary>A title and a text, which come joined by "^".</summary>
public class MessageBox_pre : AlertBase
{
    public Label TitleLab = null!, InfoLab = null!;

    protected override void ShowAlert(string Parameter)
    {
        string[] parts = Parameter.Split('^');
        TitleLab.Text = parts[0];
        InfoLab.Text = parts.ElementAtOrDefault(1) ?? "";
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
