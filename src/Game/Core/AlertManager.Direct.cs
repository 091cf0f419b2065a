namespace Game.Core;

/// <summary>Popups outside the queue, straight in front of the scene.</summary>
public partial class AlertManager
{
    /// <summary>In front of the scene, behind the queued popups.</summary>
    const float DirectDepth = -300;

    /// <summary>Who is told, and by which method, when a direct popup closes.</summary>
    readonly Dictionary<Node, (Node? Target, string Method)> m_DirectAlertMap = [];

    public void F_DirectShowAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "")
    {
        if (FindTemplate(style)?.Create(World.Find("Camera")) is not { } popup)
            return;
        popup.Position = new(0, 0, DirectDepth);
        m_DirectAlertMap[popup] = (CallBackObj, CallBackFunName);
        if (popup.Get<AlertHandler>() is { } handler)
            Calls.Call(handler, nameof(AlertHandler.F_ShowAlert), alertParameter);
    }

    public void F_CloseDirectAlert(Node? target)
    {
        if (target is null)
            return;
        if (m_DirectAlertMap.Remove(target, out var opener))
            opener.Target?.Send(opener.Method);
        target.Destroy();
    }
}
