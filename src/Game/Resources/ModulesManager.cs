namespace Game.Resources;

/// <summary>Opens the board of an event straight from its module.</summary>
[Unused("the views share one store of modules")]
public class ModulesManager : ViewBase
{
    public static readonly string VezazevOdevi = "vezazevOdevi";

    /// <param name="moduleName">The module's file.</param>
    public static void EnterModule(string moduleName) => ModulesResManager.Instance.LoadResPack(moduleName, state =>
    {
        Log.Info(state == 1 ? "Load s" : "Load f");
        if (state == 1)
            Popups.F_ShowAlert(EM_AlertStyle.VezazevOdevi);
    });
}
