using System.Globalization;
using System.Xml;
using Game.Lobby;

namespace Game.Net;

/// <summary>The one channel to the game server: a queue of form posts with one of them under way.</summary>
public partial class WebHelper : ViewBase
{
    const string Failed = Reply.Failed;

    /// <summary>Purchases that a test build never verifies.</summary>
    static readonly string[] ignoreArray = ["getAmazonPayVerify", "getPiggyPay", "tourSpinPay", "getMegaSpinPay", "getPayVerify"];

    public string m_ServerAdd = "http://localhost/slot/";

    /// <summary>The game gives a question up after this time; the server's GameServer answers none that is as old.</summary>
    public long m_TimeOutWait = 20 * TimeSpan.TicksPerSecond;

    public long m_TimeOutReload = 50 * TimeSpan.TicksPerSecond;
    public int m_TimeOutCount;

    /// <summary>The number of failures in a row after which the player is told.</summary>
    public int m_TryMaxCount;

    public int m_notEnoughId;
    public int m_ifShop;
    public bool m_IfAd;
    public bool m_IfDisconnect;
    public string m_SendCoinStr = "";
    public Queue<PostQueueInfo> ListQueue = [];
    public bool PostQueueIdle = true;
    public bool enableIgnore;

    /// <summary>The server of <see cref="m_ServerAdd"/> has answered before.</summary>
    bool m_isReached;

    string m_trouble = "";
    int i;

    /// <summary>The last reply was an error: nothing has been played or paid.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>It was one because another window of the player's has played what was asked for, and has told what is left.</summary>
    public bool IsPlayedElsewhere { get; private set; }

    /// <summary>The server couldn't write down what it has just answered: when it ends, that may be lost.</summary>
    public bool IsUnsaved => m_trouble != "";

    /// <summary>Nothing is asked, and nothing waits to be.</summary>
    public bool IsIdle => PostQueueIdle && ListQueue.Count == 0;

    public string V_WebUrl { set => (m_ServerAdd, m_isReached) = (value, false); }
    public string V_SendCoinStr { get => m_SendCoinStr; set => m_SendCoinStr = value; }
    public bool V_IfDisconnect { set => m_IfDisconnect = value; }

    long NowTicks => World.WallClock().Ticks;

    /// <summary>Queues a request. The callback runs once, on a later frame, with the reply or "&lt;root&gt;&lt;/root&gt;".</summary>
    /// <param name="NetLostAlert">A failure may tell the player that the connection is lost.</param>
    public void F_PostInfoGetResult(string action, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool NetLostAlert)
    {
        AddPostQueue(action, parameters, callback, NetLostAlert, ++i);
        StartQueue();
    }

    /// <summary>Posts to a full address at once, beside the queue.</summary>
    public void F_PostInfoGetResultFirst(string url, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool NetLostAlert) =>
        StartRoutine(PostInfo(url, parameters, callback, NetLostAlert, 0));

    public void AddPostQueue(string action, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool NetLostAlert, int index) => ListQueue.Enqueue(new()
        {
            ActionName = action,
            Parameter = parameters,
            callBackFun = callback,
            NetLostAlert = NetLostAlert,
            index = index,
        });

    public void StartQueue()
    {
        if (!PostQueueIdle || ListQueue.Count == 0)
            return;
        PostQueueIdle = false;
        ScanQueue();
    }

    public void ScanQueue()
    {
        PostQueueInfo next = ListQueue.Dequeue();
        F_PostInfoToUrlGetResult(next.ActionName, next.Parameter, next.callBackFun, next.NetLostAlert, next.index);
    }

    public void F_PostInfoToUrlGetResult(string action, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool NetLostAlert, int index) =>
        StartRoutine(PostInfo(m_ServerAdd + action, parameters, callback, NetLostAlert, index));

    public void RetryNetQuest() => m_IfDisconnect = false;

    IEnumerator<Wait> PostInfo(string url, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool netLostAlert, int index)
    {
        string reply = Failed;
        XmlDocument? document = null;
        WebCall? call = null;
        LevelDB asker = Player;     // when another plays by then, nobody hears the reply
        try
        {
            long start = NowTicks;
            Log.Info($"{index}:{start / TimeSpan.TicksPerMillisecond},网络请求：{url}");
            if (enableIgnore && ignoreArray.Any(url.Contains))
                yield break;

            call = WebCall.Post(url, MakeForm(parameters));
            long since = start - (url.Contains("spinr") ? 10 * TimeSpan.TicksPerSecond : 0);      // the tournament isn't worth a long wait
            while (!call.IsDone && asker == Player)
            {
                yield return Wait.Seconds(0.02f);
                if (!call.IsDone && NowTicks - since >= m_TimeOutWait)
                {
                    Log.Error($"**超时**,{index}:消耗{(NowTicks - start) / TimeSpan.TicksPerMillisecond}毫秒,网络请求未完成：{url}");
                    IsRefused = IsPlayedElsewhere = false;
                    if (netLostAlert)
                        HandleErrInfo((int)EM_ErrType.NetConnectLost, "");
                    yield break;
                }
            }
            if (asker == Player)
                reply = Judge(call, netLostAlert, index, out document);
        }
        finally
        {
            call?.Dispose();
            if (asker == Player)
            {
                Player.IsBalanceInDoubt |= reply == Failed && !IsRefused;
                Deliver(callback, reply, document, url);
            }
            PostQueueIdle |= index > 0;     // the greeting goes beside the queue
            StartQueue();
        }
    }

    /// <summary>A handler that fails must not stop the requests behind it.</summary>
    static void Deliver(RequestCallbackStringTable? callback, string reply, XmlDocument? document, string url)
    {
        try
        {
            callback?.Invoke(reply, document);
            Player.CompareBalance();
        }
        catch (Exception error)
        {
            Log.Error($"The reply of {url} could not be handled", error);
        }
    }

    string Judge(WebCall call, bool netLostAlert, int index, out XmlDocument? document)
    {
        document = null;
        IsRefused = IsPlayedElsewhere = false;
        m_isReached |= call.Error is null && index > 0;
        if (call.Error != null)
        {
            if (!m_isReached && m_TimeOutCount > 0)        // the greeting has named one that isn't there; who greeted us is
                m_ServerAdd = Phone.CheckVerAdd[..(Phone.CheckVerAdd.LastIndexOf('/') + 1)];
            Log.Error($"{index}:请求发生网络错误，url为：{call.Url}\n错误信息为：{call.Error}");
            if (netLostAlert)
                ReportLost(call.Url);
            return Failed;
        }
        string text = call.Text;
        FunctionUtil.Log("url：" + call.Url, "ffff00");
        FunctionUtil.Log("返回数据:" + text, "ffff00");
        if (checkErrXml(text, call.Url, netLostAlert, out XmlDocument read))
            return Failed;
        document = read;
        m_TimeOutCount = 0;
        return text;
    }

    /// <summary>The action's own fields, then who asks. A name may come twice; the server tells them apart by their order.</summary>
    List<KeyValuePair<string, string>> MakeForm(IReadOnlyDictionary<string, object>? parameters)
    {
        List<KeyValuePair<string, string>> form =
        [
            .. (parameters ?? new Dictionary<string, object>()).Select(field =>
                KeyValuePair.Create(field.Key, Convert.ToString(field.Value, CultureInfo.InvariantCulture) ?? "")),
            new("uuid", Phone.F_GetUUID()),
            new("id", Player.V_UserId),
            new("gameId", Phone.V_GameId),
            new("ab_test", Phone.FireBaseRemoteCfgValue.ToString(CultureInfo.InvariantCulture)),
        ];
        if (m_ControlMgr.PlatformType == EM_PlatformType.Amazon)
            form.Add(new("f", "2"));
        return form;
    }

    /// <summary>True when the reply is an error, which has then been reported.</summary>
    public bool checkErrXml(string xml, string url, bool NetLostAlert, out XmlDocument document)
    {
        document = new() { XmlResolver = null };
        try
        {
            document.LoadXml(xml);
            Slots.KeepState(new(document.DocumentElement));
            if (document.SelectSingleNode("root/error") is not XmlElement error)
            {
                if (document.DocumentElement!.Name is not ("root" or "result"))
                    throw new XmlException($"The reply begins with {document.DocumentElement.Name}");
                if (!MissionDB.IsPlayable(new(document.DocumentElement)))
                    throw new XmlException("The list of machines has impossible numbers");
                TellTrouble(document.DocumentElement.GetAttribute("trouble"));
                return false;
            }
            (IsRefused, IsPlayedElsewhere) = (true, new Reply(document.DocumentElement)["machine"].Exists);
            int code = int.Parse(error.GetAttribute("id"), CultureInfo.InvariantCulture);
            if (code == (int)EM_ErrType.MontyNotEnought)
            {
                TakeNotEnoughCoins(xml);
                Player.Video777_CallBack(xml, document);
            }
            if (url == Phone.CheckVerAdd)       // whatever it is: without the greeting there is no game
                ReportLost(url);
            else
                HandleErrInfo(code, error.GetAttribute("msg"));
        }
        catch (Exception failure) when (failure is XmlException or FormatException or OverflowException)
        {
            if (NetLostAlert)
                ReportLost(url);
            Log.Error($"网络解析发生错误，错误信息为：{failure.Message}收到网络消息，内容是：{xml}");
        }
        return true;
    }

    /// <summary>The server goes on, but can't keep what is played. It is said once, and again when it comes back.</summary>
    void TellTrouble(string trouble)
    {
        if (trouble != m_trouble && trouble != "")
            Popups.F_ShowAlert(EM_AlertStyle.MessageBox, $"{Text(10086)}^{trouble}");
        m_trouble = trouble;
    }

    void ReportLost(string url) =>
        HandleErrInfo((int)(url == Phone.CheckVerAdd ? EM_ErrType.NetConnectAgain : EM_ErrType.NetConnectLost), "");

    public void HandleErrInfo(int errId, string val)
    {
        switch ((EM_ErrType)errId)
        {
            case EM_ErrType.MontyNotEnought:
                Player.F_SetPlayerPoint(long.Parse(val, CultureInfo.InvariantCulture));
                OfferCoins();
                break;
            case EM_ErrType.NetConnectLost when ++m_TimeOutCount < m_TryMaxCount:
                break;
            case EM_ErrType.NetConnectLost or EM_ErrType.NetConnectAgain:
                if (val == "")
                    ShowError(errId);
                break;
            case EM_ErrType.LevelUnlock when int.TryParse(val, out int level):      // it was open for a day that is over
                Missions.V_UnlockValue = level;
                ShowError(errId);
                break;
            case EM_ErrType.GameIsPlayed:
                ShowError(errId);
                break;
            case EM_ErrType.HadGetReward:       // the window that has asked may stay
                ShowError(errId, onTop: true);
                ScenceView.AskSoon();       // or the lobby would go on offering it
                break;
        }
    }

    void ShowError(int errId, bool onTop = false) =>
        Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, errId.ToString(CultureInfo.InvariantCulture), priority: onTop);

    void OfferCoins()
    {
        if (m_ifShop == 2)
        {
            m_ifShop = 0;
            Popups.F_ShowAlert(EM_AlertStyle.NotEnoughCoinsBox);
        }
        else if (m_ifShop == 1)
            EndMoneyNotEnoughEvent();
    }

    public void MoneyNotEnoughEvent(string xml)
    {
        TakeNotEnoughCoins(xml);
        EndMoneyNotEnoughEvent();
    }

    public void EndMoneyNotEnoughEvent() => Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "1");

    void TakeNotEnoughCoins(string xml)
    {
        Settings.NotEnoughCoinsInfo_CallBack(xml);
        m_notEnoughId = Settings.V_NotEnoughCoinId;
        m_ifShop = Settings.V_IfShopFirst;
        m_IfAd = Settings.V_IfAd;
    }
}
