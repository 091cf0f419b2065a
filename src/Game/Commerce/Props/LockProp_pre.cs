namespace Game.Commerce.Props;

/// <summary>Says from which level spin boosters can be used.</summary>
public class LockProp_pre : AlertBase
{
    public Label MyLab = null!;

    protected override void ShowAlert(string Parameter) =>
        MyLab.Text = Text(10248, Player.F_CtrlsLevelInfo(PropPanel_pre.Feature));

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
