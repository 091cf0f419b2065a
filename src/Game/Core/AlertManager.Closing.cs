namespace Game.Core;

/// <summary>How popups close, and what comes next.</summary>
public partial class AlertManager
{
    /// <summary>Runs something once, when the popup on top closes.</summary>
    public void AddToCloseCallBack(Action? action)
    {
        if (action != null)
            _CloseCallBacks.Add(action);
    }

    /// <summary>Closes one popup and no other: a second close does nothing, and one that lies below others goes when it would return.</summary>
    public void F_CloseAlert(Node popup, EM_AlertRetVal val, string CallBackFunName = "")
    {
        int place = m_ShowAlertList.FindIndex(info => info.AlertObj == popup);
        if (place == NowAlert && CanClose)
            F_SetAlertRetVal(val, CallBackFunName);
        else if (place >= 0)
            m_ShowAlertList[place].ClosedBelow = val;
    }

    /// <summary>Closes the popup on top.</summary>
    /// <param name="CallBackFunName">Another method of the opener, called before it is told the result.</param>
    public void F_SetAlertRetVal(EM_AlertRetVal val, string CallBackFunName = "")
    {
        if (!CanClose)
            return;
        F_SetAlertBackAlpha(MaskAlpha);
        m_IsClosing = true;
        Top?.AlertCallBack?.Send(CallBackFunName);
        ExcuteCloseCallBacks();
        m_IsClosing = false;
        F_AfterSetAlertRetVal(val);
    }

    /// <summary>What waits hasn't been seen yet and can't be closed; neither can what is closing already.</summary>
    bool CanClose => !m_IsClosing && (m_IsShowAlert || m_ShowAlertList.Count == 0);

    void ExcuteCloseCallBacks()
    {
        Action[] actions = [.. _CloseCallBacks];
        _CloseCallBacks.Clear();
        foreach (Action action in actions)
            World.Guard(action, "After a popup");
    }

    public void F_AfterSetAlertRetVal(EM_AlertRetVal val)
    {
        if (!CanClose)
            return;
        V_getLastAlertRetVal = val;
        m_AlertCamera[NowAlert].Node.SetActive(false);
        if (Top is { } info)
        {
            m_IsClosing = true;     // whatever the opener asks for now comes after this popup
            info.AlertCallBack?.Send(info.AlertFun, val);
            m_IsClosing = false;
            Remove(info);
        }
        m_IsShowAlert = false;
        if (m_ShowAlertList.Count > 0)
            return;
        Send(EM_GAMEEVENT.AllAlertClosed);
        Phone.canAutoLoad = true;
    }

    /// <summary>Then the one stacked below returns, unless another was put directly behind this one.</summary>
    void Remove(AlertInfo info)
    {
        info.AlertObj?.Destroy();
        m_ShowAlertList.Remove(info);
        foreach (Texture picture in info.Pictures)
            World.Expected.Remove(picture);
        if (NowAlert > 0 && Top?.After != info)
            NowAlert--;
    }
}
