using System.Globalization;

namespace Game.Resources;

/// <summary>Downloads of packages, one at a time, over HTTP or, where that is switched on, over FTP.</summary>
public partial class ResHelper
{
    /// <summary>Packages come over FTP.</summary>
    public bool m_IfFtp;

    public string m_FtpUserName = "reelnox";

    /// <summary>A package is on its way.</summary>
    public bool V_IsDownFile;

    /// <summary>The machine it belongs to; empty for the album.</summary>
    public string V_DownLoadName = "";

    /// <summary>Bytes of the package: in all, and received over FTP.</summary>
    public long V_DownFileSize = 10_000_000, V_FinshFileSize;

    /// <summary>The running HTTP download.</summary>
    public WebCall? downRes;

    /// <summary>A download that doesn't move for so many seconds is given up.</summary>
    public float m_timeDownLoadRes = 60;

    float m_timeDownLoadResGo, readCountAll;
    FtpDownload? m_ftp;
    RequestCallbackStringTable? DownFinsh_CallBack;

    /// <summary>Counts downloads, so that an older one that is no longer wanted can't speak for the running one.</summary>
    int m_download;

    /// <summary>Known to the server's FTP account; a setting, never in the program.</summary>
    string FtpPassword => World.Settings.Text("FtpPassword");

    /// <param name="FileName">Where it goes, below the data folder.</param>
    /// <param name="ResName">The machine, or empty.</param>
    /// <param name="DownFinsh">Gets "1", or "0" after any failure.</param>
    public void F_StartDownLoadResPack(string url, string FileName, string ResName, RequestCallbackStringTable DownFinsh)
    {
        if (V_IsDownFile)
            return;
        if (Locate(FileName) is not { } file)
        {
            DownFinsh("0", null);
            return;
        }
        Log.Info("下载文件路径为：" + file);
        (V_DownLoadName, DownFinsh_CallBack) = (ResName, DownFinsh);
        V_FinshFileSize = 0;
        m_timeDownLoadResGo = readCountAll = 0;
        V_IsDownFile = true;
        m_download++;
        if (m_IfFtp)
            m_ftp = FtpDownload.Start(url, file, m_FtpUserName, FtpPassword);
        else
            StartRoutine(Fetch(url, file, m_download));
    }

    IEnumerator<Wait> Fetch(string url, string file, int download)
    {
        Log.Info($"{World.WallClock().Ticks / TimeSpan.TicksPerMillisecond},下载请求：{url}");
        using WebCall call = downRes = WebCall.Get(url);
        yield return Wait.Until(() => call.IsDone || !V_IsDownFile || download != m_download);
        if (!V_IsDownFile || download != m_download)
            yield break;
        if (call.Error != null)
            Log.Warning("下载过程中出错，错误信息为：" + call.Error);
        End(call.Error is null && Write(file, call.Bytes));
    }

    /// <summary>Looks after the running download every frame.</summary>
    void WatchDownload()
    {
        if (!V_IsDownFile)
            return;
        if (m_ftp != null)
        {
            V_FinshFileSize = m_ftp.Received;
            V_DownFileSize = m_ftp.Size > 0 ? m_ftp.Size : V_DownFileSize;
            if (m_ftp.Done)
                End(m_ftp.Error is null);
        }
        m_timeDownLoadResGo += Engine.World.Delta;
        if (!V_IsDownFile || m_timeDownLoadResGo <= m_timeDownLoadRes)
            return;
        m_timeDownLoadResGo = 0;
        float progress = m_ftp?.Received ?? downRes?.Progress ?? 0;
        if (progress - readCountAll < 0.0001f)
        {
            Log.Warning("下载超时");
            End(good: false);
        }
        else
            readCountAll = progress;
    }

    /// <summary>Gives up the running download. Its machine is the first to be fetched later.</summary>
    public void StopDownLoad()
    {
        if (!V_IsDownFile)
            return;
        if (V_DownLoadName != "")
            m_ControlMgr.m_DBMgr.m_LvDB.F_Insert(V_DownLoadName);
        End(good: false);
    }

    void End(bool good)
    {
        V_IsDownFile = false;
        m_ftp?.Stop();
        m_ftp = null;
        downRes = null;
        RequestCallbackStringTable? callback = DownFinsh_CallBack;
        DownFinsh_CallBack = null;
        if (good)
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.DownLoadComplete, "1");
        callback?.Invoke(Convert.ToInt32(good).ToString(CultureInfo.InvariantCulture), null);
    }
}
