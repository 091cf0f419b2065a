using Game.Lobby;
using Game.Net;

namespace Game.Resources;

/// <summary>Pictures that the server names by address, fetched one after the other.</summary>
public partial class ResHelper
{
    public Queue<PostQueueInfo2> ListQueue = [];
    public bool PostQueueIdle = true;
    public bool m_DownLoadQueueWorking;

    /// <summary>A file that takes longer ends the whole queue.</summary>
    public float m_DownLoadQueueTimeOut = 10;

    /// <summary>Icons that the lobby has asked for, and how many it may.</summary>
    public int IconDownLoadNum, IconDownLoadMax = 15;

    /// <summary>The lobby waits for icons.</summary>
    public bool IconDownLoadStart;

    readonly Dictionary<string, string> _downLoadFileMap = [];
    float m_DownLoadQueueTimeGo;

    /// <param name="DownFinsh">Gets the path, or an empty text after a failure.</param>
    public void F_DownLoadFile(string url, string PathName, RequestCallbackStringTable? DownFinsh)
    {
        if (Ending(url) is not (".png" or ".ab") || Locate(PathName) is null)
        {
            Log.Warning($"下载指定文件地址有误：({url})请检查!");
            return;
        }
        Log.Info($"下载指定文件：({url})文件名:{PathName}");
        AddPostQueue(url, PathName, DownFinsh);
        StartQueue();
    }

    /// <summary>Gives the lobby a new ration of icons.</summary>
    public void RenewIconDownloads(bool start) => (IconDownLoadNum, IconDownLoadStart) = (0, start);

    /// <summary>Fetches an icon while the ration lasts; false when it is used up.</summary>
    public bool DownloadIcon(string url, string pathName, RequestCallbackStringTable finished)
    {
        if (IconDownLoadNum > IconDownLoadMax)
            return false;
        IconDownLoadNum++;
        F_DownLoadFile(url, pathName, finished);
        return true;
    }

    static string Ending(string url) => url.LastIndexOf('.') is >= 0 and int dot ? url[dot..] : "";

    public void AddPostQueue(string url, string PathName, RequestCallbackStringTable? callBackFun) =>
        ListQueue.Enqueue(new() { url = url, PathName = PathName, callBackFun = callBackFun });

    public void StartQueue()
    {
        if (!PostQueueIdle)
            return;
        if (ListQueue.Count == 0)
        {
            Log.Info("队列2没有任务了");
            m_DownLoadQueueWorking = false;
            return;
        }
        World.Find("Camera")?.Get<ScenceView>()?.Cover();
        m_DownLoadQueueTimeGo = 0;
        m_DownLoadQueueWorking = true;
        PostQueueIdle = false;
        ScanQueue();
    }

    public void ScanQueue()
    {
        PostQueueInfo2 next = ListQueue.Dequeue();
        StartRoutine(DownToLocal(next.url, next.PathName, next.callBackFun));
    }

    IEnumerator<Wait> DownToLocal(string url, string FilePathName, RequestCallbackStringTable? DownFinsh)
    {
        try
        {
            yield return Wait.Seconds(0.2f);
            using WebCall call = WebCall.Get(url);
            yield return Wait.Until(() => call.IsDone);
            if (call.Error != null)
                Log.Warning("图片下载失败:" + call.Error);
            else if (Ending(url) == ".png" && !IsPicture(call.Bytes))
                yield break;        // whoever waits for it goes on waiting, as for one that never came
            m_DownLoadQueueTimeGo = float.NegativeInfinity;     // a slow disk is no reason to forget the others
            bool isStored = false;
            yield return World.Aside(() => isStored = call.Error is null && F_SaveAB(FilePathName, call.Bytes));
            DownFinsh?.Invoke(isStored ? FilePathName : "", null);
        }
        finally
        {
            m_DownLoadQueueTimeGo = 0;
            PostQueueIdle = true;
            StartQueue();
        }
    }

    void WatchQueue()
    {
        if (!m_DownLoadQueueWorking || (m_DownLoadQueueTimeGo += Engine.World.Delta) <= m_DownLoadQueueTimeOut)
            return;
        Log.Warning("下载超时,清空队列");
        m_DownLoadQueueTimeGo = 0;
        ListQueue.Clear();
        PostQueueIdle = true;
        StartQueue();
    }

    /// <summary>Remembers what the file was called at its address: ".ab" holds one picture.</summary>
    public void AddDownLoadFileMap(string key, string value) => _downLoadFileMap.TryAdd(key, value);

    public string GetDownLoadFileName(string key) => _downLoadFileMap.GetValueOrDefault(key, "");

    /// <summary>Packages have names in small letters on the server.</summary>
    public void ConvertABToLowerURL(ref string url)
    {
        if (!url.EndsWith(".ab") || url.LastIndexOf('/') is not (>= 0 and int slash))
            return;
        string name = url[slash..];
        url = url.Replace(name, name.ToLowerInvariant());
    }
}
