namespace Game.Core;

/// <summary>The popups of a scene: one at a time from a queue, urgent ones stacked on top.</summary>
public partial class AlertManager : ViewBase
{
    /// <summary>Queues a popup. It tells its result to a method of <paramref name="CallBackObj"/>, an <see cref="EM_AlertRetVal"/>.</summary>
    /// <returns>False when there is no such popup.</returns>
    public bool F_ShowAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "",
        bool priority = false, float maskBgAlpha = 1, bool isMode = true) => false;

    /// <summary>Puts a popup directly behind the one that shows, which calls this right before it closes.</summary>
    public bool F_PutToNextAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "",
        float maskBgAlpha = 1, bool isMode = true) => false;

    /// <summary>Shows a popup after some seconds, once none is on screen; until then the queue rests.</summary>
    public void F_WaitForShowAlert(EM_AlertStyle style, float waitForTime, string alertParameter = "", Node? CallBackObj = null,
        string CallBackFunName = "")
    { }

    /// <summary>Shows a popup at once, outside the queue.</summary>
    public void F_DirectShowAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "") { }

    public void F_CloseDirectAlert(Node? target) { }

    /// <summary>Closes the popup on top. Each popup calls it once.</summary>
    public void F_SetAlertRetVal(EM_AlertRetVal val, string CallBackFunName = "") { }

    public void F_AfterSetAlertRetVal(EM_AlertRetVal val) { }

    /// <summary>Runs something once, when the popup on top closes.</summary>
    public void AddToCloseCallBack(Action? action) { }

    /// <summary>How much the mask dims what lies behind the popup on top.</summary>
    public void F_SetAlertBackAlpha(float Alpha) { }

    /// <summary>Hides the popup on top with its mask, or shows it again.</summary>
    public void F_SetAlertShowMode(bool modeType) { }

    /// <summary>A queued popup is on screen.</summary>
    public bool F_IsHasAlert() => false;

    public bool CanAlert() => true;
}
