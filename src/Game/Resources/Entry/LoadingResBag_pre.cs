namespace Game.Resources.Entry;

/// <summary>Covers the screen while a machine's package is awaited; its opener takes it away.</summary>
public class LoadingResBag_pre : ViewBase, AlertHandler
{
    protected override void OnStart() => Node.Position = new(0, 0, -301);

    public void F_ShowAlert(string Parameter) { }
}
