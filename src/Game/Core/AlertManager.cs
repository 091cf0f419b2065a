

namespace Game.Core;

/// <summary>
/// The popups of a scene: one at a time from a queue, urgent ones stacked on top. Whatever a popup does, its close takes
/// no other with it and the queue goes on.
/// </summary>
public partial class AlertManager : ViewBase
{
    const float MaskAlpha = 0.69f;

    /// <summary>Popups with more sprites and labels appear at once.</summary>
    const int MostFadingWidgets = 19;

    /// <summary>Template of a layer.</summary>
    public Template Alert_PopPanel = null!;

    /// <summary>Depth of the lowest layer.</summary>
    public float fromDepth = -400;

    public int MaxAlertNum = 3;
    public float ShowAlertListTime = 0.1f;

    /// <summary>The stacked popups up to <see cref="NowAlert"/>, then those that wait.</summary>
    readonly List<AlertInfo> m_ShowAlertList = [];

    readonly List<AlertLayer> m_AlertCamera = [];
    readonly List<Action> _CloseCallBacks = [];

    /// <summary>Place in the queue, and layer, of the popup on top.</summary>
    int NowAlert;

    bool m_IsShowAlert;
    bool m_IsClosing;

    /// <summary>A delayed popup is on its way and holds the queue.</summary>
    bool HasWaitAlert;

    float GoShowAlertListTime;

    public EM_AlertRetVal V_getLastAlertRetVal { get; private set; }
    public EM_AlertStyle V_getLastAlertStyle { get; private set; }

    AlertInfo? Top => NowAlert < m_ShowAlertList.Count ? m_ShowAlertList[NowAlert] : null;

    protected override void OnEnable() => World.SceneLoaded += OnSceneLoaded;

    protected override void OnDisable() => World.SceneLoaded -= OnSceneLoaded;

    /// <summary>A scene starts without popups and without the requests that the last one left waiting.</summary>
    void OnSceneLoaded()
    {
        m_IsShowAlert = HasWaitAlert = false;
        NowAlert = 0;
        m_ShowAlertList.Clear();
        m_ControlMgr.m_WebHelper.ListQueue.Clear();
        CreatCamera();
    }

    void CreatCamera()
    {
        m_AlertCamera.Clear();
        for (int i = 0; i < MaxAlertNum; i++)
        {
            Node layer = Alert_PopPanel.Create(Node.Parent);
            layer.Name = "alertCamera" + i;
            layer.Position = new(0, 0, fromDepth - i);
            layer.SetActive(false);
            m_AlertCamera.Add(new(layer));
        }
    }

    // ---------------------------------------------------------------- requests

    /// <summary>Queues a popup. It tells its result to a method of <paramref name="CallBackObj"/>, an <see cref="EM_AlertRetVal"/>.</summary>
    /// <param name="priority">Show it at once, on top of the one that shows.</param>
    /// <returns>False when there is no such popup.</returns>
    public bool F_ShowAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "",
        bool priority = false, float maskBgAlpha = 1, bool isMode = true)
    {
        Log.Info("弹窗名字：" + style);
        V_getLastAlertStyle = style;
        priority |= style is EM_AlertStyle.ShopPayEnd or EM_AlertStyle.MoneyNotEnoughAd;
        return F_ShowAlert(FindTemplate(style), alertParameter, CallBackObj, CallBackFunName, priority, maskBgAlpha, isMode);
    }

    /// <summary>Puts a popup directly behind the one that shows, which calls this right before it closes.</summary>
    public bool F_PutToNextAlert(EM_AlertStyle style, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "",
        float maskBgAlpha = 1, bool isMode = true)
    {
        Log.Info("NextAlert 弹窗名字：" + style);
        if (FindTemplate(style) is { } template)
            return F_ShowAlert(template, alertParameter, CallBackObj, CallBackFunName, false, maskBgAlpha, isMode, isNextAlert: true);
        Log.Warning("没有预制件的引用，警告框类型为：" + style);
        return false;
    }

    public bool F_ShowAlert(Template? PreAlertObj, string alertParameter = "", Node? CallBackObj = null, string CallBackFunName = "",
        bool priority = false, float maskBgAlpha = 1, bool isMode = true, bool isNextAlert = false)
    {
        if (PreAlertObj is null)
        {
            Log.Warning("需要显示弹窗对象为空");
            return false;
        }
        var info = new AlertInfo(PreAlertObj)
        {
            AlertParame = alertParameter,
            AlertCallBack = CallBackObj,
            AlertFun = CallBackFunName,
            maskBgAlpha = maskBgAlpha,
            isMode = isMode,
        };
        if (isNextAlert)
            PlaceNext(info);
        else if (priority)
            PlaceOnTop(info);
        else
            m_ShowAlertList.Add(info);
        return true;
    }

    void PlaceNext(AlertInfo info)
    {
        info.After = Top;
        m_ShowAlertList.Insert(Math.Min(NowAlert + 1, m_ShowAlertList.Count), info);
    }

    /// <summary>Above what shows, or is about to return; when there is no layer left it comes directly afterwards.</summary>
    void PlaceOnTop(AlertInfo info)
    {
        if (Top is not { AlertObj: not null })
            m_ShowAlertList.Insert(NowAlert, info);
        else if (m_IsClosing || NowAlert + 1 >= MaxAlertNum)
            PlaceNext(info);
        else
        {
            m_AlertCamera[NowAlert].Node.SetActive(false);
            m_ShowAlertList.Insert(++NowAlert, info);
            if (m_IsShowAlert)
                ShowAlertInUpdate();
        }
    }

    /// <summary>Portrait scenes ("Game-s") may have popups of their own, under the same ending.</summary>
    Template? FindTemplate(EM_AlertStyle style)
    {
        string[] scene = World.SceneName.Split('-');
        return (scene.Length > 1 ? Assets.Template($"AllAlert/{style}-{scene[1]}") : null) ?? Assets.Template($"AllAlert/{style}");
    }

    /// <summary>Shows a popup after some seconds, once none is on screen; until then the queue rests.</summary>
    public void F_WaitForShowAlert(EM_AlertStyle style, float waitForTime, string alertParameter = "", Node? CallBackObj = null,
        string CallBackFunName = "")
    {
        HasWaitAlert = true;
        Log.Info(waitForTime + "秒延迟弹窗");
        StartRoutine(ShowLater(style, waitForTime, alertParameter, CallBackObj, CallBackFunName));
    }

    IEnumerator<Wait> ShowLater(EM_AlertStyle style, float seconds, string parameter, Node? callBackObj, string callBackFunName)
    {
        do
            yield return Wait.Seconds(seconds);
        while (m_IsShowAlert);
        HasWaitAlert = false;
        F_ShowAlert(style, parameter, callBackObj, callBackFunName);
    }

    // ---------------------------------------------------------------- showing

    protected override void OnFrame()
    {
        GoShowAlertListTime += World.Delta;
        if (GoShowAlertListTime < ShowAlertListTime)
            return;
        GoShowAlertListTime = 0;
        if (m_ShowAlertList.Count > 0 && !m_IsShowAlert && !HasWaitAlert)
            ShowAlertInUpdate();
    }

    void ShowAlertInUpdate()
    {
        AlertInfo info = m_ShowAlertList[NowAlert];
        AlertLayer layer = m_AlertCamera[NowAlert];
        m_IsShowAlert = true;
        m_ControlMgr.m_PhoneHelper.canAutoLoad = false;
        if (info.ClosedBelow is { } result)
        {
            F_SetAlertRetVal(result);
            return;
        }

        layer.Show(info.isMode);
        if (info.maskBgAlpha == 0)
            layer.SetMask(0);
        bool first = info.AlertObj is null;
        Node popup = info.AlertObj ??= info.AlertPre.Create(layer.Node);
        popup.Position = new(0, 0, -1);
        if (popup.Get<AlertHandler>() is not ViewBase view)
        {
            Log.Error($"{popup.Name}: 弹出框创建了对象，但是无法拿到调用接口");
            F_SetAlertRetVal(EM_AlertRetVal.forgo);
            return;
        }
        Calls.Call(view, nameof(AlertHandler.F_ShowAlert), info.AlertParame);
        if (!popup.Exists())
            return;     // it closed itself
        Scale(popup, FunctionUtil.IsVerticalVersion() ? view.veticalScale : -1);
        popup.SetActive(true);
        if (first && popup.GetAllInChildren<Widget>().Count <= MostFadingWidgets)
        {
            popup.Alpha = 0;
            popup.FadeTo(1, 0.5f, Ease.Linear);
        }
    }

    static void Scale(Node popup, float factor)
    {
        if (factor != -1 && popup.Get<TweenScale>() is { } tween)
            tween.To = new(factor);
        else
            popup.Scale = new(factor == -1 ? 1 : factor);
    }

    /// <summary>How much the mask dims what lies behind the popup on top.</summary>
    public void F_SetAlertBackAlpha(float Alpha) => m_AlertCamera[NowAlert].SetMask(Alpha);

    /// <summary>Hides the popup on top with its mask, or shows it again.</summary>
    /// <param name="modeType">True hides.</param>
    public void F_SetAlertShowMode(bool modeType) => m_AlertCamera[NowAlert].Node.SetActive(!modeType);

    /// <summary>A queued popup is on screen.</summary>
    public bool F_IsHasAlert() => m_IsShowAlert;

    public bool CanAlert() => true;

    // ---------------------------------------------------------------- closing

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
        if (place == NowAlert)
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
            try
            {
                action();
            }
            catch (Exception error)
            {
                Log.Error("After a popup", error);
            }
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
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.AllAlertClosed);
        m_ControlMgr.m_PhoneHelper.canAutoLoad = true;
    }

    /// <summary>Then the one stacked below returns, unless another was put directly behind this one.</summary>
    void Remove(AlertInfo info)
    {
        info.AlertObj?.Destroy();
        m_ShowAlertList.Remove(info);
        if (NowAlert > 0 && Top?.After != info)
            NowAlert--;
    }
}
