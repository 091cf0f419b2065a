namespace Game.Core;

/// <summary>
/// A popup: told its parameter before it starts, closed by the back button, and closed once. Its template's buttons call the
/// methods that begin with OnClick.
/// </summary>
public abstract class AlertBase : ViewBase, AlertHandler, EventHandler
{
    public virtual void F_ShowAlert(string Parameter) => ShowAlert(Parameter);

    public virtual void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        HandleEvent(EventId, Parameter1, Parameter2);

    protected virtual void ShowAlert(string Parameter) { }

    protected virtual void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) { }

    public void Close() => Close(EM_AlertRetVal.forgo);

    protected void Close(EM_AlertRetVal result)
    {
        UnregisterObjEvent(this);
        m_ControlMgr.m_AlertMgr.F_CloseAlert(Node, result);
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);
}
