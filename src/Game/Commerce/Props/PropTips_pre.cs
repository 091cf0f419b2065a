namespace Game.Commerce.Props;

/// <summary>Explains a spin booster, until the player ticks that he knows.</summary>
public class PropTips_pre : AlertBase
{
    public Node WildObj = null!, DoubleObj = null!;
    public Toggle Known = null!;

    /// <param name="Parameter">"0" the wild booster, "1" the one that doubles.</param>
    protected override void ShowAlert(string Parameter)
    {
        WildObj.SetActive(Parameter == "0");
        DoubleObj.SetActive(Parameter == "1");
    }

    public override void OnClickClose()
    {
        if (Known.On && WildObj.ActiveSelf)
            Settings.V_WildTips = 1;
        if (Known.On && DoubleObj.ActiveSelf)
            Settings.V_DoubleTips = 1;
        Close(EM_AlertRetVal.Cancel);
    }
}
