using System.Globalization;
using Game.Net;

namespace Game.Resources;

/// <summary>Downloads of packages, one at a time, over HTTP or, where that is switched on, over FTP.</summary>
public partial class ResHelper
{
    /// <summary>Packages come over FTP.</summary>
    public bool m_IfFtp;

    public string m_FtpUserName = "reelnox";

    /// <summary>A package is on its way. Whoever clears it may start another; the first then ends in silence.</summary>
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

    /// <summary>Part of the running download that is here, 0 to 1.</summary>
    public float Progress => m_ftp is null ? downRes?.Progress ?? 0 : V_FinshFileSize / (float)V_DownFileSize;

    /// <summary>A setting of the player's device: never in the program, never in the log.</summary>
    string m_FtpPassWord => World.Settings.Text("FtpPassWord");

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
        LetGo();
        (V_DownLoadName, DownFinsh_CallBack) = (ResName, DownFinsh);
        V_FinshFileSize = 0;
        m_timeDownLoadResGo = readCountAll = 0;
        V_IsDownFile = true;
        if (m_IfFtp)
            m_ftp = FtpDownload.Start(url, file, m_FtpUserName, m_FtpPassWord);
        else
            StartRoutine(Fetch(downRes = WebCall.Get(url), file));
    }

    IEnumerator<Wait> Fetch(WebCall call, string file)
    {
        Log.Info($"{World.WallClock():HH:mm:ss.fff},下载请求：{call.Url}");
        yield return Wait.Until(() => call.IsDone || !IsWanted());
        if (!IsWanted())
            yield break;
        Log.Info($"{World.WallClock():HH:mm:ss.fff},下载完成：{call.Url}");
        if (call.Error != null)
            Log.Warning("下载过程中出错，错误信息为：" + call.Error);
        bool good = false;
        yield return World.Aside(() => good = call.Error is null && Write(file, call.Bytes));
        if (IsWanted())
            End(good);

        bool IsWanted() => V_IsDownFile && call == downRes;
    }

    /// <summary>Looks after the running download every frame.</summary>
    void WatchDownload()
    {
        if (!V_IsDownFile)
            return;
        m_timeDownLoadResGo += Engine.World.Delta;
        if (m_ftp != null)
            FollowFtp(m_ftp);
        if (!V_IsDownFile || m_timeDownLoadResGo <= m_timeDownLoadRes)
            return;
        m_timeDownLoadResGo = 0;
        if (m_ftp != null || Progress - readCountAll < 0.0001f)
        {
            Log.Warning("下载超时");
            End(good: false);
        }
        else
            readCountAll = Progress;
    }

    /// <summary>Every block that comes gives the transfer its time anew.</summary>
    void FollowFtp(FtpDownload ftp)
    {
        if (ftp.Received != V_FinshFileSize)
            m_timeDownLoadResGo = 0;
        V_FinshFileSize = ftp.Received;
        if (ftp.Size > 0 && ftp.Size != V_DownFileSize)
        {
            V_DownFileSize = ftp.Size;
            Log.Info("获得文件大小为（mb）：" + V_DownFileSize);
        }
        if (!ftp.Done)
            return;
        if (ftp.Error != null)
            Log.Warning("ftp下载错误：" + ftp.Error);
        End(ftp.Error is null);
    }

    /// <summary>Gives up the running download. Its machine is the first to be fetched later.</summary>
    public void StopDownLoad()
    {
        if (!V_IsDownFile)
            return;
        if (V_DownLoadName != "")
            Player.F_Insert(V_DownLoadName);
        End(good: false);
    }

    /// <summary>Fetches beside the game what the player has broken off.</summary>
    public void GoOnWithDownload()
    {
        List<string> names = Player.V_NextOpenMission;
        names.RemoveAll(name => Missions.F_GetChapterInfoByName(name) is not { } machine || HasPackage(machine));
        if (V_IsDownFile || names is not [string next, ..])
            return;
        F_StartDownLoadResPack(Missions.F_GetChapterInfoByName(next)!.DownUrl, PackFile(next), next, (result, _) =>
        {
            if (result == "1" && names.Remove(next))
                GoOnWithDownload();
        });
    }

    void End(bool good)
    {
        V_IsDownFile = false;
        LetGo();
        RequestCallbackStringTable? callback = DownFinsh_CallBack;
        DownFinsh_CallBack = null;
        if (good)
        {
            Log.Info("下载完成");
            Log.Info("移动文件完成");
            Send(EM_GAMEEVENT.DownLoadComplete, "1");
        }
        Log.Info("下载过程Abort");
        callback?.Invoke(Convert.ToInt32(good).ToString(CultureInfo.InvariantCulture), null);
    }

    void LetGo()
    {
        m_ftp?.Stop();
        downRes?.Dispose();
        (m_ftp, downRes) = (null, null);
    }
}
