using System.Globalization;

namespace Game.Net;

/// <summary>Plain GETs: beside the queue, without who asks, and without a look at what comes back.</summary>
public partial class WebHelper
{
    public void F_PostInfoGetResultByUrl(string url, IReadOnlyDictionary<string, object>? parameters, RequestCallbackStringTable? callback)
    {
        if (parameters is { Count: > 0 })
            url += "?" + string.Join('&', parameters.Select(field => $"{Escape(field.Key)}={Escape(field.Value)}"));
        Log.Info(url);
        StartRoutine(GetInfo(url, callback));

        static string Escape(object value) => Uri.EscapeDataString(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
    }

    IEnumerator<Wait> GetInfo(string url, RequestCallbackStringTable? callback)
    {
        long start = NowTicks;
        using WebCall call = WebCall.Get(url);
        yield return Wait.Until(() => call.IsDone || NowTicks - start >= m_TimeOutWait);

        bool isGood = call is { IsDone: true, Error: null };
        if (!isGood)
        {
            Log.Error(call.IsDone ? $"请求发生网络错误，url为：{url}\n错误信息为：{call.Error}" : "网络超时" + url);
            HandleErrInfo((int)EM_ErrType.NetConnectLost, "");
        }
        Deliver(callback, isGood ? call.Text : Failed, null, url);

        yield return Wait.Until(() => call.IsDone || NowTicks - start >= m_TimeOutReload);
        if (!call.IsDone)
            RetryNetQuest();
    }
}
