namespace Game.Core;

/// <summary>How popups get into the queue.</summary>
public partial class AlertManager
{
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
        if (!isNextAlert && !priority && m_ShowAlertList.Exists(info.IsWaitingAs))
            return true;        // a double click asks twice
        World.Expected.InsertRange(0, info.Pictures);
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
        {
            Top?.After = info;
            m_ShowAlertList.Insert(NowAlert, info);
        }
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
    /// <returns>False when there is no such popup.</returns>
    public bool F_WaitForShowAlert(EM_AlertStyle style, float waitForTime, string alertParameter = "", Node? CallBackObj = null,
        string CallBackFunName = "")
    {
        if (FindTemplate(style) is not { } template)
        {
            Log.Warning("没有预制件的引用，警告框类型为：" + style);
            return false;
        }
        World.Expect(template.Pictures(hidden: true));
        m_delayed++;
        Log.Info(waitForTime + "秒延迟弹窗");
        StartRoutine(ShowLater(style, waitForTime, alertParameter, CallBackObj, CallBackFunName));
        return true;
    }

    IEnumerator<Wait> ShowLater(EM_AlertStyle style, float seconds, string parameter, Node? callBackObj, string callBackFunName)
    {
        do
            yield return Wait.Seconds(seconds);
        while (m_IsShowAlert);
        m_delayed--;
        F_ShowAlert(style, parameter, callBackObj, callBackFunName);
    }
}
